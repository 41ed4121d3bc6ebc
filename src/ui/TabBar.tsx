/*
 * Draws a row of equally wide tabs and reports presses on them. The parent holds the selected
 * index and must pass the new one back before the look changes. `isOnGround` chooses between two
 * style sheets, which are layered over the shared `styles`, with the styles of the selected tab on
 * top.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsTouchable } from './AnalyticsTouchable';
import { AppText } from './AppText';
import { ChosenMark } from './ChosenMark';
import { tabKeys } from './focus';
import { fontSizes, palette } from './styles/palette';

/**
 * The label is the React key too, so no two tabs of a bar may share one.
 */
export interface TabLabel {
  label: string;
  nativeID?: string;
}

interface Props {
  tabs: readonly TabLabel[];
  /** The index of the selected tab. */
  selected: number;
  /** Not called for the tab that is already selected. */
  onSelect: (index: number) => void;
  /** For tabs that lead to separate pages: a filled background instead of an underline. */
  isOnGround?: boolean;
}

/** Tabs without their content; `TabPages` has both. */
export function TabBar({ tabs, selected, onSelect, isOnGround = false }: Props) {
  // Both sheets have the same keys, some with empty styles, so the code below needn't know which
  // was chosen. A key added to one belongs in the other as well.
  const look = isOnGround ? groundStyles : lineStyles;
  return (
    <View {...tabKeys} role="tablist" style={[styles.tabs, look.tabs]}>
      {tabs.map(({ label, nativeID }, index) => {
        // An index outside `tabs` selects nothing, and then a press on any tab is reported.
        const isSelected = index === selected;
        return (
          <AnalyticsTouchable
            key={label}
            nativeID={nativeID}
            accessibilityRole="tab"
            aria-selected={isSelected}
            style={[styles.tab, look.tab, isSelected && look.selected]}
            onPress={() => {
              if (!isSelected) onSelect(index);
            }}
          >
            <AppText style={[styles.label, look.label, isSelected && look.selectedLabel]}>
              {label}
            </AppText>
            {isSelected && <ChosenMark borderRadius={isOnGround ? ROUND : 0} />}
          </AnalyticsTouchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: fontSizes.body, textAlign: 'center' },
});

/**
 * Every tab has the border and the bold label; selection changes only their colours, so nothing
 * moves.
 */
const lineStyles = StyleSheet.create({
  tabs: {},
  tab: {
    paddingVertical: 12,
    paddingHorizontal: 4,
    borderBottomWidth: 2,
    borderBottomColor: palette.fieldBorder,
  },
  selected: { borderBottomColor: palette.orange },
  label: { fontWeight: 'bold' },
  selectedLabel: { color: palette.orange },
});

/**
 * Shared by the tab and its `ChosenMark` so that their corners match. It must stand above
 * `groundStyles`, which reads it while the module loads.
 */
const ROUND = 6;

/**
 * Here the label turns bold only when selected. The neighbours keep their places, as `flex: 1`
 * divides the width regardless of the text.
 */
const groundStyles = StyleSheet.create({
  tabs: { padding: 4, borderRadius: 8, backgroundColor: '#eef0f4' },
  tab: { minHeight: 44, borderRadius: ROUND },
  selected: { backgroundColor: palette.white, boxShadow: '0 1px 4px rgba(24, 35, 64, 0.2)' },
  label: {},
  selectedLabel: { fontWeight: 'bold', color: palette.darkBlue },
});
