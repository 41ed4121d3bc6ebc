/*
 * Presents the recipients through SelectField, keeping a list that has not arrived apart from one
 * that arrived empty.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { messages } from '#/core/tables/messages';
import { RecipientRow } from './RecipientRow';
import { SelectField } from './SelectField';
import type { RecipientAccount } from './transactionDetailsRequests';

interface Props {
  /** Absent until the service has told them. */
  recipients?: readonly RecipientAccount[];
  value?: string;
  error?: string;
  onSelect: (recipient: RecipientAccount) => void;
  onOpen: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Undefined recipients give an empty list without a hint; the hint needs an array of length 0. The
 * first row is found by object identity, not by comparing fields.
 */
export const RecipientField = ({ recipients, ...field }: Props) => (
  <SelectField
    {...field}
    label={messages.SELECT_RECIPIENT}
    listHeight={220}
    hint={recipients?.length === 0 ? 'You have no recipients yet. Please add one.' : undefined}
    choices={recipients ?? []}
    renderChoice={(recipient) => (
      <RecipientRow recipient={recipient} isFirst={recipient === recipients?.[0]} />
    )}
  />
);
