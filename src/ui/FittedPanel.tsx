/*
 * Feeds the laid-out height of the children back as `maxHeight`, so the panel follows when they
 * grow or shrink.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ExpandablePanel, type ExpandablePanelProps } from './ExpandablePanel';

/** An `ExpandablePanel` that measures its own body. */
export function FittedPanel({ children, ...props }: Omit<ExpandablePanelProps, 'maxHeight'>) {
  // Undefined until the first layout; an open panel takes its natural height meanwhile.
  const [height, setHeight] = useState<number>();
  return (
    <ExpandablePanel {...props} maxHeight={height}>
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>
    </ExpandablePanel>
  );
}
