import { type ReactElement, useEffect, useEffectEvent } from 'react';
import { AccessibilityInfo, type AccessibilityProps } from 'react-native';
import { useIsInFront } from '#/core/screen/useIsInFront';
import { textOf } from './elementText';

/** An iPhone knows no live regions, so a text that is one is handed to the screen reader at each change. */
export function readOut(text: ReactElement<AccessibilityProps>) {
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
    // What it is saying comes to its end first.
    if (isInFront) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  });
  useEffect(() => {
    if (text) speak();
  }, [text]);
  return null;
}
