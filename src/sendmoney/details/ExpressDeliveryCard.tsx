/*
 * Shows the same express delivery message in two layouts, chosen by the measure. Narrow screens
 * get a panel that starts folded, with the congratulation as its title; others get a card with
 * everything in view. Both take their instructions from `HowTo`, so a change there affects both.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import congratulations from '#/assets/images/congratulations.png';
import type { Measure } from '#/core/measure';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { FittedPanel } from '#/ui/FittedPanel';
import { commonStyles } from '#/ui/styles/commonStyles';
import { palette } from '#/ui/styles/palette';
import { isNarrow } from '#/ui/styles/responsive';

interface Props {
  measure: Measure;
}

/** Tells customers that they qualify for express delivery, and how to use it. */
export function ExpressDeliveryCard({ measure }: Props) {
  // Must stay above the branch, since React needs the same hooks in every render, even when the
  // measure changes. Kept here, the state also survives a switch to the wide layout and back.
  const [expanded, setExpanded] = useState(false);
  if (isNarrow(measure)) {
    return (
      <FittedPanel
        title="Congratulations! You have qualified for our Express Delivery Feature."
        headerImg={congratulations}
        minHeight={75}
        styles={panelStyles}
        expanded={expanded}
        onExpand={setExpanded}
      >
        <View style={styles.body}>
          <HowTo />
        </View>
      </FittedPanel>
    );
  }
  return (
    <View style={styles.card}>
      <Image source={congratulations} style={styles.picture} />
      <AppText style={[commonStyles.textStyle, styles.title]}>
        {messages.expressDeliveryFeature}
      </AppText>
      <HowTo />
    </View>
  );
}

/**
 * Returns an array without a wrapper, so the gap of the surrounding style separates the texts.
 * Each text is its own key, so the two must differ.
 */
const HowTo = () =>
  [messages.reduceTimeFeature, messages.selectDeliverySpeed].map((text) => (
    <AppText key={text} style={[commonStyles.textStyle, styles.text]}>
      {text}
    </AppText>
  ));

/**
 * These keys are the names by which the panel receives its styles, so they can't be renamed here
 * alone.
 */
const panelStyles = StyleSheet.create({
  container: { overflow: 'hidden', borderRadius: 4, boxShadow: '0 1px 4px #b1b1b1' },
  titleContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    backgroundColor: palette.white,
  },
  headerImgStyles: { width: 46, height: 45 },
  button: { padding: 10 },
  buttonImage: { width: 15, height: 9 },
  body: { backgroundColor: palette.white },
});

const styles = StyleSheet.create({
  body: { gap: 12, padding: 16 },
  card: {
    alignItems: 'center',
    gap: 12,
    padding: 24,
    backgroundColor: palette.white,
    borderRadius: 4,
    boxShadow: '0 1px 4px #b1b1b1',
  },
  picture: { width: 81, height: 80 },
  title: { fontWeight: 'bold', textAlign: 'center' },
  text: { textAlign: 'center' },
});
