/*
 * Collects button styles in one sheet: layouts for containers and texts, and colour variants that
 * pair a text style with a container style. The variants set a border colour but no border width,
 * which comes from commonButtonContainerStyle, so they show a border only in combination with a
 * style that has one.
 */
import { StyleSheet } from 'react-native';
import { fontSizes, palette } from './styles/palette';

/**
 * In a style array the later entry wins: the orange variants must follow
 * commonButtonContainerStyle for their radius of 4 to replace its 25. Minimum heights let a button
 * grow with its text.
 */
export const buttonStyles = StyleSheet.create({
  text: { color: '#007aff', fontSize: fontSizes.body, textAlign: 'center', fontFamily: 'Mulish' },
  disabledText: { color: palette.disabledText },
  group: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },

  commonButtonTextStyle: {
    fontSize: fontSizes.body,
    textAlign: 'center',
    textAlignVertical: 'center',
  },
  commonButtonContainerStyle: {
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 25,
    minHeight: 50,
    paddingHorizontal: 20,
    paddingVertical: 6,
  },
  commonLinearOrangeGradientButtonContainerStyle: {
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 4,
    paddingHorizontal: 20,
  },
  commonLinearBlueGradientButtonContainerStyle: { borderRadius: 25 },
  commonLinearButtonContainerStyle: { minHeight: 50, justifyContent: 'center' },

  whiteButtonTextStyle: { color: palette.darkBlue },
  whiteButtonContainerStyle: { borderColor: palette.darkBlue, backgroundColor: 'transparent' },
  whiteOrangeButtonTextStyle: { color: palette.orange },
  whiteOrangeContainerStyle: {
    borderColor: palette.orange,
    backgroundColor: 'transparent',
    borderRadius: 4,
  },
  darkBlueButtonTextStyle: { color: 'white' },
  darkBlueButtonContainerStyle: {
    borderColor: palette.darkBlue,
    backgroundColor: palette.darkBlue,
  },
  orangeButtonTextStyle: { color: 'white' },
  orangeButtonContainerStyle: {
    borderColor: palette.orange,
    backgroundColor: palette.orange,
    borderRadius: 4,
  },
  grayButtonTextStyle: { color: palette.text },
  grayButtonContainerStyle: {
    borderColor: palette.greyButton,
    backgroundColor: palette.greyButton,
  },
});
