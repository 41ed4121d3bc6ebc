import { useId, type ReactNode } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { DialogWindow } from './DialogWindow';
import { DialogFocus } from './focus';
import { useIsInFront } from '#/core/screen/useIsInFront';
import { closeOpenMenu } from './menuFocus';
import { MenuHost } from './MenuHost';
import { OverDialog } from './overDialogs';

export interface ModalProps {
  isVisible: boolean;
  children?: ReactNode;
  /** The style of the area that holds the dialog's card, centred in the window. */
  style?: StyleProp<ViewStyle>;
  backdropColor?: ColorValue;
  backdropOpacity?: number;
  /** Replaces the coloured backdrop. */
  customBackdrop?: ReactNode;
  /** Called on a press outside the card. */
  onBackdropPress?: () => void;
  /** Called on Escape and Android's back button; by default, the same as `onBackdropPress`. */
  onRequestClose?: () => void;
  /** The dialog's accessible name. Without it, screen readers read out the whole text. */
  accessibilityLabel?: string;
  // These have no effect, as every dialog does this. They exist so that popups can pass them.
  animationIn?: 'fadeIn';
  animationOut?: 'fadeOut';
  coverScreen?: true;
}

/** A dialog that blocks the whole page until it closes. Hidden while its page is covered. */
export function Modal({
  isVisible,
  children,
  style,
  backdropColor = 'black',
  backdropOpacity = 0.7,
  customBackdrop,
  onBackdropPress,
  onRequestClose = onBackdropPress,
  accessibilityLabel,
}: ModalProps) {
  const id = useId();
  const isShown = useIsInFront() && isVisible;
  const name = accessibilityLabel
    ? { 'aria-label': accessibilityLabel }
    : { 'aria-labelledby': id };
  return (
    <DialogWindow
      {...name}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      visible={isShown}
      onRequestClose={() => {
        if (!closeOpenMenu()) onRequestClose?.();
      }}
    >
      <MenuHost>
        <View
          style={StyleSheet.absoluteFill}
          onStartShouldSetResponder={() => true}
          onResponderRelease={() => onBackdropPress?.()}
        >
          {customBackdrop ?? (
            <View
              style={[
                StyleSheet.absoluteFill,
                { backgroundColor: backdropColor, opacity: backdropOpacity },
              ]}
            />
          )}
        </View>
        <View id={id} style={[styles.content, style]}>
          {children}
        </View>
        <OverDialog />
        <DialogFocus />
      </MenuHost>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center', margin: 20, pointerEvents: 'box-none' },
});
