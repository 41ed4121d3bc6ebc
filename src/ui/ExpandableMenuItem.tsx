/*
 * Renders a main row and, while it is open, a row for each entry beneath it. The rows can be
 * opened by the parent or by the component's own state, and either is enough. Handlers from the
 * parent take the place of the built-in ones, so a parent that passes `onClickMain` has to open
 * and close the rows through `isChildVisible`.
 */
import { useState, type ReactNode } from 'react';
import {
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { AnalyticsTouchable } from './AnalyticsTouchable';
import { AppText } from './AppText';
import { innerRing, palette } from './styles/palette';

export interface MenuEntry {
  label: string;
  value: string;
  /**
   * Leave this undefined for entries that are plain actions: `false` is styled as an unselected
   * choice, undefined gets no style at all.
   */
  isSelected?: boolean;
  image?: ImageSourcePropType;
  /**
   * Identifies the row for React, with `value` as the fallback. Needed if two entries share a
   * value, since keys must be unique among siblings.
   */
  key?: string;
}

interface Props<Entry extends MenuEntry> {
  title?: string;
  /** Replaces the title. */
  children?: ReactNode;
  nativeID?: string;
  /**
   * The order here is the order of the rows, and `onClickChild` receives the position in this
   * array.
   */
  item: readonly Entry[];
  /** Shows the child rows; otherwise the row toggles them itself. */
  isChildVisible?: boolean;
  /** Replaces toggling the child rows. */
  onClickMain?: () => void;
  /** Replaces closing the child rows after a choice. */
  onClickChild?: (entry: Entry, index: number) => void;
  containerstyle?: StyleProp<ViewStyle>;
  touchableStyle?: StyleProp<ViewStyle>;
  mainTextStyle?: StyleProp<TextStyle>;
  childContainerStyle?: StyleProp<ViewStyle>;
  childTouchableStyle?: StyleProp<ViewStyle>;
  childSelectedStyle?: StyleProp<TextStyle>;
  childUnSelectedStyle?: StyleProp<TextStyle>;
}

export function ExpandableMenuItem<Entry extends MenuEntry>(props: Props<Entry>) {
  const { title, children, nativeID, item, isChildVisible, onClickMain, onClickChild } = props;
  const [childVisible, setChildVisible] = useState(false);
  // `isChildVisible={false}` doesn't force the rows shut: if a press has set the own state to
  // true, they stay open. Likewise, while the prop is true, toggling the own state hides nothing.
  const isOpen = isChildVisible || childVisible;

  // Tells undefined from `false` first, as a plain truth test would give entries without a
  // selection the unselected style.
  const labelStyle = ({ isSelected }: Entry) =>
    isSelected === undefined
      ? undefined
      : isSelected
        ? props.childSelectedStyle
        : props.childUnSelectedStyle;

  return (
    <View style={props.containerstyle}>
      <AnalyticsTouchable
        nativeID={nativeID}
        style={[innerRing, props.touchableStyle]}
        aria-expanded={isOpen}
        onPress={onClickMain ?? (() => setChildVisible(!childVisible))}
      >
        {children ?? <AppText style={props.mainTextStyle}>{title}</AppText>}
      </AnalyticsTouchable>
      {isOpen && (
        <View style={[styles.children, props.childContainerStyle]}>
          {item.map((entry, index) => (
            <AnalyticsTouchable
              key={entry.key ?? entry.value}
              style={[innerRing, props.childTouchableStyle]}
              onPress={() => (onClickChild ? onClickChild(entry, index) : setChildVisible(false))}
            >
              <View style={styles.child}>
                {entry.image && <Image source={entry.image} style={styles.image} />}
                <AppText style={labelStyle(entry)}>{entry.label}</AppText>
              </View>
            </AnalyticsTouchable>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  children: { backgroundColor: palette.white },
  child: { flexDirection: 'row', alignItems: 'center' },
  image: { width: 25, height: 25 },
});
