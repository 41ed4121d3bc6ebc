/*
 * Draws the progress of a transfer as a vertical list of pictures and labels, joined by lines. A
 * single number, the count of steps reached, decides the picture, the colour, the spoken label and
 * the kind of line for each step. The line above a step belongs to that step, which is why the
 * first has none.
 */
import { Image, StyleSheet, View } from 'react-native';
import step1Active from '#/assets/images/track-transfer-1-active.png';
import step1 from '#/assets/images/track-transfer-1.png';
import step2Active from '#/assets/images/track-transfer-2-active.png';
import step2 from '#/assets/images/track-transfer-2.png';
import step3Active from '#/assets/images/track-transfer-3-active.png';
import step3 from '#/assets/images/track-transfer-3.png';
import step4Active from '#/assets/images/track-transfer-4-active.png';
import step4 from '#/assets/images/track-transfer-4.png';
import step5Active from '#/assets/images/track-transfer-5-active.png';
import step5 from '#/assets/images/track-transfer-5.png';
import { AppText } from '#/ui/AppText';
import { LinearGradient } from '#/ui/LinearGradient';
import { fontSizes, palette } from '#/ui/styles/palette';

/**
 * The order is the order of progress, as positions are compared with `reached`. Labels also serve
 * as React keys, so they must differ. `stepsReached` accepts numbers from 1 to 5, so a change in
 * the number of steps has to be made there too.
 */
const steps = [
  { label: 'Transfer Initiated', picture: step1, active: step1Active },
  { label: 'Quorlan Received funds in Local Currency', picture: step2, active: step2Active },
  { label: 'Currency Converted to INR', picture: step3, active: step3Active },
  { label: 'Quorlan Bank India has received funds', picture: step4, active: step4Active },
  { label: 'Disbursed to Recipients account', picture: step5, active: step5Active },
];

/** The steps of a transfer, with those that it has reached in green. */
export const TrackStepList = ({ reached }: { reached: number }) => (
  <View role="list">
    {steps.map(({ label, picture, active }, index) => {
      // `reached` is a count and `index` starts at 0. With `reached` at 3, the steps at 0, 1 and 2
      // are done, the line above index 3 is under way with a gradient, and the one above index 4
      // is plain. At 0 or 5 there is no gradient: the first step has no line, and no step has
      // index 5.
      const isReached = index < reached;
      return (
        <View
          key={label}
          role="listitem"
          aria-label={`${label}: ${isReached ? 'done' : 'still to come'}`}
        >
          {index > 0 && <Connector isDone={isReached} isUnderWay={index === reached} />}
          <View style={styles.step}>
            <Image source={isReached ? active : picture} style={styles.picture} />
            <AppText style={[styles.label, isReached && styles.reached]}>{label}</AppText>
          </View>
        </View>
      );
    })}
  </View>
);

/** The line from one step to the next. */
const Connector = ({ isDone, isUnderWay }: { isDone: boolean; isUnderWay: boolean }) =>
  isUnderWay ? (
    <LinearGradient
      colors={[palette.success, '#7B9E52', ground, ground]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.connector}
    />
  ) : (
    <View style={[styles.connector, isDone && styles.done]} />
  );

/**
 * Must stay above `styles`, which reads it while the module loads. `Connector` can stand higher up
 * because it reads it on render.
 */
const ground = '#F1F1F1';

/**
 * The margin of the line follows from the widths: (50 - 6) / 2 = 22, so a change to the picture or
 * the line changes it too. `done` and `reached` come last in their style arrays, so their colours
 * override the base ones.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picture: { width: 50, height: 50 },
  label: { flex: 1, fontSize: fontSizes.body, color: palette.noteText },
  reached: { color: palette.success },
  // Centres the line below the picture.
  connector: { width: 6, height: 40, marginLeft: 22, backgroundColor: ground },
  done: { backgroundColor: palette.success },
});
