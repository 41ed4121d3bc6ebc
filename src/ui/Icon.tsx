import { Text } from 'react-native';
import glyphs from './glyphMap.json';

export type GlyphName = keyof typeof glyphs;

interface Props {
  name: GlyphName;
  size: number;
  color: string;
}

/** A glyph of the icon font, hidden from screen readers: the control around it needs a name. */
export function Icon({ name, size, color }: Props) {
  const code: number | undefined = glyphs[name];
  if (!code) return null;
  return (
    <Text
      aria-hidden
      allowFontScaling={false}
      selectable={false}
      // Reserves the space until the font has loaded.
      style={{ fontFamily: 'IcoMoon', fontSize: size, lineHeight: size, minWidth: size, color }}
    >
      {String.fromCodePoint(code)}
    </Text>
  );
}
