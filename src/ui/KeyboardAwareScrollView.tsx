import { useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, TextInput, type ScrollViewProps } from 'react-native';

export interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  /** The space between the focused input and the keyboard. */
  extraScrollHeight?: number;
}

/** A scrolling form whose focused input stays above the keyboard. */
export function KeyboardAwareScrollView({
  extraScrollHeight = 20,
  style,
  onFocus,
  onBlur,
  onScroll,
  onLayout,
  ...props
}: KeyboardAwareScrollViewProps) {
  const scroll = useRef<ScrollView>(null);
  const offset = useRef(0);
  // Forms on pages below this one also get the keyboard events.
  const hasFocus = useRef(false);
  /** How much of the form the keyboard covers; undefined while it is closed. */
  const [covered, setCovered] = useState<number>();

  const revealInput = useCallback(() => {
    const keyboard = Keyboard.metrics();
    const input = TextInput.State.currentlyFocusedInput();
    if (!keyboard || !input || !hasFocus.current) return;
    input.measure((_x, _y, _width, height, _pageX, top) => {
      const hidden = top + height + extraScrollHeight - keyboard.screenY;
      if (hidden > 0) scroll.current?.scrollTo({ y: offset.current + hidden });
    });
  }, [extraScrollHeight]);

  // On Android, `measureInWindow` measures from below the status bar, but the keyboard's position
  // from the top of the screen.
  const measureCovered = useCallback(() => {
    const keyboard = Keyboard.metrics();
    if (!keyboard) return;
    scroll.current?.getNativeScrollRef()?.measure((_x, _y, _width, height, _pageX, top) => {
      setCovered((before = 0) => Math.max(0, top + height + before - keyboard.screenY));
    });
  }, []);

  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', measureCovered),
      Keyboard.addListener('keyboardDidHide', () => setCovered(undefined)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, [measureCovered]);

  useEffect(() => {
    if (covered !== undefined) revealInput();
  }, [covered, revealInput]);

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...props}
      ref={scroll}
      style={[style, covered ? { marginBottom: covered } : undefined]}
      scrollEventThrottle={16}
      onLayout={(event) => {
        // The tab bar below the form disappears when the keyboard opens, and the form grows into
        // its place.
        measureCovered();
        onLayout?.(event);
      }}
      onScroll={(event) => {
        offset.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
      onFocus={(event) => {
        hasFocus.current = true;
        revealInput();
        onFocus?.(event);
      }}
      onBlur={(event) => {
        hasFocus.current = false;
        onBlur?.(event);
      }}
    />
  );
}
