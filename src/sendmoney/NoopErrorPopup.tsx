/*
 * Renders one popup card with two faces: an alert containing a link, and an explanation that
 * replaces it once the link is pressed. It holds no state itself, so the parent must flip
 * showClickHereContent in answer to onClickHereText and visible in answer to onPopupClose.
 */
import { StyleSheet, View } from 'react-native';
import { hocComponent, type MeasureProps } from '#/core/screen/hoc';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { PopupCard } from '#/ui/PopupCard';
import { commonStyles } from '#/ui/styles/commonStyles';
import { palette } from '#/ui/styles/palette';

interface Props extends MeasureProps {
  visible: boolean;
  /** Explains the fixed-rupee facility instead of showing the alert. */
  showClickHereContent: boolean;
  onPopupClose: () => void;
  onClickHereText: () => void;
}

/** Says that transfers of a fixed rupee amount aren't possible at the moment, and why. */
export const NoopErrorPopup = hocComponent(function NoopErrorPopup({
  visible,
  showClickHereContent,
  onPopupClose,
  onClickHereText,
  measure,
}: Props) {
  if (!visible) return null;
  // The title switches on the same flag as the body, so the two change together.
  const title = showClickHereContent
    ? `${messages.LANDING_PAGE.TVO} Fixed Rupee facility`
    : 'Alert';
  return (
    <PopupCard measure={measure} title={title} onClose={onPopupClose}>
      {showClickHereContent ? (
        <Explanation />
      ) : (
        <AppText style={commonStyles.textStyle}>
          {messages.ERROR_MSG_POPUP1}
          <AppText style={styles.link} onPress={onClickHereText}>
            click here
          </AppText>{' '}
          {messages.ERROR_MSG_POPUP2}
        </AppText>
      )}
    </PopupCard>
  );
});

/**
 * These texts are read once, when the module loads, whereas the other messages here are looked up
 * during rendering.
 */
const { QUESTION, POINT1, POINT2, POINT3, KINDLY_NOTE1, KINDLY_NOTE2 } = messages;

/**
 * Each point's text also serves as its React key, so the three points have to differ from one
 * another.
 */
const Explanation = () => (
  <View style={styles.paragraphs}>
    <AppText style={[commonStyles.textStyle, styles.bold]}>{QUESTION}</AppText>
    {[POINT1, POINT2, POINT3].map((point) => (
      <AppText key={point} style={commonStyles.textStyle}>
        {point}
      </AppText>
    ))}
    <AppText style={commonStyles.textStyle}>
      <AppText style={styles.bold}>{messages.KINDLY_NOTE_TITLE} </AppText>
      {KINDLY_NOTE1}
    </AppText>
    <AppText style={commonStyles.textStyle}>{KINDLY_NOTE2}</AppText>
  </View>
);

const styles = StyleSheet.create({
  link: { color: palette.orange, textDecorationLine: 'underline' },
  paragraphs: { gap: 12 },
  bold: { fontWeight: 'bold' },
});
