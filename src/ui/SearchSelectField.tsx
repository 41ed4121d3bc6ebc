import { useId, useRef, useState } from 'react';
import {
  Image,
  Keyboard,
  Platform,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type NativeTouchEvent,
  type ViewProps,
} from 'react-native';
import type { Menu } from 'react-native-popup-menu';
import arrowDown from '#/assets/images/arrowDown.png';
import arrowUp from '#/assets/images/arrowUp.png';
import { choiceList, type ChoiceListProps } from './choiceList';
import { DropdownMenu } from './DropdownMenu';
import { textOf } from './elementText';
import { InputField, type InputFieldProps } from './InputField';

interface Props<Entry>
  extends
    Omit<InputFieldProps, 'value' | 'onChangeText' | 'onFocus' | 'onBlur' | 'onKeyPress'>,
    ChoiceListProps<Entry> {
  /** The chosen or typed text. */
  value: string;
  /** The text that can be typed; anything else is ignored. */
  characters?: RegExp;
  /** Called with the typed text. The screen must filter `choices`, unless it passes `nameOf`. */
  onChangeText: (text: string) => void;
  /** Shown before the chosen text. */
  flag?: ImageSourcePropType;
  onSelect: (choice: Entry) => void;
  /** `isFresh`: the field is shown empty, so the whole list is wanted. */
  onOpen?: (isFresh: boolean) => void;
}

/** Milliseconds. iOS first moves the field above its keyboard. */
const KEYBOARD_TIME = 700;

/**
 * A text field with a list of choices below it. Each press opens the list, and typing then replaces
 * the old text.
 */
