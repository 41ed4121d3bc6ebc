import { type ReactElement, useEffect, useEffectEvent } from 'react';
import { AccessibilityInfo, type AccessibilityProps } from 'react-native';
import { useIsInFront } from '#/core/screen/useIsInFront';
import { textOf } from './elementText';

/** iOS has no live regions, so their text is passed to the screen reader on each change. */
export function announceChanges(text: ReactElement<AccessibilityProps>) {
  const { role, 'aria-live': live, accessibilityLiveRegion = live } = text.props;
  if (role !== 'alert' && !accessibilityLiveRegion) return text;
  return (
    <>
      {text}
      <Speech text={textOf(text)} />
    </>
  );
}

function Speech({ text }: { text: string }) {
  const isInFront = useIsInFront();
  const speak = useEffectEvent(() => {
    // Lets the current announcement finish first.
    if (isInFront) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  });
  useEffect(() => {
    if (text) speak();
  }, [text]);
  return null;
}
