/*
 * Lays out the instructions for a manual payment: a heading, two steps, the expected time of
 * credit, a note and the tracking ID. The caller prepares the details of the second step as pairs
 * of label and value, and this code shows them in the given order without checking them. `Step`
 * draws the frame of one step and is exported for other instructions. It measures the window
 * itself, whereas the caller chooses through `isWide` how the pairs are arranged.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMeasure } from '#/core/screen/useMeasure';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { Icon, type GlyphName } from '#/ui/Icon';
import { fontSizes, palette } from '#/ui/styles/palette';
import { isSmall } from '#/ui/styles/responsive';

/**
 * The labels in `order` are also the React keys of their rows, so no two pairs may have the same
 * label. The values are selectable, which lets the customer copy them into the bank's form.
 */
interface Props {
  receName?: string;
  /** What the customer has to enter in their own online banking. */
  order: [label: string, value: string][];
  /**
   * Appears in the closing line. A caller whose `order` also contains the number should pass the
   * same one here.
   */
  trackingNumber?: string;
  /** Puts the values next to their labels instead of below them. */
  isWide?: boolean;
}

/** Explains how to pay for a transfer manually, in the customer's own online banking. */
export const TransferSteps = ({ receName = '', order, trackingNumber, isWide }: Props) => (
  <>
    <AppText role="heading" aria-level={2} style={styles.heading}>
      Follow the steps below to complete your transfer to {receName}
    </AppText>
    <Step
      glyph="login"
      title="Step 1"
      text="Login to your local bank's internet banking. You must be individual or joint holder of the bank account."
    />
    <Step
      glyph="plane"
      title="Step 2"
      text="Initiate a transfer by entering below mandatory details:"
    >
      {order.map(([label, value]) => (
        <View key={label} style={isWide && styles.wideDetail}>
          <AppText style={[styles.text, isWide && styles.half]}>{label}</AppText>
          <AppText selectable style={[styles.value, isWide && styles.half]}>
            {value}
          </AppText>
        </View>
      ))}
    </Step>
    <AppText style={styles.credit}>
      Post receipt of funds, {receName}&apos;s account will be credited within 1 working day
    </AppText>
    <AppText style={styles.note}>
      <AppText style={styles.noteTitle}>Kindly note:</AppText>
      {'\n'}
      {messages.KINDLY_NOTE_VAD1}
    </AppText>
    <View style={styles.tracking}>
      <AppText style={styles.text}>
        Your tracking ID is <AppText style={styles.value}>{trackingNumber}</AppText>
      </AppText>
      <AppText style={styles.hint}>
        You can use this ID to track your transaction once you have initiated a wire transfer at
        your local bank.
      </AppText>
    </View>
  </>
);

/**
 * The title colour is the one visual choice left to the caller. `children` go below the text and
 * share its indent, as the details of the second step do.
 */
interface StepProps {
  glyph: GlyphName;
  title: string;
  text: string;
  isTitleOrange?: boolean;
  children?: ReactNode;
}

/**
 * Calls a hook, so it has to be rendered as a component and not called as a plain function.
 */
export function Step({ glyph, title, text, isTitleOrange, children }: StepProps) {
  // On phones, an account number needs the full width.
  const isIndented = !isSmall(useMeasure());
  return (
    <View style={styles.step}>
      <View style={styles.stepHead}>
        <Icon name={glyph} size={32} color={palette.secondaryText} />
        <AppText
          role="heading"
          aria-level={3}
          style={[styles.stepTitle, isTitleOrange && styles.orange]}
        >
          {title}
        </AppText>
      </View>
      <View style={[styles.step, isIndented && styles.indented]}>
        <AppText style={styles.text}>{text}</AppText>
        {children}
      </View>
    </View>
  );
}

/**
 * The indent of 52 is the icon's 32 plus the head's gap of 20, which lines up a step's text with
 * its title; change them together. In a wide detail, both halves have `flex: 1` and so share the
 * width equally: of 400 points, the gap takes 16 and each half gets 192. `step` is used twice, for
 * the whole step and for its body, so its gap applies to both.
 */
const styles = StyleSheet.create({
  heading: {
    fontSize: fontSizes.title,
    fontWeight: 'bold',
    color: palette.orange,
    textAlign: 'center',
  },
  step: { gap: 8 },
  stepHead: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  indented: { marginLeft: 52 },
  stepTitle: { fontSize: fontSizes.subtitle, fontWeight: 'bold' },
  orange: { color: palette.orange },
  text: { fontSize: fontSizes.body },
  wideDetail: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
  value: { fontSize: fontSizes.body, fontWeight: 'bold' },
  credit: {
    padding: 12,
    textAlign: 'center',
    fontStyle: 'italic',
    fontSize: fontSizes.information,
    backgroundColor: '#f9e9df',
  },
  note: { padding: 16, fontSize: fontSizes.information, backgroundColor: palette.shade },
  noteTitle: { fontWeight: 'bold' },
  tracking: {
    gap: 4,
    alignItems: 'center',
    paddingTop: 20,
    borderTopWidth: 1,
    borderTopColor: palette.optionBorder,
  },
  hint: { fontSize: fontSizes.note, fontStyle: 'italic', textAlign: 'center' },
});
