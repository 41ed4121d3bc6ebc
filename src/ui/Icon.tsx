import { Text } from 'react-native';
import glyphs from './glyphMap.json';

export type GlyphName = keyof typeof glyphs;

interface Props {
  name: GlyphName;
  size: number;
  color: string;
}

/** Draws a glyph of the icon font. It decorates: the control around it has to bear a name. */
export function Icon({ name, size, color }: Props) {
  const code: number | undefined = glyphs[name];
  if (!code) return null;
  return (
    <Text
      aria-hidden
      allowFontScaling={false}
      selectable={false}
      // It takes its place before the font has come.
      style={{ fontFamily: 'IcoMoon', fontSize: size, lineHeight: size, minWidth: size, color }}
    >
      {String.fromCodePoint(code)}
    </Text>
  );
}
