import { StyleSheet, Text } from 'react-native';
import { webPages } from '#/core/tables/links';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { fontSizes } from '#/ui/styles/palette';
import { ExternalLink } from '#/ui/ExternalLink';
import { HOLIDAY_LINK, SUBHEADING, type NotePiece } from './receiptNotes';

/** Renders the pieces of a note. Render this inside an `AppText`. */
export const NotePieces = ({ pieces }: { pieces: NotePiece[] }) =>
  pieces.map((piece, index) => {
    if (piece === HOLIDAY_LINK) return <HolidayLink key={index} />;
    // In an element of its own: browser translators replace bare text nodes, which breaks React's
    // updates.
    if (piece !== SUBHEADING) return <Text key={index}>{piece}</Text>;
    return (
      <AppText key={index} style={styles.subheading}>
        {'\n'}Kindly Note{'\n'}
      </AppText>
    );
  });

export const HolidayLink = () => (
  <ExternalLink url={webPages.bankingHolidays}>{messages.CLICK_HERE}</ExternalLink>
);

const styles = StyleSheet.create({
  subheading: { fontSize: fontSizes.body, fontWeight: 'bold' },
});
