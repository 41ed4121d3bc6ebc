import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMeasure } from '#/core/screen/useMeasure';
import { messages } from '#/core/tables/messages';
import { FittedPanel } from '#/ui/FittedPanel';
import type { GlyphName } from '#/ui/Icon';
import { StepButtons } from '#/ui/StepButtons';
import { contentStyles } from '#/ui/styles/contentStyles';
import { formStyles } from '#/ui/styles/formStyles';
import { palette } from '#/ui/styles/palette';
import { responsive } from '#/ui/styles/responsive';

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
      <View style={responsive(formStyles, 'card', measure)}>{children}</View>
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
}

/** The foot of a card: "Edit", or the two ways out of editing. */
export function CardButtons({ isEditing, ids, onEdit, onCancel, onSave }: ButtonsProps) {
  if (isEditing) {
    return (
      <StepButtons
        back={{ label: messages.CANCEL_BTN, nativeID: ids.cancel, onPress: onCancel }}
        next={{ label: messages.SAVE, nativeID: ids.save, onPress: onSave }}
      />
    );
  }
  if (!onEdit) return null;
  return <StepButtons next={{ label: messages.EDIT, nativeID: ids.edit, onPress: onEdit }} />;
}

const styles = StyleSheet.create({
  container: { ...contentStyles.card, overflow: 'hidden' },
  titleContainer: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  button: { padding: 10, borderRadius: 4 },
  buttonImage: { width: 15, height: 9 },
  body: { borderTopWidth: 1, borderTopColor: palette.disabledText },
});
