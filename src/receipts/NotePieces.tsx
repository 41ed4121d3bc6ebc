import { StyleSheet, Text } from 'react-native';
import { webPages } from '#/core/tables/links';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { fontSizes } from '#/ui/styles/palette';
import { OutsideLink } from '#/ui/OutsideLink';
import { HOLIDAY_LINK, SUBHEADING, type NotePiece } from './receiptNotes';

/** The pieces of a note, one after the other. They stand in a text of the page. */
export const NotePieces = ({ pieces }: { pieces: NotePiece[] }) =>
  pieces.map((piece, place) => {
    if (piece === HOLIDAY_LINK) return <HolidayLink key={place} />;
    // A bare text would be lost to a browser's translator.
    if (piece !== SUBHEADING) return <Text key={place}>{piece}</Text>;
    return (
      <AppText key={place} style={styles.subheading}>
        {'\n'}Kindly Note{'\n'}
      </AppText>
    );
  });

/** Leads to the days on which banks are closed. */
export const HolidayLink = () => (
  <OutsideLink address={webPages.bankingHolidays}>{messages.CLICK_HERE}</OutsideLink>
);

const styles = StyleSheet.create({
  subheading: { fontSize: fontSizes.body, fontWeight: 'bold' },
});
