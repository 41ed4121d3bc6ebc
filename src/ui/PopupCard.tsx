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
import { AppText } from './AppText';
import { Modal, type ModalProps } from './Modal';
import { H } from './styles/lengths';
import { MessagePopupStyles } from './styles/MessagePopupStyles';
import { fontSizes, palette } from './styles/palette';
import { responsive } from './styles/responsive';
import { sharedPageStyles } from './styles/sharedPageStyles';

interface Props extends Pick<
  ModalProps,
  'accessibilityLabel' | 'onRequestClose' | 'onBackdropPress'
> {
  measure?: Measure;
  /** Stands above a rule, beside the close control, and names the dialog. */
  title?: string;
  /** Shows the close control at the top right. */
  onClose?: () => void;
  /** The inset of the card from the sides of the window. */
  style?: StyleProp<ViewStyle>;
  cardStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const isWeb = Platform.OS === 'web';

/** The white card of a message popup, above a darkened page; a long message scrolls in it. */
export function PopupCard({
  measure,
  title,
  onClose,
  style = responsive(sharedPageStyles, 'popUpModalLanding', measure),
  cardStyle,
  children,
  ...modal
}: Props) {
  return (
    <Modal
      isVisible
      accessibilityLabel={title}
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
          <View style={[styles.head, title !== undefined && styles.titledHead]}>
            {title !== undefined && (
              <AppText accessibilityRole="header" style={styles.title}>
                {title}
              </AppText>
            )}
            {onClose && (
              <AnalyticsTouchable accessibilityLabel="Close" style={styles.close} onPress={onClose}>
                <Image source={closePicture} style={styles.closePicture} />
              </AnalyticsTouchable>
            )}
          </View>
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
  head: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  titledHead: {
    marginBottom: 16,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: palette.disabledText,
  },
  title: { flex: 1, fontSize: fontSizes.subtitle, fontWeight: 'bold' },
  // The picture is small; what takes the press is as large as a finger.
  close: {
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
