/*
 * Styles the landing popup with its illustrated steps, and the welcome headings. Base entries come
 * first and `variants` adds changes by window size. Since this sheet is loaded for the first page,
 * each import added here is loaded with it too.
 */
import { Platform, StyleSheet, type ViewStyle } from 'react-native';
import { fontSizes, palette } from './palette';
import { belowLaptop, laptop, medium, narrow, variants } from './responsive';

/**
 * On phones the popup fills its parent at narrow and medium sizes, with an inset of 0; the laptop
 * inset is the same on every platform.
 */
const isWeb = Platform.OS === 'web';

const row = { flexDirection: 'row' } as const;
const column = { flexDirection: 'column' } as const;
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
/**
 * The margin applies to both sides, so `inset(20)` leaves 60% of the parent's width and
 * `inset(30)` leaves 40%. The return type is needed: without it the template string would widen to
 * `string`, which `marginHorizontal` doesn't accept.
 */
const inset = (percent: number): ViewStyle => ({ marginHorizontal: `${percent}%` });

/** The part of `sharedPageStyles` for a visitor's first page, which needn't wait for the rest. */
export const firstPageStyles = StyleSheet.create({
  popUpModalLanding: inset(20),
  ...variants('popUpModalLanding', narrow, inset(isWeb ? 3 : 0)),
  ...variants('popUpModalLanding', medium, inset(isWeb ? 20 : 0)),
  ...variants('popUpModalLanding', laptop, inset(30)),
  vadBankModalContentStepView: column,
  vadBankModalContentStepViewRow: { ...row, marginBottom: '3%' },
  ...variants('vadBankModalContentStepViewRow', narrow, { marginBottom: '8%' }),
  vadBankModalContentStepImageSec: {
    ...centred,
    width: 70,
    height: 70,
    marginRight: 20,
    backgroundColor: palette.shade,
    borderRadius: 35,
  },
  vadBankModalContentStepImage: { width: 40, height: 40 },
  vadBankModalContentStepContent: { ...column, flexShrink: 1 },
  ...variants('vadBankModalContentStepContent', belowLaptop, { width: '75%' }),
  vadBankModalContentStepContentHead: { marginBottom: 4 },
  vadBankModalContentStepContentSubSec: { flexShrink: 1 },
  headerWelcome: { color: palette.text, fontSize: fontSizes.welcome },
  headerTvo: { color: palette.orange, fontSize: fontSizes.landing },
});
