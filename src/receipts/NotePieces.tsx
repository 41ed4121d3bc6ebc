import { StyleSheet, Text } from 'react-native';
import { webPages } from '#/core/tables/links';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { fontSizes } from '#/ui/styles/palette';
import { OutsideLink } from '#/ui/OutsideLink';
import { HOLIDAY_LINK, SUBHEADING, type NotePiece } from './receiptNotes';

/** Renders the pieces of a note. Render this inside an `AppText`. */
export const NotePieces = ({ pieces }: { pieces: NotePiece[] }) =>
  pieces.map((piece, place) => {
    if (piece === HOLIDAY_LINK) return <HolidayLink key={place} />;
    // In an element of its own: browser translators replace bare text nodes, which breaks React's
    // updates.
    if (piece !== SUBHEADING) return <Text key={place}>{piece}</Text>;
    return (
      <AppText key={place} style={styles.subheading}>
        {'\n'}Kindly Note{'\n'}
      </AppText>
    );
  });

export const HolidayLink = () => (
  <OutsideLink address={webPages.bankingHolidays}>{messages.CLICK_HERE}</OutsideLink>
);

const styles = StyleSheet.create({
  subheading: { fontSize: fontSizes.body, fontWeight: 'bold' },
});
