/*
 * Gives the recovery steps a shared frame, with a heading above whatever content they pass in. The
 * styles are exported too, because the steps use `note` and `heading` for text they render
 * themselves; a change here shows in all of them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMeasure } from '#/core/screen/useMeasure';
import { AppText } from '#/ui/AppText';
import { fontSizes, palette } from '#/ui/styles/palette';
import { isNarrow } from '#/ui/styles/responsive';

interface Props {
  title: string;
  children: ReactNode;
}

/** The layout of the recovery steps on the registration page. */
export function RecoveryPane({ title, children }: Props) {
  const measure = useMeasure();
  // `narrowTitle` comes last in the array, so it replaces the font size of `title` and leaves its
  // colour and alignment.
  return (
    <View style={recoveryStyles.pane}>
      <AppText
        role="heading"
        style={[recoveryStyles.title, isNarrow(measure) && recoveryStyles.narrowTitle]}
      >
        {title}
      </AppText>
      {children}
    </View>
  );
}

export const recoveryStyles = StyleSheet.create({
  pane: { gap: 16, paddingVertical: 24 },
  title: {
    marginBottom: 8,
    fontSize: fontSizes.welcome,
    color: palette.orange,
    textAlign: 'center',
  },
  narrowTitle: { fontSize: 30 },
  heading: {
    fontSize: fontSizes.title,
    fontWeight: 'bold',
    color: palette.darkBlue,
    textAlign: 'center',
  },
  note: { fontSize: fontSizes.information, textAlign: 'center' },
});
