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
  /** The element's id, which also names the event logged for a press. */
  nativeID?: string | number;
  /** Keeps the control in the tab order while disabled, because it is about to be enabled. */
  isAwaited?: boolean;
  pointerEvents?: ViewStyle['pointerEvents'];
}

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

function countPress(id: string) {
  try {
    logEvent(id);
  } catch {
    // A failure to log must not stop the press itself.
  }
}

// Keeps the browser's focus ring clear of dark buttons.
const styles = StyleSheet.create({ touchable: { outlineOffset: 2 } });
