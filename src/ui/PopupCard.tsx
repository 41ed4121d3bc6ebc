import type { ReactNode } from 'react';
import {
  Image,
  Platform,
  ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import closePicture from '#/assets/images/close.png';
import type { Measure } from '#/core/measure';
import { AnalyticsTouchable } from './AnalyticsTouchable';
import { Modal, type ModalProps } from './Modal';
import { H } from './styles/lengths';
import { MessagePopupStyles } from './styles/MessagePopupStyles';
import { palette } from './styles/palette';
import { responsive } from './styles/responsive';

interface Props extends Pick<
  ModalProps,
  'accessibilityLabel' | 'onRequestClose' | 'onBackdropPress'
> {
  measure?: Measure;
  /** The inset of the card from the sides of the window. */
  style: StyleProp<ViewStyle>;
  cardStyle?: StyleProp<ViewStyle>;
  /** Shows the close control at the top right. */
  onClose?: () => void;
  children: ReactNode;
}

const isWeb = Platform.OS === 'web';

/** The white card of a message popup, above a darkened page; a long message scrolls in it. */
export function PopupCard({ measure, style, cardStyle, onClose, children, ...modal }: Props) {
  return (
    <Modal
      isVisible
      onRequestClose={onClose}
      {...modal}
      style={[styles.area, style]}
      customBackdrop={<View style={styles.ground} />}
    >
      <View
        style={[
          styles.card,
          responsive(MessagePopupStyles, 'modalContent', isWeb ? measure : undefined),
          cardStyle,
        ]}
      >
        <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          {onClose && (
            <AnalyticsTouchable accessibilityLabel="Close" style={styles.close} onPress={onClose}>
              <Image source={closePicture} style={styles.closePicture} />
            </AnalyticsTouchable>
          )}
          {children}
        </ScrollView>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  area: { justifyContent: isWeb ? 'flex-start' : 'center' },
  ground: { flex: 1, backgroundColor: palette.popupGround },
  card: {
    flexShrink: 1,
    alignSelf: 'center',
    width: isWeb ? '100%' : '94%',
    maxWidth: 560,
    // On the phone a long message keeps clear of the notch.
    maxHeight: isWeb ? '100%' : '88%',
    marginTop: isWeb ? H(12) : 0,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.25)',
  },
  scroll: { flexGrow: 0, width: '100%' },
  content: { padding: 24 },
  // The picture is small; what takes the press is as large as a finger.
  close: {
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    marginTop: -15,
    marginRight: -15,
    marginBottom: 4,
  },
  closePicture: { width: 14, height: 14 },
});
