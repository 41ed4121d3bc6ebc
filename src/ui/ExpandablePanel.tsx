import { useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import {
  Animated,
  Easing,
  Image,
  Platform,
  Pressable,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import arrowUp from '#/assets/images/arrow-up.png';
import arrowDown from '#/assets/images/arrowDown.png';
import { AppText } from './AppText';
import { Icon, type GlyphName } from './Icon';
import { motionTime } from './motion';
import { contentStyles } from './styles/contentStyles';
import { innerRing, palette } from './styles/palette';

export interface PanelStyles {
  container?: StyleProp<ViewStyle>;
  titleContainer?: StyleProp<ViewStyle>;
  title?: StyleProp<TextStyle>;
  button?: StyleProp<ViewStyle>;
  buttonImage?: StyleProp<ImageStyle>;
  body?: StyleProp<ViewStyle>;
  headerImgStyles?: StyleProp<ImageStyle>;
}

export interface ExpandablePanelProps {
  title: string;
  /** Held by the screen, which changes it when `onExpand` asks for it. */
  expanded: boolean;
  onExpand: (expanded: boolean) => void;
  /** The minimum height of the header; large text may need more. */
  minHeight: number;
  /** The height of the body; undefined until the screen has measured it. */
  maxHeight?: number;
  children?: ReactNode;
  styles?: PanelStyles;
  headerIcon?: GlyphName;
  headerImg?: ImageSourcePropType;
  /** Shown in parentheses after the title. */
  count?: number;
  /** Only hides the arrow: the header can still be pressed. */
  disableExpand?: boolean;
}

export function ExpandablePanel({
  title,
  expanded,
  onExpand,
  minHeight,
  maxHeight,
  children,
  styles = ownStyles,
  headerIcon,
  headerImg,
  count = 0,
  disableExpand = false,
}: ExpandablePanelProps) {
  const [headerHeight, setHeaderHeight] = useState(minHeight);
  const target = headerHeight + (expanded ? maxHeight || 0 : 0);
  const [height] = useState(() => new Animated.Value(target));
  const isMeasured = maxHeight !== undefined;
  const wasExpanded = useRef(expanded);
  const isMoving = useRef(false);
  // A layout effect, so that the new height is set before the panel is painted.
  useLayoutEffect(() => {
    const isTurned = wasExpanded.current !== expanded;
    wasExpanded.current = expanded;
    // Only opening and closing is animated, not a change of the body.
    if (!isMeasured || !(isTurned || isMoving.current)) {
      height.setValue(target);
      return undefined;
    }
    isMoving.current = true;
    const move = Animated.timing(height, {
      toValue: target,
      duration: motionTime(500),
      easing: Easing.back(1.7),
      useNativeDriver: false,
    });
    move.start(({ finished }) => {
      if (finished) isMoving.current = false;
    });
    return () => move.stop();
  }, [height, target, expanded, isMeasured]);

  // The easing starts slightly backwards, which would hide the header of an opening panel.
  const moving = { height, minHeight: headerHeight };
  return (
    <Animated.View
      style={[styles.container, isPhone && ownStyles.clipped, (isMeasured || !expanded) && moving]}
    >
      <Pressable
        accessibilityRole="button"
        aria-expanded={expanded}
        style={ownStyles.control}
        onPress={() => onExpand(!expanded)}
      >
        {({ pressed }) => (
          <View
            style={[styles.titleContainer, ownStyles.header, { minHeight }]}
            onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
          >
            {headerIcon ? (
              <View style={ownStyles.sign}>
                <Icon name={headerIcon} size={20} color={palette.text} />
              </View>
            ) : (
              headerImg && (
                <Image source={headerImg} style={[ownStyles.sign, styles.headerImgStyles]} />
              )
            )}
            {count > 0 ? (
              <View style={ownStyles.counted}>
                <AppText style={[styles.title, ownStyles.countedTitle]}>{title}</AppText>
                <AppText style={ownStyles.count}>({count})</AppText>
              </View>
            ) : (
              <AppText numberOfLines={5} style={ownStyles.plainTitle}>
                {title}
              </AppText>
            )}
            {!disableExpand && (
              <View style={[styles.button, pressed && ownStyles.pressed]}>
                <Image source={expanded ? arrowUp : arrowDown} style={styles.buttonImage} />
              </View>
            )}
          </View>
        )}
      </Pressable>
      <View style={styles.body} {...(expanded ? undefined : outOfReach)}>
        {children}
      </View>
    </Animated.View>
  );
}

const isPhone = Platform.OS !== 'web';

/** Keeps what a closed panel hides from being focused or read out. */
const outOfReach: object = {
  inert: true,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
};

const ownStyles = StyleSheet.create({
  container: { ...contentStyles.card, overflow: 'hidden' },
  control: { ...innerRing, borderRadius: 12 },
  /** On phones, `overflow: 'hidden'` would lay out content taller than the panel with no height. */
  clipped: { overflow: 'scroll' },
  titleContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    backgroundColor: '#e4e4ee',
  },
  // Stays below the browser's focus ring.
  header: { zIndex: -1, paddingVertical: 4 },
  title: { flex: 1, color: '#2a2f43', fontWeight: 'bold', fontSize: 15 },
  button: { padding: 10, borderRadius: 4 },
  buttonImage: { width: 15, height: 9 },
  body: { backgroundColor: 'white', boxShadow: '0 1px 4px #b1b1b1' },
  headerImgStyles: {},
  sign: { marginRight: 10 },
  counted: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  countedTitle: { flex: 0, flexShrink: 1 },
  count: { marginLeft: 3, fontWeight: 'bold', fontSize: 15, color: '#2a2f43' },
  plainTitle: { flex: 1, fontWeight: 'bold', fontSize: 15, color: palette.header },
  pressed: { backgroundColor: '#f1f1f1' },
});
