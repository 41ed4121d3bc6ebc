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
  /** What was chosen or typed. */
  value: string;
  /** What can be typed; another character changes nothing. */
  characters?: RegExp;
  /** Called with what is typed; the screen offers the choices that fit, unless the field finds them. */
  onChangeText: (text: string) => void;
  /** Stands before the chosen text. */
  flag?: ImageSourcePropType;
  onSelect: (choice: Entry) => void;
  /** Told whether the field shows no text, and so the whole list is wanted. */
  onOpen?: (isFresh: boolean) => void;
}

/** An iPhone first moves the field above its keyboard. */
const KEYBOARD_TIME = 700;

/**
 * A field for typing with a list of choices below it. Every press opens the list, and what is typed then
 * takes the place of the old text.
 */
export function SearchSelectField<Entry>({
  choices,
  renderChoice,
  isLoading,
  emptyText = 'Nothing was found.',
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
  /** Nothing has been typed since the list was opened. */
  const [isFresh, setFresh] = useState(false);
  /** The text was typed, and typing goes on with it; one that was chosen is replaced. */
  const isTyped = useRef(false);
  /** A press opens the list by itself, and a list that closes gives the focus back. */
  const opensByFocus = useRef(true);
  /** Where the finger has come down. */
  const touch = useRef<NativeTouchEvent>(undefined);
  /** The list is about to open; one that opened a second time would do so on top of the choice. */
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined);

  const typed = value.trim().toLowerCase();
  const names = nameOf && !isFresh ? choices.map((choice) => nameOf(choice).toLowerCase()) : [];
  const offered = names.includes(typed)
    ? choices
    : choices.filter((_choice, place) => names[place]?.startsWith(typed) ?? true);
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
  /** A list that is about to open does not, and the field shows its text. */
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
  /** A choice whose name was typed to its end needs no press; the return key also takes the only one left. */
  const takeTyped = ({ isOnly = false } = {}) => {
    if (!isTyped.current || !typed) return;
    const nameOfChoice = (choice: Entry) =>
      (nameOf?.(choice) ?? textOf(renderChoice(choice))).toLowerCase();
    // The choices can still be those for an earlier text.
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
    // A press in the field of an open list moves the caret.
    if (!list.current?.isOpen()) open();
  };
  const touchEvents: ViewProps = {
    onTouchStart: ({ nativeEvent }) => {
      touch.current = nativeEvent;
      onPressStart();
    },
    onTouchEnd: ({ nativeEvent }) => {
      // An iPhone also tells of a finger that has scrolled the page.
      if (isTap(touch.current, nativeEvent)) onPress();
      else opensByFocus.current = true;
    },
  };
  const pressEvents: object =
    Platform.OS === 'web' ? { onPointerDown: onPressStart, onClick: onPress } : touchEvents;

  return (
    <View style={style} {...pressEvents}>
      <InputField
        // The keyboard stays with the list, which the return key may leave open.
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
          // Who has gone on by then would be taken into a list that still opens.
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
          // It may be told late, when the list opens once more.
          if (opening.current || list.current?.isOpen()) return;
          setOpen(false);
          setFresh(false);
        }}
        style={styles.list}
      />
    </View>
  );
}

/** How far a finger moves during a tap, in points. */
const JITTER = 10;

const isTap = (start: NativeTouchEvent | undefined, end: NativeTouchEvent) =>
  start && Math.hypot(end.pageX - start.pageX, end.pageY - start.pageY) < JITTER;

const styles = StyleSheet.create({
  // The text ends before the arrow.
  input: { paddingRight: 32 },
  besideFlag: { paddingLeft: 32 },
  flag: { position: 'absolute', left: 0, top: 40, width: 24, height: 16, pointerEvents: 'none' },
  arrow: { position: 'absolute', right: 4, top: 44, width: 12, height: 7, pointerEvents: 'none' },
  /** The list hangs at the input, whose error stands below it. */
  list: { position: 'absolute', top: 0, left: 0, right: 0, height: 70, pointerEvents: 'none' },
});
