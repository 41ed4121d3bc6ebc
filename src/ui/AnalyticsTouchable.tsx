import {
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';
import { logEvent } from '#/core/platform/analytics';
import { useSteadyFocus } from './focus';
import { webLink, type WebLink } from './webLink';

export interface AnalyticsTouchableProps extends TouchableOpacityProps, WebLink {
  /** Identifies the control and names the event that a press logs. */
  nativeID?: string | number;
  /** While it is disabled, the Tab key still reaches it: it will soon be pressed. */
  isAwaited?: boolean;
  pointerEvents?: ViewStyle['pointerEvents'];
}

/** A touch area whose presses are counted. */
export function AnalyticsTouchable({
  nativeID,
  onPress,
  href,
  target,
  rel,
  isAwaited,
  pointerEvents,
  style,
  ...props
}: AnalyticsTouchableProps) {
  const id = nativeID === undefined ? undefined : String(nativeID);
  const link = webLink({ href, target, rel });
  return (
    <TouchableOpacity
      ref={useSteadyFocus(props.disabled)}
      accessibilityRole={link ? 'link' : 'button'}
      {...props}
      {...link}
      {...(isAwaited && { tabIndex: 0 })}
      id={id}
      style={[styles.touchable, style, pointerEvents && { pointerEvents }]}
      onPress={(event) => {
        if (id) countPress(id);
        onPress?.(event);
      }}
    />
  );
}

/** What the customer pressed happens even when it cannot be counted. */
function countPress(id: string) {
  try {
    logEvent(id);
  } catch {
    // Nobody waits for it.
  }
}

// The browser's focus ring stands clear of dark buttons.
const styles = StyleSheet.create({ touchable: { outlineOffset: 2 } });
