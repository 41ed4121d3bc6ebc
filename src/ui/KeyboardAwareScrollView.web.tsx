import { ScrollView } from 'react-native';
import type { KeyboardAwareScrollViewProps } from './KeyboardAwareScrollView';

/** Browsers keep the focused input in view themselves. */
export function KeyboardAwareScrollView({
  extraScrollHeight: _distance,
  ...props
}: KeyboardAwareScrollViewProps) {
  return <ScrollView keyboardShouldPersistTaps="handled" {...props} />;
}
