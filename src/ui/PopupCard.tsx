import { useState, type ReactNode } from 'react';
import {
  Platform,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import type { Measure } from '#/core/measure';
import { useInsets } from '#/core/screen/useInsets';
import { useMeasure } from '#/core/screen/useMeasure';
import { AnalyticsTouchable } from './AnalyticsTouchable';
import { AppText } from './AppText';
import { Icon } from './Icon';
import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';
import { Modal, type ModalProps } from './Modal';
import { StatusBarGround } from './StatusBarGround';
import { fontSizes, palette } from './styles/palette';
import { responsive } from './styles/responsive';
import { firstPageStyles } from './styles/firstPageStyles';

interface Props extends Pick<
  ModalProps,
  'accessibilityLabel' | 'onRequestClose' | 'onBackdropPress' | 'backdropColor' | 'backdropOpacity'
> {
  measure?: Measure;
  /** Shown beside the close button; also names the dialog. */
  title?: string;
  /** Adds a close button at the top right. Also called on Escape and Android's back button. */
  onClose?: () => void;
  closeId?: string;
  /** Stays visible below text that scrolls, for example the buttons. */
  footer?: ReactNode;
  isFullScreen?: boolean;
  /** Sets the card's width, which otherwise depends on the window. */
  cardStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** In points. In lower windows, the title and the footer scroll with the content. */
const LOW_WINDOW = 420;

/** The card of every dialog. Content that doesn't fit scrolls. */
export function PopupCard({
  measure,
  title,
  onClose,
  closeId,
  footer,
  isFullScreen,
  cardStyle,
  contentStyle,
  children,
  ...modal
}: Props) {
  const ownMeasure = useMeasure();
  const isLow = useWindowDimensions().height < LOW_WINDOW;
  const { top, bottom } = useInsets();
  const head = (title !== undefined || onClose) && (
    <PopupHead title={title} onClose={onClose} closeId={closeId} />
  );
  const foot = footer && <View style={styles.foot}>{footer}</View>;
  return (
    <Modal
      isVisible
      accessibilityLabel={title}
      onRequestClose={onClose}
      {...modal}
      style={
        isFullScreen
          ? styles.fullArea
          : [
              styles.area,
              { marginTop: EDGE + top, marginBottom: EDGE + bottom },
              cardStyle
                ? styles.wideArea
                : responsive(firstPageStyles, 'popUpModalLanding', measure ?? ownMeasure),
            ]
      }
    >
      {isFullScreen ? <StatusBarGround /> : <View style={styles.above} />}
      <View
        style={[
          styles.card,
          cardStyle,
          isFullScreen && [styles.fullCard, { paddingBottom: bottom }],
        ]}
      >
        {!isLow && head}
        <Scroll foot={!isLow && foot}>
          {isLow && head}
          <View
            style={[
              styles.content,
              title === undefined && (onClose ? styles.belowClose : styles.top),
              Boolean(footer) && styles.aboveFoot,
              contentStyle,
            ]}
          >
            {children}
          </View>
          {isLow && foot}
        </Scroll>
      </View>
      {!isFullScreen && <View style={styles.below} />}
    </Modal>
  );
}

type HeadProps = Pick<Props, 'title' | 'onClose' | 'closeId'>;

export const PopupHead = ({ title, onClose, closeId }: HeadProps) => (
  <View style={[styles.head, title !== undefined && styles.titledHead]}>
    {title !== undefined && (
      <AppText role="heading" aria-level={2} style={styles.title}>
        {title}
      </AppText>
    )}
    {onClose && (
      <AnalyticsTouchable
        nativeID={closeId}
        accessibilityLabel="Close"
        style={styles.close}
        onPress={onClose}
      >
        <Icon name="cancel" size={18} color={palette.text} />
      </AnalyticsTouchable>
    )}
  </View>
);

/**
 * Text that scrolls can be focused, so that the keyboard can scroll it even without controls. A
 * rule shows that it continues behind the footer.
 */
function Scroll({ foot, children }: { foot: ReactNode; children: ReactNode }) {
  const [room, setRoom] = useState(0);
  const [height, setHeight] = useState(0);
  const isCut = height > room + 1;
  return (
    <>
      <KeyboardAwareScrollView
        style={styles.scroll}
        tabIndex={isCut ? 0 : undefined}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
        onContentSizeChange={(_width, contentHeight) => setHeight(contentHeight)}
      >
        {children}
      </KeyboardAwareScrollView>
      {foot && <View style={isCut && styles.rule}>{foot}</View>}
    </>
  );
}

const isWeb = Platform.OS === 'web';
const SIDE = 24;
/** The space above and below the card. */
const EDGE = 16;

const styles = StyleSheet.create({
  // Places the card slightly above the middle.
  area: { justifyContent: 'flex-start', alignItems: 'center' },
  wideArea: { marginHorizontal: '3%' },
  above: { flexGrow: 1 },
  below: { flexGrow: 2 },
  card: {
    flexShrink: 1,
    width: isWeb ? '100%' : '94%',
    maxWidth: 560,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: palette.white,
    boxShadow: '0 4px 24px rgba(0, 0, 0, 0.25)',
  },
  fullArea: { margin: 0 },
  fullCard: {
    flex: 1,
    width: '100%',
    maxWidth: '100%',
    paddingTop: 20,
    borderRadius: 0,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingTop: 8,
    paddingLeft: SIDE,
    paddingRight: 10,
  },
  titledHead: {
    minHeight: 60,
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: palette.disabledText,
  },
  title: {
    flex: 1,
    color: palette.darkBlue,
    fontSize: fontSizes.subtitle,
    fontWeight: 'bold',
  },
  // The icon is small, but the pressable area is as large as a finger.
  close: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  scroll: { flexGrow: 0, width: '100%' },
  content: { paddingHorizontal: SIDE, paddingTop: 20, paddingBottom: SIDE },
  top: { paddingTop: SIDE },
  aboveFoot: { paddingBottom: 12 },
  belowClose: { paddingTop: 0 },
  rule: { borderTopWidth: 1, borderTopColor: palette.disabledText },
  foot: { paddingHorizontal: SIDE, paddingTop: 12, paddingBottom: SIDE },
});
