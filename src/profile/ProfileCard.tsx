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

/** One part of a profile: a card that opens at a press on its title. */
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
      {/* It takes the keyboard from its buttons when they make room for others. */}
      <View tabIndex={-1} style={[styles.content, responsive(formStyles, 'card', measure)]}>
        {children}
      </View>
    </FittedPanel>
  );
}

export interface Editing {
  isEditing: boolean;
  /** Without it the card can only be read. */
  onEdit?: () => void;
  onCancel: () => unknown;
  onSave: () => unknown;
}

/** The ids of a card's buttons. Presses are counted under them, so some cards keep those of another. */
export const buttonIds = (card: string) => ({
  edit: `my_profile_${card}_edit`,
  cancel: `my_profile_${card}_cancel`,
  save: `my_profile_${card}_save`,
});

interface ButtonsProps extends Editing {
  ids: ReturnType<typeof buttonIds>;
  /** They stand side by side from a tablet's width on, in place of a desktop's. */
  isRowOnTablets?: boolean;
  /** "Cancel" stands above "Save" on the smallest phones. */
  isCancelFirst?: boolean;
}

/**
 * Within this time a press still belongs to the one before it, in milliseconds. In the browser a double press
 * never reaches a second button.
 */
const DOUBLE_PRESS = Platform.OS === 'web' ? 0 : 300;

/** The foot of a card: "Edit", or the two ways out of editing. */
export function CardButtons(props: ButtonsProps) {
  const { isEditing, ids, onEdit, onCancel, onSave, isRowOnTablets, isCancelFirst } = props;
  const measure = useMeasure();
  const isStacked = isRowOnTablets ? isNarrow(measure) : isBelowLaptop(measure);
  const place = isStacked && !isNarrow(measure) && styles.tabletButtons;
  const pressedAt = useRef(0);
  // The buttons of reading and editing take each other's place under the pointer.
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
