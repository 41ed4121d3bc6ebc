/*
 * Shows one card at a time in a horizontal, paging scroll view. The outer view measures its width,
 * and each card takes exactly that width, so a page of scrolling is one card. The scroll position
 * is what counts: swipes, keys and buttons all move the scroller, and its scroll events then
 * update the shown index, which decides the buttons on offer.
 */
import { useRef, useState } from 'react';
import {
  Image,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ImageSourcePropType,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import arrow from '#/assets/images/back.png';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';
import { prefersReducedMotion } from '#/ui/motion';
import { fontSizes, palette } from '#/ui/styles/palette';

export interface Testimonial {
  /**
   * Goes to Image as its source, so it is an imported picture or an object with a uri, not a bare
   * file name.
   */
  imageName: ImageSourcePropType;
  comment: string;
}

/** Keeps the pictures in proportion in a tall window. */
const TALLEST = 220;

/** A carousel of pictures, each with a comment below it. */
export function TestimonialSlider({ sliderProps }: { sliderProps: readonly Testimonial[] }) {
  const scroller = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const [shown, setShown] = useState(0);
  // Takes 80% of the window's height up to the cap: a window of 250 gives 200, and 275 or more
  // gives 220.
  const height = Math.min(useWindowDimensions().height * 0.8, TALLEST);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The width is 0 until the first layout, and dividing by it would give no usable index.
    // Rounding changes the index halfway: at a width of 400, an offset of 190 gives 0 and 210
    // gives 1.
    if (width) setShown(Math.round(nativeEvent.contentOffset.x / width));
  };
  // Leaves the index alone, since onScroll sets it as the cards move.
  const turnTo = (index: number) =>
    scroller.current?.scrollTo({ x: index * width, animated: !prefersReducedMotion() });

  return (
    <View style={{ height }} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ScrollView
        ref={scroller}
        horizontal
        // Lets the arrow keys turn the pictures too.
        tabIndex={0}
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={onScroll}
      >
        {sliderProps.map(({ imageName, comment }, index) => (
          <View key={index} style={[styles.card, { width }]}>
            <Image source={imageName} resizeMode="contain" style={styles.picture} />
            <AppText style={styles.comment}>{comment}</AppText>
          </View>
        ))}
      </ScrollView>
      {shown > 0 && <TurnButton label="Previous" onPress={() => turnTo(shown - 1)} />}
      {shown < sliderProps.length - 1 && (
        <TurnButton label="Next" isForward onPress={() => turnTo(shown + 1)} />
      )}
    </View>
  );
}

interface TurnButtonProps {
  label: string;
  isForward?: boolean;
  onPress: () => void;
}

/**
 * One arrow picture serves both directions, turned by 180 degrees for the way forward. It has no
 * text, so the label names the button for screen readers.
 */
const TurnButton = ({ label, isForward, onPress }: TurnButtonProps) => (
  <AnalyticsTouchable
    accessibilityLabel={label}
    style={[styles.button, isForward ? styles.forward : styles.back]}
    onPress={onPress}
  >
    <Image source={arrow} style={[styles.arrow, isForward && styles.turned]} />
  </AnalyticsTouchable>
);

/**
 * The card's side padding of 56 keeps its content clear of the buttons, which reach 4 + 44 = 48
 * from the edge.
 */
const styles = StyleSheet.create({
  card: { height: '100%', paddingHorizontal: 56, paddingVertical: 16, gap: 16 },
  picture: { flex: 1, width: '100%' },
  comment: { fontSize: fontSizes.body, textAlign: 'center' },
  button: {
    position: 'absolute',
    top: '45%',
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: palette.white,
    boxShadow: '0 1px 6px rgba(24, 35, 64, 0.24)',
  },
  back: { left: 4 },
  forward: { right: 4 },
  arrow: { width: 18, height: 18, resizeMode: 'contain' },
  turned: { transform: [{ rotate: '180deg' }] },
});
