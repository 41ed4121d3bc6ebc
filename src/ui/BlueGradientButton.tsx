/*
 * Gives `GradientButton` blue colours, a slightly transparent set of them for hovering, and a
 * fixed order of container styles.
 */
import { StyleSheet } from 'react-native';
import { buttonStyles } from './buttonStyles';
import { GradientButton, type GradientButtonProps } from './GradientButton';

export interface BlueGradientButtonProps extends GradientButtonProps {
  minHeight?: number;
}

/** No page uses this. */
export function BlueGradientButton({
  colors = ['#20438C', '#18367B', '#132C6E'],
  hoverColor = ['#20438Ce6', '#18367Be6', '#132C6Ee6'],
  minHeight = 50,
  containerStyle,
  ...props
}: BlueGradientButtonProps) {
  // `containerStyle` can change the side padding of 20, but not the height: `minHeight` comes
  // last. Passing 0 works, as the default of 50 only replaces `undefined`.
  return (
    <GradientButton
      {...props}
      colors={colors}
      hoverColor={hoverColor}
      containerStyle={[
        buttonStyles.commonLinearBlueGradientButtonContainerStyle,
        styles.container,
        containerStyle,
        buttonStyles.commonLinearButtonContainerStyle,
        { minHeight },
      ]}
    />
  );
}

const styles = StyleSheet.create({ container: { paddingHorizontal: 20 } });
