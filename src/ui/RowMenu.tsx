import { StyleSheet, View } from 'react-native';
import { AnalyticsTouchable } from './AnalyticsTouchable';
import { AppText } from './AppText';
import { Hoverable } from './Hoverable';
import { Icon, type GlyphName } from './Icon';
import { InfoTipMenu } from './InfoTipMenu';
import { useMenuChoice } from './menuChoice';
import { fontSizes, innerRing, palette } from './styles/palette';

export interface RowAction {
  label: string;
  glyph: GlyphName;
  nativeID?: string;
  onPress: () => void;
  /** Keeps the menu open, for example when the customer is told why this isn't possible. */
  keepsOpen?: boolean;
}

interface Props {
  /** Tells screen readers which row the menu is about. */
  accessibilityLabel: string;
  actions: readonly RowAction[];
}

/** The three dots at the end of a row, which open its menu. */
export const RowMenu = ({ accessibilityLabel, actions }: Props) => (
  <InfoTipMenu
    isHeader
    accessibilityLabel={accessibilityLabel}
    anchorStyle={styles.anchor}
    styleMenuOptions={styles.box}
    OptionsField={
      <View role="menu">
        {actions.map((action) => (
          <ActionRow key={action.label} {...action} />
        ))}
      </View>
    }
  >
    <View style={styles.trigger}>
      <Icon name="v_dots" size={20} color={palette.text} />
    </View>
  </InfoTipMenu>
);

function ActionRow({ label, glyph, nativeID, onPress, keepsOpen }: RowAction) {
  const choose = useMenuChoice();
  return (
    <Hoverable>
      {(isHovered) => (
        <AnalyticsTouchable
          accessibilityRole="menuitem"
          nativeID={nativeID}
          style={[styles.row, isHovered && styles.hovered]}
          onPress={keepsOpen ? onPress : () => choose(onPress)}
        >
          <Icon name={glyph} size={20} color={palette.orange} />
          <AppText style={styles.label}>{label}</AppText>
        </AnalyticsTouchable>
      )}
    </Hoverable>
  );
}

const styles = StyleSheet.create({
  trigger: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  // On the white page, a white arrow wouldn't show which row the menu belongs to.
  anchor: { backgroundColor: palette.orange },
  box: {
    maxWidth: 320,
    paddingVertical: 8,
    backgroundColor: palette.white,
    boxShadow: '0 4px 16px rgba(24, 35, 64, 0.24)',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: 16,
    ...innerRing,
  },
  hovered: { backgroundColor: '#f5f5f5' },
  label: { flexShrink: 1, fontSize: fontSizes.body },
});
