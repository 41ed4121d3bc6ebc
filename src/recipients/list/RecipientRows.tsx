/*
 * Describes each recipient twice for `RecordList`: as table columns and as a card with a menu.
 * Both offer the details, the deletion and the relationship field, and both report to the same
 * callbacks, so the page needn't know which layout is in use. Nothing is stored here: unsaved
 * relationships come in through `chosen`, and each press goes back to the page. A fact or action
 * added to one layout has to be added to the other by hand.
 */
import { Platform, StyleSheet, View } from 'react-native';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { Avatar } from '#/ui/Avatar';
import type { InfiniteListProps } from '#/ui/infiniteRows';
import { IconButton } from '#/ui/IconButton';
import { isolate } from '#/ui/isolate';
import { RecordList } from '#/ui/RecordList';
import { fontSizes, palette } from '#/ui/styles/palette';
import type { Column } from '#/ui/Table';
import { PersonRow } from './PersonRow';
import type { RecipientListRow } from './recipientListRequests';
import type { Relationships } from './recipientRules';
import { RelationshipField } from './RelationshipField';

/**
 * `renderRow` and `keyOf` are left out because they are set here. The rest, such as the rows,
 * header and footer, passes straight through to the list.
 */
interface Props extends Omit<InfiniteListProps<RecipientListRow>, 'renderRow' | 'keyOf'> {
  /**
   * Choices that aren't saved yet, by the recipient's ID as a string.
   */
  chosen: Relationships;
  /** Undefined while loading. */
  relationships?: readonly string[];
  /** Whether the cards have a field for the relationship. The table always has one. */
  takesRelationships: boolean;
  /**
   * Called when a relationship field opens, which lets the page load the choices if an earlier
   * attempt failed.
   */
  onOpenRelationships: () => void;
  /**
   * Reports a choice without saving it; the page sends all choices together.
   */
  onRelationship: (recipient: RecipientListRow, relationship: string) => void;
  onDetails: (recipient: RecipientListRow) => void;
  /**
   * Only asks for the deletion. The page has the customer confirm it before anything is sent.
   */
  onDelete: (recipient: RecipientListRow) => void;
}

/** In the browser, the cards show the same facts as the table. */
const isWeb = Platform.OS === 'web';

/** Renders the customer's recipients, with the actions for each. */
export const RecipientRows = (props: Props) => (
  <RecordList
    {...props}
    accessibilityLabel={messages.RECIPIENTS}
    columns={columnsOf(props)}
    keyOf={({ BENEID }, index) => BENEID ?? index}
    renderRow={(recipient) => (
      <PersonRow
        name={recipient.BENENAME}
        facts={[
          recipient.NICKNAME,
          [isolate(recipient.BANK ?? ''), isWeb ? recipient.ACCNO : recipient.MASKEDACCNO]
            .filter(Boolean)
            .join(' '),
          isWeb ? recipient.BENE_STATUS : undefined,
        ]}
        actions={[
          {
            label: messages.BUTTON_TITLE.VIEW_DETAILS,
            glyph: 'file',
            // Passes the whole row, as the request for the details needs the recipient's type as
            // well as the ID.
            onPress: () => props.onDetails(recipient),
          },
          { label: 'Delete', glyph: 'delete', onPress: () => props.onDelete(recipient) },
        ]}
      >
        {props.takesRelationships && (
          <View style={styles.relationship}>{relationshipOf(props, recipient)}</View>
        )}
      </PersonRow>
    )}
  />
);

/**
 * Shared by the cards and the table. An unsaved choice wins over the saved relationship: with
 * `chosen` as `{ P1002: 'Sister' }` and a saved "Brother", the field for P1002 shows "Sister". The
 * ID becomes a string to match the keys that the page writes. Choices that are undefined count as
 * loading, while an empty array counts as loaded with nothing to offer.
 */
const relationshipOf = (
  { chosen, relationships, onOpenRelationships, onRelationship }: Props,
  recipient: RecipientListRow,
) => (
  <RelationshipField
    name={recipient.BENENAME}
    value={chosen[String(recipient.BENEID)] ?? recipient.BENERELATION}
    choices={relationships ?? []}
    isLoading={!relationships}
    onOpen={onOpenRelationships}
    onSelect={(relationship) => onRelationship(recipient, relationship)}
  />
);

/**
 * Built anew on each render, because the cells close over the current choices and callbacks; a
 * constant array would keep showing old ones. The widths add up to 824, so widening one column
 * changes the share that the others have.
 */
const columnsOf = (props: Props): Column<RecipientListRow>[] => [
  {
    // In one column, as long names don't fit side by side.
    head: 'Name\nNick Name',
    width: 203,
    // A missing name becomes an empty string here, whereas the cards' avatar falls back to "NA".
    cell: ({ BENENAME, NICKNAME }) => (
      <View style={styles.person}>
        <Avatar name={BENENAME ?? ''} size={50} />
        <View style={styles.names}>
          <AppText style={styles.name}>{BENENAME}</AppText>
          <AppText style={styles.nickname}>{NICKNAME}</AppText>
        </View>
      </View>
    ),
  },
  { head: 'Bank Name', width: 139, cell: ({ BANK }) => BANK },
  // Fits twenty digits on a line, as a number that wraps reads like a different one.
  { head: 'Account No', width: 170, cell: ({ ACCNO }) => ACCNO },
  { head: 'Status', width: 52, cell: ({ BENE_STATUS }) => BENE_STATUS },
  { head: 'Relationship', width: 146, cell: (recipient) => relationshipOf(props, recipient) },
  {
    head: '',
    width: 114,
    // The accessible labels include the recipient's name; otherwise a screen reader would read the
    // same two actions on each row with nothing to tell them apart.
    cell: (recipient) => (
      <View style={styles.actions}>
        <AppText
          accessibilityRole="button"
          accessibilityLabel={`View details of ${recipient.BENENAME}`}
          style={styles.link}
          onPress={() => props.onDetails(recipient)}
        >
          {messages.BUTTON_TITLE.VIEW_DETAILS}
        </AppText>
        <IconButton
          name="delete"
          accessibilityLabel={`Delete ${recipient.BENENAME}`}
          onPress={() => props.onDelete(recipient)}
        />
      </View>
    ),
  },
];

/**
 * `names` takes the width that the avatar leaves, so a long name wraps beside it. `link` may
 * shrink, so its text wraps instead of pushing the delete button out of the cell.
 */
const styles = StyleSheet.create({
  relationship: { maxWidth: 320, marginTop: 4 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1, gap: 2 },
  name: { fontSize: fontSizes.information },
  nickname: { fontSize: fontSizes.note, color: palette.noteText },
  actions: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
  link: {
    flexShrink: 1,
    paddingVertical: 12,
    textAlign: 'right',
    color: palette.orange,
    fontSize: fontSizes.information,
  },
});
