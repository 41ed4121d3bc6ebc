/*
 * Gives BaseButton the grey look, a hover colour and a minimum height.
 */
import { StyleSheet } from 'react-native';
import { BaseButton, type BaseButtonProps } from './BaseButton';
import { buttonStyles } from './buttonStyles';

export interface GrayButtonProps extends BaseButtonProps {
  minHeight?: number;
}

/** No page uses this. */
export function GrayButton({ style, containerStyle, minHeight = 50, ...props }: GrayButtonProps) {
  // The order decides who wins: a caller can replace `hoverStyle` and override the text style, but
  // the shared container styles and `minHeight` override `containerStyle`.
  return (
    <BaseButton
      hoverStyle={styles.hovered}
      {...props}
      style={[buttonStyles.commonButtonTextStyle, buttonStyles.grayButtonTextStyle, style]}
      containerStyle={[
        containerStyle,
        buttonStyles.commonButtonContainerStyle,
        buttonStyles.grayButtonContainerStyle,
        { minHeight },
      ]}
    />
  );
}

const styles = StyleSheet.create({ hovered: { backgroundColor: '#e4e6e8cc' } });
