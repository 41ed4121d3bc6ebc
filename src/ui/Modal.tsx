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
  /** The look of the area that holds the dialog's card, centred in the window. */
  style?: StyleProp<ViewStyle>;
  backdropColor?: ColorValue;
  backdropOpacity?: number;
  /** Drawn in place of the coloured backdrop. */
  customBackdrop?: ReactNode;
  /** A press beside the card. */
  onBackdropPress?: () => void;
  /** Escape in the browser and Android's back button; without it they do what such a press does. */
  onRequestClose?: () => void;
  /** What a screen reader calls the dialog; without it, it reads the whole text. */
  accessibilityLabel?: string;
  // The one way in which it comes and goes; named so that a popup can say it.
  animationIn?: 'fadeIn';
  animationOut?: 'fadeOut';
  coverScreen?: true;
}

/** A dialog above the whole page; the rest cannot be used until it closes. It hides with its page. */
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
