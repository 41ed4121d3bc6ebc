/*
 * Shows one message at a time at the top of the app. `show` puts the request in the state, slides
 * the toast in and starts a timer; `hide` slides it out and, once that animation ends, empties the
 * state and lets the next request through. A string gets the standard box with a mark, while other
 * content goes into a plain box.
 */
import { Component, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ToastRequest } from '#/core/AppContext';
import { appConstants } from '#/core/tables/appConstants';
import { AppText } from '#/ui/AppText';

const FADE = 350;

interface State {
  /** What the toast shows; nothing between two toasts. */
  request?: ToastRequest;
  /**
   * Made from the request's message, which may be a function; that is called once per toast, not
   * on each render.
   */
  message?: ReactNode;
}

/** The one toast of the app. A request made while it shows is dropped. */
export class Toast extends Component<{ iphoneX: boolean }, State> {
  override state: State = {};

  /**
   * Kept outside the state so that it changes at once, even if `setState` applies later. It stays
   * true until the slide-out has ended.
   */
  isShowing = false;
  hideTimer?: ReturnType<typeof setTimeout>;
  offset = new Animated.Value(-20);
  opacity = new Animated.Value(0);

  override componentWillUnmount() {
    // Otherwise `hide` could still run after the toast has unmounted.
    clearTimeout(this.hideTimer);
  }

  show(request: ToastRequest) {
    if (this.isShowing) return;
    this.isShowing = true;
    // The default replaces only undefined; an empty string would show a toast without text.
    const { message = 'Unable to process the request, please try after some time' } = request;
    this.setState({ request, message: typeof message === 'function' ? message() : message });
    this.move(0, 1);
    // Counts from the start of the slide-in, so the 350 ms of fading in are part of the duration.
    this.hideTimer = setTimeout(this.hide, appConstants.TOAST_DURATION);
  }

  hide = () => {
    this.move(-20, 0, () => {
      this.offset.setValue(-10);
      this.isShowing = false;
      // `message` stays in the state, but `render` shows nothing without a request.
      this.setState({ request: undefined });
    });
  };

  /**
   * Both values move together, and `onEnd` is called once for the pair.
   */
  move(offset: number, opacity: number, onEnd?: () => void) {
    const to = (toValue: number) => ({ toValue, duration: FADE, useNativeDriver: false });
    Animated.parallel([
      Animated.timing(this.offset, to(offset)),
      Animated.timing(this.opacity, to(opacity)),
    ]).start(onEnd);
  }

  override render() {
    const { request, message } = this.state;
    if (!request) return null;
    const place = [styles.overlay, this.props.iphoneX && styles.belowNotch];
    const motion = { opacity: this.opacity, transform: [{ translateY: this.offset }] };
    // With `pointerEvents` set to none, presses go through to the page beneath the toast.
    return (
      <Animated.View style={[place, motion]} pointerEvents="none">
        {typeof message === 'string' ? (
          <TextBox {...request} text={message} />
        ) : (
          <View style={[styles.box, request.toastStyle]}>{message}</View>
        )}
      </Animated.View>
    );
  }
}

function TextBox({ text, align = 'center', position, toastStyle, errortype }: TextBoxProps) {
  // A request without `errortype` counts as a success; a value other than 'success' gives the
  // error look.
  const isSuccess = !errortype || errortype === 'success';
  const edge: ViewStyle = position ? { position: 'absolute', [position]: 0 } : {};
  const look = isSuccess ? styles.success : styles.error;
  // `toastStyle` comes last, so it can override the look, the alignment and the edge.
  return (
    <View
      style={[styles.box, look, { alignSelf: sides[align] }, edge, toastStyle]}
      role="alert"
      aria-live="polite"
    >
      <View style={[styles.badge, { backgroundColor: isSuccess ? '#417505' : 'red' }]}>
        <AppText style={styles.mark}>{isSuccess ? '✓' : '✕'}</AppText>
      </View>
      <AppText style={styles.text}>{text}</AppText>
    </View>
  );
}

type TextBoxProps = Omit<ToastRequest, 'message'> & { text: string };

const sides = { center: 'center', left: 'flex-start', right: 'flex-end' } as const;

const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 10 ** 9 + 1 },
  belowNotch: { top: 35 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 450,
    paddingHorizontal: 25,
    backgroundColor: 'white',
    borderBottomLeftRadius: 5,
    borderBottomRightRadius: 5,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.25)',
  },
  success: { paddingVertical: 15 },
  error: { paddingVertical: 10 },
  badge: {
    width: 40,
    height: 40,
    borderRadius: 20,
    marginRight: 15,
    alignItems: 'center',
    justifyContent: 'center',
  },
  mark: { color: 'white', fontSize: 20, fontWeight: 'bold' },
  text: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: '#4a4a4a' },
});
