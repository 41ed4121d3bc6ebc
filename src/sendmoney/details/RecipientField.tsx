/*
 * Lets the customer choose a recipient, and tells an empty list apart from one that failed to
 * load.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { messages } from '#/core/tables/messages';
import { SelectField } from '#/ui/SelectField';
import { RecipientRow } from './RecipientRow';
import type { RecipientAccount } from './transactionDetailsRequests';

interface Props {
  /** Undefined until they have loaded. */
  recipients?: readonly RecipientAccount[];
  /**
   * Separate from `recipients`, because undefined recipients that are no longer loading mean a
   * failure, for which the empty text asks the customer to try again.
   */
  isLoading: boolean;
  value?: string;
  error?: string;
  onSelect: (recipient: RecipientAccount) => void;
  onOpen: () => void;
  style?: StyleProp<ViewStyle>;
}

const noRecipients = 'You have no recipients yet. Please add one.';

/**
 * The first row is found by object identity, so `choices` must hold the same objects as
 * `recipients`, not copies.
 */
export const RecipientField = ({ recipients, ...field }: Props) => (
  <SelectField
    {...field}
    label={messages.SELECT_RECIPIENT}
    hint={recipients?.length === 0 ? noRecipients : undefined}
    emptyText={recipients ? noRecipients : 'We could not load your recipients. Please try again.'}
    choices={recipients ?? []}
    listHeight={220}
    renderChoice={(recipient) => (
      <RecipientRow recipient={recipient} isFirst={recipient === recipients?.[0]} />
    )}
  />
);
