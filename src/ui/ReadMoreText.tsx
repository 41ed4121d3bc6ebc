/*
 * Shows text cut to a number of lines, with a label below that expands it. Once expanded, the
 * whole text ends in a label that cuts it again, in the same paragraph. One state value picks the
 * layout, and in the browser an effect then moves the focus to the label that has replaced the
 * pressed one.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import {
  Platform,
  StyleSheet,
  View,
  type Text,
  type StyleProp,
  type TextStyle,
} from 'react-native';
import { AppText } from './AppText';
import { palette } from './styles/palette';

export interface ReadMoreTextProps {
  children?: ReactNode;
  /** The number of lines shown at first. */
  lines?: number;
  readMore?: string;
  readLess?: string;
  style?: StyleProp<TextStyle>;
  readMoreStyle?: StyleProp<TextStyle>;
  readLessStyle?: StyleProp<TextStyle>;
}

export function ReadMoreText({
  children,
  lines,
  readMore = 'Read more',
  readLess = 'Read less',
  style = styles.text,
  readMoreStyle = styles.readMore,
  readLessStyle = styles.readLess,
}: ReadMoreTextProps) {
  // Undefined until the first press, unlike the false of a text that was collapsed again, so
  // mounting doesn't take the focus.
  const [showMore, setShowMore] = useState<boolean>();
  const label = useRef<Text>(null);
  useEffect(() => {
    // Each label replaces the other, which would lose the focus.
    if (Platform.OS === 'web' && showMore !== undefined) label.current?.focus();
  }, [showMore]);
  // Stays below the hooks, which must run in the same order on every render.
  if (!children) return null;

  if (showMore) {
    return (
      <AppText style={style}>
        {children}{' '}
        <AppText ref={label} style={readLessStyle} onPress={() => setShowMore(false)}>
          {readLess}
        </AppText>
      </AppText>
    );
  }
  return (
    <View>
      <AppText style={style} numberOfLines={lines}>
        {children}{' '}
      </AppText>
      <AppText ref={label} style={readMoreStyle} onPress={() => setShowMore(true)}>
        {readMore}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { color: palette.text },
  readMore: { color: '#E77936', paddingVertical: 4, fontWeight: 'bold' },
  readLess: { color: '#E77936', fontWeight: 'bold' },
});
