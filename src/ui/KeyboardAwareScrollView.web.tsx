import { ScrollView } from 'react-native';
import type { KeyboardAwareScrollViewProps } from './KeyboardAwareScrollView';

/** A scrolling form; the browser itself keeps the focused input in sight. */
export function KeyboardAwareScrollView({
  extraScrollHeight: _distance,
  ...props
}: KeyboardAwareScrollViewProps) {
  return <ScrollView keyboardShouldPersistTaps="handled" {...props} />;
}
