import { useEffect, type ComponentType } from 'react';
import {
  Image,
  StyleSheet,
  View,
  type ColorValue,
  type ImageProps,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { reportCrash } from '#/core/platform/crashReports';
import { AppText } from './AppText';
import { palette } from './styles/palette';

const nameColors = ['#ffb092', '#a9bee7', '#faf4ac', '#70d8c9', '#ffbe60', '#ff7b49', '#a5cb54'];

export interface AvatarProps {
  name: string | undefined;
  /** The URL of a picture to show instead of the initial. */
  src?: string;
  color?: ColorValue;
  colors?: readonly ColorValue[];
  textColor?: ColorValue;
  size?: number | string;
  /** The avatar's size divided by the font size of its initial. */
  fontDecrease?: number;
  /** The corner radius as a fraction of the size. */
  radius?: number;
  /** Shown if the name is empty. */
  defaultName?: string;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  /** Renders the picture instead of React Native's `Image`. */
  component?: ComponentType<ImageProps>;
}

/** The same name always gets the same colour. */
function colorOf<Color>(name: string, colors: readonly Color[]): Color | undefined {
  let sum = 0;
  for (let index = 0; index < name.length; index++) sum += name.charCodeAt(index);
  return colors[sum % colors.length];
}

/** A person's picture, or their initial on a coloured background. */
export function Avatar({
  name,
  src,
  color,
  colors = nameColors,
  textColor = palette.text,
  size = 16,
  fontDecrease,
  radius = 0.5,
  defaultName,
  containerStyle,
  imageStyle,
  component: Picture = Image,
}: AvatarProps) {
  const hasName = name != null;
  useEffect(() => {
    if (!hasName) reportCrash(new Error('Avatar requires a name'));
  }, [hasName]);

  const side = typeof size === 'string' ? parseInt(size, 10) || 0 : size;
  const borderRadius = side * (Number.isFinite(radius) ? radius : 0.5);
  const box = { borderRadius, ...(side > 0 && { width: side, height: side }) };
  const [letter] = name?.trim().toUpperCase() ?? '';

  if (src) {
    return (
      <View style={[styles.avatar, box, containerStyle]}>
        <Picture source={{ uri: src }} style={[box, imageStyle]} />
      </View>
    );
  }
  const backgroundColor = color ?? colorOf(name ?? '', colors);
  return (
    <View style={[styles.avatar, box, { backgroundColor }, containerStyle]}>
      <AppText style={{ color: textColor, fontSize: side / (fontDecrease || 2.5) }}>
        {letter ?? defaultName}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  avatar: {
    borderWidth: 1,
    borderColor: 'transparent',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
