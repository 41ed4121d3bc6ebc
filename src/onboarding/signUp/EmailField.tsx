/*
 * Joins an email input to a dropdown of completions that opens and closes with the typing. Each
 * change goes to the parent first, and the same text then decides whether the list opens. A chosen
 * completion is reported through the same callback as typed text. The text itself lives with the
 * parent; kept here is just whether the list is open, which the menu reports.
 */
import { useId, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { Menu } from 'react-native-popup-menu';
import { messages } from '#/core/tables/messages';
import { choiceList } from '#/ui/choiceList';
import { DropdownMenu } from '#/ui/DropdownMenu';
import { InputField, type InputFieldProps } from '#/ui/InputField';
import { emailError, proposeEmails } from './emailRules';

interface Props extends Pick<InputFieldProps, 'error' | 'myRef'> {
  value: string;
  onChangeText: (email: string) => void;
}

/** Asks for an email address, and suggests completions until it is valid. */
export function EmailField({ onChangeText, ...input }: Props) {
  const list = useRef<Menu>(null);
  const listId = useId();
  const [isOpen, setOpen] = useState(false);
  const proposals = proposeEmails(input.value);

  // Judges the text just typed, because `input.value` still holds the text of the last render.
  // Empty text closes the list although `emailError` returns an error for it: `nina@` opens the
  // list, and deleting everything closes it again.
  const onType = (text: string) => {
    onChangeText(text);
    if (text && emailError(text)) void list.current?.open();
    else void list.current?.close();
  };
  return (
    <View>
      <InputField
        {...input}
        list={{ id: listId, isOpen }}
        onChangeText={onType}
        placeholder={messages.EMAIL_ADDRESS}
        maxLength={50}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        returnKeyType="done"
        onSubmitEditing={() => void list.current?.close()}
      />
      <DropdownMenu
        ref={list}
        listId={listId}
        {...choiceList(
          {
            choices: proposals,
            renderChoice: (email) => email,
            // Four proposals fit whole. Of a longer list, the fourth is cut off.
            listHeight: proposals.length > 4 ? 160 : 180,
          },
          { label: messages.EMAIL_ADDRESS, value: input.value },
        )}
        onMenuOpen={() => setOpen(true)}
        onMenuClose={() => setOpen(false)}
        menuOptionHeader={() => null}
        onSelectionOption={(email) => {
          Keyboard.dismiss();
          onChangeText(email);
        }}
        style={styles.list}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  /** Anchors the list to the input rather than to the error below it. */
  list: { position: 'absolute', top: 0, left: 0, right: 0, height: 70, pointerEvents: 'none' },
});
