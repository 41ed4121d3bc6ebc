import { StyleSheet } from 'react-native';
import { palette } from './palette';
import { laptop, medium, variants } from './responsive';

/** The area below the title of a signed-in page. */
export const contentStyles = StyleSheet.create({
  // The sides line up with the title.
  page: { gap: 24, paddingHorizontal: '3.5%', paddingVertical: 24 },
  ...variants('page', ['XHDPI', ...medium], { paddingHorizontal: '16%' }),
  ...variants('page', laptop, { paddingHorizontal: '15%', paddingVertical: 32 }),
  card: {
    borderRadius: 12,
    backgroundColor: palette.white,
    boxShadow: '0 4px 24px rgba(24, 35, 64, 0.12)',
  },
});