export function SearchSelectField<Entry>({
  choices,
  renderChoice,
  isLoading,
  emptyText = 'No results found',
  listHeight,
  onSelect,
  onOpen,
  value,
  characters,
  onChangeText,
  nameOf,
  flag,
  style,
  ...input
}: Props<Entry>) {
  const list = useRef<Menu>(null);
  const listId = useId();
  const [isOpen, setOpen] = useState(false);
  /** Nothing has been typed since the list opened. */
  const [isFresh, setFresh] = useState(false);
  /** The text was typed, so typing continues it. A chosen text is replaced. */
  const isTyped = useRef(false);
  /**
   * Whether the focus opens the list. Not during a press, which does so itself, nor when a closing
   * list returns the focus.
   */
  const opensByFocus = useRef(true);
  /** Where the touch started. */
  const touch = useRef<NativeTouchEvent>(undefined);
  /** The timer that opens the list. Left running, it would reopen the list after a choice. */
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined);

  const typed = value.trim().toLowerCase();
  const names = nameOf && !isFresh ? choices.map((choice) => nameOf(choice).toLowerCase()) : [];
  const offered = names.includes(typed)
    ? choices
    : choices.filter((_choice, index) => names[index]?.startsWith(typed) ?? true);
  const isFlagged = Boolean(flag) && !isFresh;

  const open = ({ afresh = true } = {}) => {
    if (input.editable === false) return;
    if (afresh) setFresh(true);
    const isMoving = Platform.OS === 'ios' && !Keyboard.isVisible();
    clearTimeout(opening.current);
    opening.current = setTimeout(
      () => {
        opening.current = undefined;
        void list.current?.open();
      },
      isMoving ? KEYBOARD_TIME : 0,
    );
  };
  /** Cancels opening the list, and shows the field's text again. */
  const stayClosed = () => {
    clearTimeout(opening.current);
    opening.current = undefined;
    setOpen(false);
    setFresh(false);
  };
  const select = (choice: Entry) => {
    stayClosed();
    isTyped.current = false;
    onSelect(choice);
  };
  /** Selects a choice whose full name was typed; for the return key, also the only choice left. */
  const takeTyped = ({ isOnly = false } = {}) => {
    if (!isTyped.current || !typed) return;
    const nameOfChoice = (choice: Entry) =>
      (nameOf?.(choice) ?? textOf(renderChoice(choice))).toLowerCase();
    // The choices may still be those for an earlier text.
    const fitting = choices.filter((choice) => nameOfChoice(choice).startsWith(typed));
    const choice =
      fitting.find((each) => nameOfChoice(each) === typed) ??
      (isOnly && offered.length === 1 ? fitting[0] : undefined);
    if (choice === undefined) return;
    void list.current?.close();
    select(choice);
  };
  const onPressStart = () => {
    opensByFocus.current = false;
  };
  const onPress = () => {
    // While the list is open, a press only moves the caret.
    if (!list.current?.isOpen()) open();
  };
  const touchEvents: ViewProps = {
    onTouchStart: ({ nativeEvent }) => {
      touch.current = nativeEvent;
      onPressStart();
    },
    onTouchEnd: ({ nativeEvent }) => {
      // iOS also reports touches that scrolled the page.
      if (isTap(touch.current, nativeEvent)) onPress();
      else opensByFocus.current = true;
    },
  };
  const pressEvents: object =
    Platform.OS === 'web' ? { onPointerDown: onPressStart, onClick: onPress } : touchEvents;

  return (
    <View style={style} {...pressEvents}>
      <InputField
        // In the browser the field keeps the focus, as the return key may leave the list open.
        blurOnSubmit={Platform.OS !== 'web'}
        {...input}
        list={{ id: listId, isOpen }}
        value={isFresh ? '' : value}
        onChangeText={(text) => {
          const isAdded = !isFresh && !isTyped.current && text.startsWith(value);
          const newText = isAdded ? text.slice(value.length) : text;
          if (characters && !characters.test(newText)) return;
          isTyped.current = true;
          setFresh(false);
          onChangeText(newText);
          if (!isOpen) open({ afresh: false });
        }}
        onFocus={() => {
          if (opensByFocus.current) open();
        }}
        onBlur={() => {
          const hasOpened = list.current?.isOpen();
          if (hasOpened && isOpen) return;
          // The customer has moved on: a list that is still opening would pull them back.
          if (hasOpened) void list.current?.close();
          stayClosed();
          opensByFocus.current = true;
          takeTyped();
        }}
        onSubmitEditing={(event) => {
          takeTyped({ isOnly: true });
          input.onSubmitEditing?.(event);
        }}
        onKeyPress={({ nativeEvent }) => {
          if (nativeEvent.key === 'ArrowDown' && !isOpen) open();
        }}
        inputStyle={[styles.input, isFlagged && styles.besideFlag, input.inputStyle]}
      />
      {isFlagged && <Image source={flag} style={styles.flag} />}
      <Image source={isOpen ? arrowUp : arrowDown} style={styles.arrow} />
      <DropdownMenu
        ref={list}
        listId={listId}
        {...choiceList(
          { choices: offered, renderChoice, nameOf, isLoading, emptyText, listHeight },
          { label: input.placeholder ?? '', value },
        )}
        menuOptionHeader={() => null}
        onSelectionOption={select}
        onMenuOpen={() => {
          opensByFocus.current = false;
          setOpen(true);
          onOpen?.(isFresh);
        }}
        onMenuClose={() => {
          // This can fire late, when the list is already opening again.
          if (opening.current || list.current?.isOpen()) return;
          setOpen(false);
          setFresh(false);
        }}
        style={styles.list}
      />
    </View>
  );
}

/** The furthest that a finger moves during a tap, in points. */
const JITTER = 10;

const isTap = (start: NativeTouchEvent | undefined, end: NativeTouchEvent) =>
  start && Math.hypot(end.pageX - start.pageX, end.pageY - start.pageY) < JITTER;

const styles = StyleSheet.create({
  // Keeps the text clear of the arrow.
  input: { paddingRight: 32 },
  besideFlag: { paddingLeft: 32 },
  flag: { position: 'absolute', left: 0, top: 40, width: 24, height: 16, pointerEvents: 'none' },
  arrow: { position: 'absolute', right: 4, top: 44, width: 12, height: 7, pointerEvents: 'none' },
  /** Attaches the list to the input rather than to the error below it. */
  list: { position: 'absolute', top: 0, left: 0, right: 0, height: 70, pointerEvents: 'none' },
});
