/*
 * Shows short messages above the pages and above open dialogs. A caller uses show, which decides
 * whether the request may appear, resolves its message, starts the fade-in and sets the hide
 * timer. When the timer ends, hide fades the toast out and clears the request. The instance field
 * shown decides about new requests, while the state decides what is drawn; both are set in show
 * and cleared only when the fade-out is complete.
 */
import { Component, isValidElement, type ReactNode } from 'react';
import {
  AccessibilityInfo,
  Animated,
  AppState,
  Platform,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import type { ToastRequest } from '#/core/AppContext';
import { appConstants } from '#/core/tables/appConstants';
import { AppText } from '#/ui/AppText';
import { palette } from '#/ui/styles/palette';
import { USUAL_FAILURE } from '#/core/screen/failures';
import { useInsets } from '#/core/screen/useInsets';
import { motionTime, prefersReducedMotion } from '#/ui/motion';
import { overDialogs } from '#/ui/overDialogs';
import { plainText } from '#/ui/plainText';

const FADE = 350;

interface State {
  /** The current toast; undefined between two toasts. */
  request?: ToastRequest;
  /**
   * Resolved once in show, so a message given as a function is not called again on each render.
   */
  message?: ReactNode;
}

/** The app's only toast. While it shows, new ones are dropped, except a failure after a success. */
export class Toast extends Component<object, State> {
  override state: State = {};

  /**
   * Kept outside the state because React may apply state later. Two calls of show in a row must
   * already see each other.
   */
  shown?: ToastRequest;
  hideTimer?: ReturnType<typeof setTimeout>;
  appState?: ReturnType<typeof AppState.addEventListener>;
  offset = new Animated.Value(-20);
  opacity = new Animated.Value(0);

  override componentDidMount() {
    this.appState = AppState.addEventListener('change', this.hideLater);
  }

  override componentWillUnmount() {
    this.appState?.remove();
    // Otherwise the timer would start a fade on a component that is gone.
    clearTimeout(this.hideTimer);
  }

  show(request: ToastRequest) {
    // A missing errortype counts as success. With a success showing, only a failure gets through;
    // with a failure showing, nothing does.
    if (this.shown && (isSuccess(request) || !isSuccess(this.shown))) return;
    // The default replaces only undefined. An empty text stays empty and gives a box without
    // content.
    const { message: given = USUAL_FAILURE } = request;
    const message = typeof given === 'function' ? given() : given;
    this.shown = request;
    this.setState({ request, message });
    // Android announces new text by itself.
    const text = plainText(message);
    // When a field announces the message itself, the toast stays silent so that it is not read
    // twice.
    if (Platform.OS === 'ios' && text !== undefined && !request.isToldByField) {
      AccessibilityInfo.announceForAccessibility(text);
    }
    // Starting new animations on the same values stops a running fade-out. Its callback then gets
    // finished as false and leaves the new toast alone.
    this.move(0, 1);
    this.hideLater();
  }

  /** A toast in the background, or in a hidden tab, stays until the customer is back. */
  hideLater = () => {
    // Clearing first gives a replacement its full time. Each change of the app's state also
    // restarts the countdown, except a change to the background, which stops it.
    clearTimeout(this.hideTimer);
    if (!this.shown || AppState.currentState === 'background') return;
    this.hideTimer = setTimeout(this.hide, appConstants.TOAST_DURATION);
  };

  hide = () => {
    // With reduced motion, it fades without moving.
    this.move(prefersReducedMotion() ? 0 : -20, 0, ({ finished }) => {
      // Another toast has replaced this one.
      if (!finished) return;
      // The first toast slides in from -20, and one that follows a completed fade-out from -10.
      this.offset.setValue(-10);
      // Until this point the fading toast still counts as shown, so a new success is dropped
      // during the fade as well.
      this.shown = undefined;
      this.setState({ request: undefined });
    });
  };

  move(offset: number, opacity: number, onEnd?: Animated.EndCallback) {
    const to = (toValue: number, duration = FADE) => ({
      toValue,
      duration,
      useNativeDriver: false,
    });
    // The callback runs once for both animations. The opacity always takes the full FADE, while
    // motionTime sets the time of the slide.
    Animated.parallel([
      Animated.timing(this.offset, to(offset, motionTime(FADE))),
      Animated.timing(this.opacity, to(opacity)),
    ]).start(onEnd);
  }

  override render() {
    const { request, message } = this.state;
    if (!request) return null;
    const text = plainText(message);
    const motion = { opacity: this.opacity, transform: [{ translateY: this.offset }] };
    return overDialogs(
      <Place style={motion}>
        {text ? (
          <TextBox {...request} text={text} />
        ) : (
          // A view, or whatever else the service has sent as a message: then the box stays empty.
          <View style={[styles.box, lookOf(request), request.toastStyle]}>
            {isValidElement(message) && message}
          </View>
        )}
      </Place>,
    );
  }
}

/** Keeps the toast clear of the phone's status bar. */
const Place = ({ style, ...props }: Animated.AnimatedProps<ViewProps>) => (
  <Animated.View {...props} style={[styles.overlay, { top: useInsets().top }, style]} />
);

const isSuccess = ({ errortype }: ToastRequest) => !errortype || errortype === 'success';

const lookOf = (request: ToastRequest) => (isSuccess(request) ? styles.success : styles.error);

function TextBox({ text, ...request }: ToastRequest & { text: string }) {
  const { align = 'center', position, toastStyle } = request;
  // The position names the edge to pin the box to: 'bottom' would give position absolute with
  // bottom 0. The request's toastStyle comes later in the list and can override it.
  const edge: ViewStyle = position ? { position: 'absolute', [position]: 0 } : {};
  return (
    <View
      style={[styles.box, lookOf(request), { alignSelf: sides[align] }, edge, toastStyle]}
      {...(request.isToldByField
        ? { 'aria-hidden': true }
        : { role: 'alert', 'aria-live': 'polite' })}
    >
      <View
        style={[
          styles.badge,
          { backgroundColor: isSuccess(request) ? palette.success : palette.error },
        ]}
      >
        <AppText style={styles.mark}>{isSuccess(request) ? '✓' : '✕'}</AppText>
      </View>
      <AppText style={styles.text}>{text}</AppText>
    </View>
  );
}

/**
 * The side matters only where the screen is wider than the box's maximum of 450. At 390 the box
 * fills the width; at 1000 it leaves 550 free, and align decides where.
 */
const sides = { center: 'center', left: 'flex-start', right: 'flex-end' } as const;

/**
 * The overlay spans the whole width but takes no touches, so the page beneath stays usable.
 */
const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 10 ** 9 + 1,
    pointerEvents: 'none',
  },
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
  text: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: palette.text },
});
