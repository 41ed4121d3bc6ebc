import { StyleSheet } from 'react-native';
import { BaseButton, type BaseButtonProps } from './BaseButton';
import { buttonStyles } from './buttonStyles';

/** An outlined button in orange: the second choice beside an orange one. */
export function WhiteOrangeButton({ style, containerStyle, ...props }: BaseButtonProps) {
  return (
    <BaseButton
      hoverStyle={styles.hovered}
      {...props}
      style={[buttonStyles.commonButtonTextStyle, buttonStyles.whiteOrangeButtonTextStyle, style]}
      containerStyle={[
        containerStyle,
        buttonStyles.commonButtonContainerStyle,
        buttonStyles.whiteOrangeContainerStyle,
      ]}
    />
  );
}

const styles = StyleSheet.create({ hovered: { backgroundColor: '#e7781733' } });
