import { SelectBox } from '#/ui/SelectBox';

interface Props {
  /** The recipient's name. */
  name?: string;
  value?: string | null;
  choices: readonly string[];
  isLoading: boolean;
  onOpen: () => void;
  onSelect: (relationship: string) => void;
}

/** Selects a recipient's relationship to the customer, within the recipient's row. */
export const RelationshipField = ({ name = '', ...box }: Props) => (
  <SelectBox
    {...box}
    label={`Relationship with ${name}`}
    placeholder="Relationship"
    emptyText="The relationships could not be loaded."
  />
);
