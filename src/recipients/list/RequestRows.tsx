/*
 * Describes each request for money twice for `RecordList`, as table columns and as a card. In
 * both, `isOpen` decides whether the customer can answer: an open request gets its actions, any
 * other its status. The answers go to the page through `onAccept` and `onReject`; nothing is sent
 * or stored here, so a row changes only when the page passes new rows.
 */
import { StyleSheet, View } from 'react-native';
import { messages } from '#/core/tables/messages';
import type { InfiniteListProps } from '#/ui/infiniteRows';
import { OrangeButton } from '#/ui/OrangeButton';
import { RecordList } from '#/ui/RecordList';
import type { Column } from '#/ui/Table';
import type { RowAction } from '#/ui/RowMenu';
import { WhiteOrangeButton } from '#/ui/WhiteOrangeButton';
import { PersonRow } from './PersonRow';
import type { RecipientRequestRow } from './recipientListRequests';
import { isOpen } from './recipientRules';
import { RequestStatus } from './RequestStatus';

/**
 * `renderRow` and `keyOf` are set here, so a caller can't pass them; the remaining list props go
 * through unchanged.
 */
interface Props extends Omit<InfiniteListProps<RecipientRequestRow>, 'renderRow' | 'keyOf'> {
  /**
   * Receives the whole request, as the page needs its amount as well as its number to go on to the
   * transfer.
   */
  onAccept: (request: RecipientRequestRow) => void;
  /**
   * Reports the press only; the confirmation is up to the page.
   */
  onReject: (request: RecipientRequestRow) => void;
}

/** Lists requests for money, each with its actions or, once answered or expired, its status. */
export const RequestRows = (props: Props) => (
  <RecordList
    {...props}
    accessibilityLabel={messages.RECIPIENT_REQUESTS}
    columns={columnsOf(props)}
    keyOf={({ SRNO }, index) => SRNO ?? index}
    renderRow={(request) => (
      <PersonRow
        name={request.NAME}
        facts={[
          request.AMOUNT,
          [request.BANKNAME, request.ACCOUNTNUMBER].filter(Boolean).join(' '),
          request.PURPOSE,
        ]}
        actions={isOpen(request) ? actionsOf(props, request) : undefined}
        end={<RequestStatus status={request.TVOSTATUS} />}
      />
    )}
  />
);

/**
 * The actions for a card's menu. The table has the same two as buttons, in the opposite order, so
 * a new action belongs in both places.
 */
const actionsOf = ({ onAccept, onReject }: Props, request: RecipientRequestRow): RowAction[] => [
  { label: messages.BUTTON_TITLE.ACCEPT, glyph: 'pay-money', onPress: () => onAccept(request) },
  { label: messages.BUTTON_TITLE.REJECT, glyph: 'cancel-border', onPress: () => onReject(request) },
];

/**
 * Depends on the callbacks, and is therefore built on each render. The widths add up to 20, of
 * which the last column has 5, to fit two buttons side by side.
 */
const columnsOf = ({ onAccept, onReject }: Props): Column<RecipientRequestRow>[] => [
  { head: 'Recipient Name', width: 3, cell: ({ NAME }) => NAME },
  { head: 'Amount', width: 2, cell: ({ AMOUNT }) => AMOUNT },
  { head: 'Bank Name', width: 3, cell: ({ BANKNAME }) => BANKNAME },
  { head: 'Account No', width: 3, cell: ({ ACCNO }) => ACCNO },
  { head: 'Message', width: 4, cell: ({ PURPOSE }) => PURPOSE },
  {
    head: '',
    width: 5,
    // Uses the same rule as the cards. If the two differed, a request could be answered in one
    // layout but not in the other.
    cell: (request) =>
      isOpen(request) ? (
        <View style={styles.buttons}>
          <WhiteOrangeButton
            nativeID="recipient_reject"
            containerStyle={styles.button}
            onPress={() => onReject(request)}
          >
            {messages.BUTTON_TITLE.REJECT}
          </WhiteOrangeButton>
          <OrangeButton
            nativeID="recipient_accept"
            containerStyle={styles.button}
            onPress={() => onAccept(request)}
          >
            {messages.BUTTON_TITLE.ACCEPT}
          </OrangeButton>
        </View>
      ) : (
        <RequestStatus status={request.TVOSTATUS} />
      ),
  },
];

/**
 * Equal `flex` values give both buttons the same width, whatever the length of their labels.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
