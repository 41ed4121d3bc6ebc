import { SelectField } from '#/ui/SelectField';
import type { PurposeSelection } from '#/sendmoney/sendMoneyContext';

interface Props {
  /** Absent while they are on their way. */
  purposes?: readonly PurposeSelection[];
  value?: string;
  error?: string;
  /** Why there are no purposes. */
  emptyText?: string;
  onSelect: (purpose: PurposeSelection) => void;
  onOpen: () => void;
}

export const PurposeField = ({ purposes, ...field }: Props) => (
  <SelectField
    {...field}
    label="Purpose For Transfer"
    listHeight={160}
    choices={purposes ?? []}
    isLoading={!purposes}
    renderChoice={({ value }) => value}
  />
);
