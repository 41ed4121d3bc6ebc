/*
 * Draws one entry of a recipient list: an avatar and name, an optional badge, the nickname, and
 * the bank with the masked account number. An entry whose BENENAME is 'shared link' stands for no
 * person and becomes a link to the SetPasscode page instead. What is shown comes from the
 * recipient passed in; the row keeps no state and doesn't handle its own selection.
 */
import { Image, StyleSheet, View } from 'react-native';
import briefcase from '#/assets/images/briefcase.png';
import light from '#/assets/images/light.png';
import { navigate } from '#/core/navigation/NavigationService';
import { AppText } from '#/ui/AppText';
import { Avatar } from '#/ui/Avatar';
import { Icon } from '#/ui/Icon';
import { fontSizes, palette } from '#/ui/styles/palette';
import type { RecipientAccount } from './transactionDetailsRequests';
import { recipientName } from './transferDetails';

/**
 * The keys must equal the text in exOrNonExpress exactly; another value gives a row without a
 * badge. The text shown can differ from the key: 'Business Beneficiary' appears as 'Business
 * Recipient'.
 */
const badges = new Map([
  ['Business Beneficiary', { text: 'Business Recipient', picture: briefcase }],
  ['Express Beneficiary', { text: 'Express Beneficiary', picture: light }],
]);

interface Props {
  recipient: RecipientAccount;
  /**
   * Leaves out the line above the row, which separates it from the row before.
   */
  isFirst: boolean;
}

export function RecipientRow({ recipient, isFirst }: Props) {
  const { BENENAME, NICKNAME, BANK, MASKEDACCNO, exOrNonExpress } = recipient;
  // Checked before a name is worked out, because BENENAME is a marker here and not a name. The
  // link row draws its top line whatever isFirst says.
  if (BENENAME === 'shared link') return <SharedLink />;
  const name = recipientName(recipient);
  // A recipient without this field looks up '', which isn't a key, so the badge is left out.
  const badge = badges.get(exOrNonExpress ?? '');
  return (
    <View style={[styles.row, !isFirst && styles.rule]}>
      <Avatar name={name} size={50} />
      <View style={styles.text}>
        <AppText style={styles.name}>{name}</AppText>
        {badge && (
          <View style={styles.badge}>
            <Image source={badge.picture} style={styles.picture} />
            <AppText style={styles.detail}>{badge.text}</AppText>
          </View>
        )}
        {NICKNAME && <AppText style={styles.detail}>{NICKNAME}</AppText>}
        <AppText style={styles.detail}>{`${BANK ?? ''} ${MASKEDACCNO ?? ''}`}</AppText>
      </View>
    </View>
  );
}

/** The service adds this entry to the recipients if money can be sent through a link. */
const SharedLink = () => (
  <View style={[styles.row, styles.rule]}>
    <Icon name="share" size={20} color={palette.orange} />
    <AppText style={styles.link} onPress={() => navigate('SetPasscode')}>
      Share a secured Payment link
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    // On narrow phones, the third recipient's name still shows in the open list.
    paddingVertical: 10,
  },
  rule: { borderTopWidth: 1, borderColor: palette.fieldBorder },
  text: { flexShrink: 1, gap: 2 },
  name: { fontSize: fontSizes.body, fontWeight: 'bold' },
  detail: { fontSize: fontSizes.information },
  link: { fontSize: fontSizes.body, color: palette.orange, textDecorationLine: 'underline' },
  badge: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  picture: { width: 14, height: 14 },
});
