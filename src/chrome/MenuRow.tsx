import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';
import { Icon, type GlyphName } from '#/ui/Icon';
import { fontSizes, innerRing, palette } from '#/ui/styles/palette';
import { currentPage } from './currentPage';

interface LabelProps {
  label: string;
  glyph?: GlyphName;
  /** Used instead of a glyph. */
  picture?: ImageSourcePropType;
  /** Shows the label in orange. */
  isMarked: boolean;
  isBold: boolean;
  /** Shown at the end of the row. */
  children?: ReactNode;
}

/** The icon and the label of a menu row. */
export function MenuLabel({ label, glyph, picture, isMarked, isBold, children }: LabelProps) {
  const color = isMarked ? palette.orange : palette.text;
  return (
    <View style={styles.label}>
      <View style={styles.sign}>
        {picture && <Image source={picture} style={styles.picture} />}
        {glyph && <Icon name={glyph} size={25} color={color} />}
      </View>
      <AppText style={[styles.text, { color }, isBold && styles.bold]}>{label}</AppText>
      {children}
    </View>
  );
}

export interface MenuRowProps extends Omit<LabelProps, 'isMarked' | 'isBold' | 'children'> {
  nativeID?: string;
  /** The row's page is showing. */
  isCurrent?: boolean;
  onPress: () => void;
}

/** A row of the phone drawers and of the narrow browser menus. */
export function MenuRow({ nativeID, isCurrent = false, onPress, ...label }: MenuRowProps) {
  return (
    <AnalyticsTouchable
      {...currentPage(isCurrent)}
      nativeID={nativeID}
      style={innerRing}
      onPress={onPress}
    >
      <MenuLabel {...label} isMarked={isCurrent} isBold={isCurrent} />
    </AnalyticsTouchable>
  );
}

const styles = StyleSheet.create({
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 20,
  },
  sign: { width: 25, marginRight: 16, alignItems: 'center' },
  picture: { width: 25, height: 25, resizeMode: 'contain' },
  text: { flex: 1, fontSize: fontSizes.body },
  bold: { fontWeight: 'bold' },
});
