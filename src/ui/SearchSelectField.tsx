import { useRef, useState } from 'react';
import { Image, Keyboard, Platform, StyleSheet, View } from 'react-native';
import type { Menu } from 'react-native-popup-menu';
import arrowDown from '#/assets/images/arrowDown.png';
import arrowUp from '#/assets/images/arrowUp.png';
import { Choice, choiceStyles, NoChoices } from './Choice';
import { DropdownMenu } from './DropdownMenu';
import { InputField, type InputFieldProps } from './InputField';
import type { SelectFieldProps } from './SelectField';

type ListProps =
  'choices' | 'renderChoice' | 'onSelect' | 'onOpen' | 'isLoading' | 'emptyText' | 'listHeight';

interface Props<Entry>
  extends
    Omit<InputFieldProps, 'value' | 'onChangeText' | 'onFocus' | 'onBlur' | 'onKeyPress'>,
    Pick<SelectFieldProps<Entry>, ListProps> {
  /** What was chosen or typed. */
  value: string;
  /** Called with what is typed; the screen offers the choices that fit. */
  onChangeText: (text: string) => void;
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
  onSelect,
  onOpen,
  isLoading = false,
  emptyText = 'Nothing was found.',
  listHeight = 220,
  value,
  onChangeText,
  style,
  ...input
}: Props<Entry>) {
  const list = useRef<Menu>(null);
  const [isOpen, setOpen] = useState(false);
  /** Nothing has been typed since the list was opened. */
  const [isFresh, setFresh] = useState(false);
  /** The text was typed, and typing goes on with it; one that was chosen is replaced. */
  const isTyped = useRef(false);
  /** A press opens the list by itself, and a list that closes gives the focus back. */
  const opensByFocus = useRef(true);

  const open = () => {
    const isMoving = Platform.OS === 'ios' && !Keyboard.isVisible();
    setTimeout(() => void list.current?.open(), isMoving ? KEYBOARD_TIME : 0);
  };
  const openAfresh = () => {
    setFresh(true);
    open();
  };
  const onPressStart = () => {
    opensByFocus.current = false;
  };
  const pressEvents: object =
    Platform.OS === 'web'
      ? { onPointerDown: onPressStart, onClick: openAfresh }
      : { onTouchStart: onPressStart, onTouchEnd: openAfresh };

  return (
    <View style={style} {...pressEvents}>
      <InputField
        autoComplete="off"
        {...input}
        value={isFresh ? '' : value}
        onChangeText={(text) => {
          const isAdded = !isFresh && !isTyped.current && text.startsWith(value);
          isTyped.current = true;
          setFresh(false);
          onChangeText(isAdded ? text.slice(value.length) : text);
          if (!isOpen) open();
        }}
        onFocus={() => {
          if (opensByFocus.current) openAfresh();
        }}
        onBlur={() => {
          if (!list.current?.isOpen()) opensByFocus.current = true;
        }}
        onKeyPress={({ nativeEvent }) => {
          if (nativeEvent.key === 'ArrowDown' && !isOpen) openAfresh();
        }}
        inputStyle={[styles.input, input.inputStyle]}
      />
      <Image source={isOpen ? arrowUp : arrowDown} style={styles.arrow} />
      <DropdownMenu
        ref={list}
        preferredPlacement="bottom"
        menuOptionHeader={() => null}
        menuOptionDataArray={choices}
        menuOptionComponent={(choice) => {
          const content = renderChoice(choice);
          return <Choice content={content} isChosen={content === value} />;
        }}
        emptyList={<NoChoices isLoading={isLoading} text={emptyText} />}
        optionStyle={choiceStyles.option}
        scrollStyle={{ maxHeight: listHeight }}
        onSelectionOption={(choice) => {
          isTyped.current = false;
          setFresh(false);
          onSelect(choice);
        }}
        onMenuOpen={() => {
          opensByFocus.current = false;
          setOpen(true);
          onOpen?.();
        }}
        onMenuClose={() => {
          setOpen(false);
          setFresh(false);
        }}
        style={styles.list}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The text ends before the arrow.
  input: { paddingRight: 32 },
  arrow: { position: 'absolute', right: 4, top: 46, width: 12, height: 7 },
  /** The list hangs at the input, whose error stands below it. */
  list: { position: 'absolute', top: 0, left: 0, right: 0, height: 70, pointerEvents: 'none' },
});
