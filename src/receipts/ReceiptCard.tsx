/*
 * Draws the card that holds a receipt or instructions, with a close icon in its head and, on
 * request, a pair of buttons at its foot. It keeps no state: the icon and the "Cancel" button both
 * call `onClose`, and the parent then removes the card. `receiptPlace` is shared with pages that
 * draw a card of their own, which keeps their margins equal.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { Measure } from '#/core/measure';
import { useMeasure } from '#/core/screen/useMeasure';
import { AppText } from '#/ui/AppText';
import { IconButton } from '#/ui/IconButton';
import { StepButtons, type StepButtonsProps } from '#/ui/StepButtons';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes, palette } from '#/ui/styles/palette';
import { responsive, variants } from '#/ui/styles/responsive';

/**
 * `isStacked` and `NextButton` are passed on to the step buttons, so they have no effect without
 * `next`.
 */
interface Props extends Pick<StepButtonsProps, 'isStacked' | 'NextButton'> {
  title?: string;
  closeLabel: string;
  onClose: () => void;
  /** The button next to "Cancel". Without it, `children` must include the buttons. */
  next?: StepButtonsProps['next'];
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The styles of a receipt's container. On tablets its columns need narrower page margins. */
export const receiptPlace = (measure: Measure) => [
  responsive(contentStyles, 'page', measure),
  responsive(styles, 'page', measure),
];

/** A card for a receipt or payment instructions, which replaces the content of its page. */
export function ReceiptCard(props: Props) {
  // Without a title, the head holds just the icon, which `justifyContent` keeps at the right edge.
  // With one, the title's `flex: 1` pushes it there.
  const { title, closeLabel, onClose, next, isStacked, NextButton, style, children } = props;
  const measure = useMeasure();
  return (
    <View style={receiptPlace(measure)}>
      <View style={[contentStyles.card, styles.card, style]}>
        <View style={styles.head}>
          {title && (
            <AppText role="heading" aria-level={2} style={styles.title}>
              {title}
            </AppText>
          )}
          <IconButton
            name="cancel"
            size={14}
            color={palette.secondaryText}
            accessibilityLabel={closeLabel}
            onPress={onClose}
          />
        </View>
        {children}
        {next && (
          <StepButtons
            back={{ label: 'Cancel', onPress: onClose }}
            next={next}
            isStacked={isStacked}
            NextButton={NextButton}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The local `page` styles come second in `receiptPlace`, so on XHDPI and XXHDPI their 2.5%
 * overrides the shared horizontal padding. At a width of 1000 points that is 25 on each side.
 */
const styles = StyleSheet.create({
  page: {},
  ...variants('page', ['XHDPI', 'XXHDPI'], { paddingHorizontal: '2.5%' }),
  card: { gap: 24, padding: 24 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  title: { flex: 1, fontSize: fontSizes.title, fontWeight: 'bold' },
});
