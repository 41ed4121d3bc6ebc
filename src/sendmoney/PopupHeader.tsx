import { StyleSheet, View } from 'react-native';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';
import { Icon } from '#/ui/Icon';
import { fontSizes, palette } from '#/ui/styles/palette';

interface Props {
  title: string;
  onClose: () => void;
}

/** The title of a popup with the close control at its right. */
export function PopupHeader({ title, onClose }: Props) {
  return (
    <View style={styles.header}>
      <AppText accessibilityRole="header" style={styles.title}>
        {title}
      </AppText>
      <AnalyticsTouchable accessibilityLabel="Close" style={styles.close} onPress={onClose}>
        <Icon name="cancel" size={16} color={palette.text} />
      </AnalyticsTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: -10,
    marginBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: palette.disabledText,
  },
  title: { flex: 1, fontSize: fontSizes.subtitle, fontWeight: 'bold' },
  // As large as a finger; the glyph lines up with the text below.
  close: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    marginRight: -14,
  },
});
