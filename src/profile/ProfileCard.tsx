import { type ReactNode, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useMeasure } from '#/core/screen/useMeasure';
import { messages } from '#/core/tables/messages';
import { FittedPanel } from '#/ui/FittedPanel';
import type { GlyphName } from '#/ui/Icon';
import { StepButtons } from '#/ui/StepButtons';
import { contentStyles } from '#/ui/styles/contentStyles';
import { formStyles } from '#/ui/styles/formStyles';
import { palette } from '#/ui/styles/palette';
import { isBelowLaptop, isNarrow, responsive } from '#/ui/styles/responsive';

interface CardProps {
  title: string;
  icon: GlyphName;
  isOpen: boolean;
  onToggle: (isOpen: boolean) => void;
  children: ReactNode;
}

/** An expandable card with one section of a profile. */
export function ProfileCard({ title, icon, isOpen, onToggle, children }: CardProps) {
  const measure = useMeasure();
  return (
    <FittedPanel
      title={title}
      headerIcon={icon}
      minHeight={50}
      expanded={isOpen}
      onExpand={onToggle}
      styles={styles}
    >
      {/* Gets the focus when the focused button is replaced, see `useSteadyFocus`. */}
      <View tabIndex={-1} style={[styles.content, responsive(formStyles, 'card', measure)]}>
        {children}
      </View>
    </FittedPanel>
  );
}

export interface Editing {
  isEditing: boolean;
  /** Without it, the card is read-only. */
  onEdit?: () => void;
  onCancel: () => unknown;
  onSave: () => unknown;
}

/** The ids of a card's buttons, by which presses are counted. Some cards use another card's ids. */
export const buttonIds = (card: string) => ({
  edit: `my_profile_${card}_edit`,
  cancel: `my_profile_${card}_cancel`,
  save: `my_profile_${card}_save`,
});

interface ButtonsProps extends Editing {
  ids: ReturnType<typeof buttonIds>;
  /** Puts the buttons side by side from 768 points on, instead of 1024. */
  isRowOnTablets?: boolean;
  /** Puts "Cancel" above "Save" in windows narrower than 360 points. */
  isCancelFirst?: boolean;
}

/**
 * How long after a press another one is part of a double press, in milliseconds. Browsers need no
 * limit, as `retargetClicks` keeps a double press from reaching a second button.
 */
const DOUBLE_PRESS = Platform.OS === 'web' ? 0 : 300;

/** The buttons at the end of a card: "Edit", or "Cancel" and "Save" while editing. */
export function CardButtons(props: ButtonsProps) {
  const { isEditing, ids, onEdit, onCancel, onSave, isRowOnTablets, isCancelFirst } = props;
  const measure = useMeasure();
  const isStacked = isRowOnTablets ? isNarrow(measure) : isBelowLaptop(measure);
  const place = isStacked && !isNarrow(measure) && styles.tabletButtons;
  const pressedAt = useRef(0);
  // A double press would otherwise hit the button that replaces the first one.
  const once = (press: () => unknown) => () => {
    if (Math.abs(Date.now() - pressedAt.current) < DOUBLE_PRESS) return;
    pressedAt.current = Date.now();
    return press();
  };
  if (isEditing) {
    return (
      <View key="editing" style={place}>
        <StepButtons
          back={{ label: messages.CANCEL_BTN, nativeID: ids.cancel, onPress: once(onCancel) }}
          next={{ label: messages.SAVE, nativeID: ids.save, onPress: once(onSave) }}
          isStacked={isStacked}
          first={isCancelFirst && measure === 'LDPI' ? 'back' : undefined}
        />
      </View>
    );
  }
  if (!onEdit) return null;
  return (
    <View key="reading" style={place}>
      <StepButtons
        next={{ label: messages.EDIT, nativeID: ids.edit, onPress: once(onEdit) }}
        isStacked={isStacked}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { ...contentStyles.card, overflow: 'hidden' },
  titleContainer: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  button: { padding: 10, borderRadius: 4 },
  buttonImage: { width: 15, height: 9 },
  body: { borderTopWidth: 1, borderTopColor: palette.disabledText },
  content: { outlineStyle: 'solid', outlineWidth: 0 },
  tabletButtons: { alignSelf: 'center', width: '45%' },
});
