/*
 * Hands a select field the known account types; the form holds the whole type object, while the
 * field shows only its `value` text.
 */
import { messages } from '#/core/tables/messages';
import { SelectField } from '#/ui/SelectField';
import type { AccountType } from './newAccount';

interface Props {
  value?: AccountType;
  error?: string;
  onSelect: (type: AccountType) => void;
}

export const AccountTypeField = ({ value, ...props }: Props) => (
  <SelectField
    {...props}
    label={messages.SENDER_DETAILS.ACCOUNT_TYPE}
    choices={messages.ACCOUNT_TYPE}
    renderChoice={(type) => type.value}
    value={value?.value}
  />
);
