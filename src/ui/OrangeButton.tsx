/*
 * Wraps BaseButton in the shared orange styles. A caller's style and containerStyle come last in
 * their arrays and win, and a caller's hoverStyle replaces the default because the props are
 * spread after it.
 */
import { StyleSheet } from 'react-native';
import { BaseButton, type BaseButtonProps } from './BaseButton';
import { buttonStyles } from './buttonStyles';

export function OrangeButton({ style, containerStyle, ...props }: BaseButtonProps) {
  return (
    <BaseButton
      hoverStyle={styles.hovered}
      {...props}
      style={[buttonStyles.commonButtonTextStyle, buttonStyles.orangeButtonTextStyle, style]}
      containerStyle={[
        buttonStyles.commonButtonContainerStyle,
        buttonStyles.orangeButtonContainerStyle,
        containerStyle,
      ]}
    />
  );
}

const styles = StyleSheet.create({ hovered: { backgroundColor: '#e77817CC' } });
