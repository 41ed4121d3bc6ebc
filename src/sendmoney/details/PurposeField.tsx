import { SelectField } from '#/ui/SelectField';
import type { PurposeSelection } from '#/sendmoney/sendMoneyContext';

interface Props {
  /** Undefined while loading. */
  purposes?: readonly PurposeSelection[];
  value?: string;
  error?: string;
  /** Shown if there are no purposes, to say why. */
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
