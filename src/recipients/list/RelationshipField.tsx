import { SelectBox } from '#/ui/SelectBox';

interface Props {
  /** Whose relationship it is. */
  name?: string;
  value?: string | null;
  choices: readonly string[];
  isLoading: boolean;
  onOpen: () => void;
  onSelect: (relationship: string) => void;
}

/** Takes what a recipient is to the customer, within the recipient's row. */
export const RelationshipField = ({ name = '', ...box }: Props) => (
  <SelectBox
    {...box}
    label={`Relationship of ${name}`}
    placeholder="Relationship"
    emptyText="The relationships could not be loaded."
  />
);
