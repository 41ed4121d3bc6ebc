import { useEffect, useId, useImperativeHandle, useRef, useState, type Ref } from 'react';
import {
  Animated,
  Easing,
  Platform,
  StyleSheet,
  TextInput,
  View,
  type ColorValue,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { plainSigns } from '#/core/plainSigns';
import { useEndBlanks } from './endBlanks';
import { FocusRing } from './FocusRing';
import { type InputList, describeInput, goOnAtEnd, takeTypedTextOnly } from './inputElement';
import { motionTime } from './motion';
import { LARGEST_SCALE, palette } from './styles/palette';

export interface FloatingLabelProps extends Omit<TextInputProps, 'children' | 'style'> {
  /** The label's text. */
  children?: string;
  password?: boolean;
  myRef?: Ref<TextInput>;
  style?: StyleProp<ViewStyle>;
  customStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /** The label's colour while it is up. */
  animatedTextColor?: ColorValue;
  /** Lets the text be selected in the browser, so that typing replaces it. */
  canSelect?: boolean;
  /** Lets text be pasted. */
  canPaste?: boolean;
  /** The screen gets the blanks at the end, too: they end something there. */
  hasBlankEnds?: boolean;
  /** The screen takes no blanks. */
  isOneWord?: boolean;
  /** The message that stands below the field, and the id of its element. */
  error?: string;
  errorId?: string;
  /** The list that helps with typing. */
  list?: InputList;
}

/** A text input under a label that moves up when the field is focused or filled. */
export function FloatingLabel({
  children: label,
  value,
  placeholder,
  password = false,
  secureTextEntry: isHidden,
  myRef,
  style,
  customStyle,
  inputStyle,
  labelStyle,
  animatedTextColor = palette.text,
  canSelect = false,
  canPaste = false,
  hasBlankEnds = false,
  isOneWord,
  error,
  errorId = '',
  list,
  accessibilityLabel = label,
  onChangeText,
  onFocus,
  onBlur,
  ...props
}: FloatingLabelProps) {
  const input = useRef<TextInput>(null);
  const labelId = useId();
  const [typed, setTyped] = useState('');
  const [isFocused, setFocused] = useState(false);
  const [isUp, setUp] = useState(Boolean(value || placeholder));
  const [position] = useState(() => new Animated.Value(isUp ? 1 : 0));
  const wasUp = useRef(isUp);

  const secureTextEntry = isHidden ?? password;
  // One that the customer lets show is still a password, and stays what was typed.
  const isPassword = (password || isHidden !== undefined) && !hasNumberKeys(props);
  const isEmail = props.keyboardType === 'email-address' && !secureTextEntry;
  // Letters that the screen writes in capitals stay small until the field is left: changed while a phone's keyboard
  // writes their word, they would double.
  const small = typed.replace(/\s/g, '');
  // So do those behind a hyphen that a ZIP code goes without: "L-1234".
  const plain = props.autoComplete === 'postal-code' ? small.replace(/-/g, '') : small;
  const isSmall =
    isFocused && props.autoCapitalize === 'characters' && plain.toUpperCase() === value;
  const end = useEndBlanks(isSmall ? small : (value ?? typed), isOneWord);
  const text = end.shown;
  // It stays up when the screen empties the field; leaving the empty field lets it down.
  if (text && !isUp) setUp(true);

  useImperativeHandle<TextInput | null, TextInput | null>(myRef, () => input.current);
  useEffect(
    () => takeTypedTextOnly(input.current, { canSelect, canPaste, onAutofill: () => setUp(true) }),
    [canSelect, canPaste],
  );
  useEffect(() => goOnAtEnd(input.current), [secureTextEntry]);
  useEffect(() => {
    if (wasUp.current === isUp) return;
    wasUp.current = isUp;
    const easing = Easing.inOut(Easing.ease);
    const toValue = isUp ? 1 : 0;
    const move = Animated.timing(position, {
      toValue,
      duration: motionTime(200),
      easing,
      useNativeDriver: false,
    });
    move.start();
    return () => move.stop();
  }, [isUp, position]);

  const read = (entry: string) => {
    if (isPassword) return entry;
    const plain = plainSigns(entry);
    // A sign that drops out of a full field may have cost a number its last digit: the screen refuses both.
    if (entry.length === props.maxLength && plain.length < entry.length) return entry;
    if (hasBlankEnds) return plain;
    if (isEmail) return plain.trim();
    // Nothing follows a number. Blanks before it stay: in a full field they may have cost it its last digits.
    if (hasNumberKeys(props)) return plain.trimEnd();
    return end.take(plain);
  };

  const between = (down: number, up: number) =>
    position.interpolate({ inputRange: [0, 1], outputRange: [down, up] });

  return (
    <View style={style}>
      {isFocused && <FocusRing />}
      <TextInput
        // What the browser knows is the customer's own: not for recipients and friends.
        autoComplete="off"
        autoCorrect={false}
        importantForAutofill="no"
        contextMenuHidden={!canPaste}
        maxFontSizeMultiplier={LARGEST_SCALE}
        returnKeyType={hasBareKeys(props) ? 'done' : undefined}
        {...props}
        {...describeInput({
          label: accessibilityLabel === label ? undefined : label,
          error,
          labelId,
          errorId,
          isEmail,
          list,
        })}
        accessibilityLabel={accessibilityLabel}
        ref={input}
        value={text}
        placeholder={placeholder}
        secureTextEntry={secureTextEntry}
        onChangeText={(entry) => {
          const newText = read(entry);
          setTyped(newText);
          onChangeText?.(newText);
        }}
        onFocus={(event) => {
          setFocused(true);
          // What was filled in, or left, in capitals stays so.
          if (value !== undefined) setTyped(value);
          setUp(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          setUp(Boolean(text));
          end.drop();
          onBlur?.(event);
        }}
        style={[
          styles.input,
          props.multiline && [styles.lines, { minHeight: heightOf(props.numberOfLines) }],
          isFocused && styles.focused,
          customStyle,
          inputStyle,
          webClass,
        ]}
      />
      <Animated.Text
        nativeID={labelId}
        numberOfLines={1}
        maxFontSizeMultiplier={LARGEST_SCALE}
        style={[
          styles.label,
          { color: isUp ? animatedTextColor : '#AAA' },
          { fontSize: between(16, 12), top: between(2, -17) },
          labelStyle,
        ]}
      >
        {label}
      </Animated.Text>
    </View>
  );
}

const hasNumberKeys = ({ keyboardType = 'default' }: TextInputProps) =>
  /pad$|^numeric$/.test(keyboardType);

/** An iPhone's keyboard for numbers has a return key only where one is named. */
const hasBareKeys = (props: TextInputProps) => Platform.OS === 'ios' && hasNumberKeys(props);

const LINE = 22;
const PLACE_OF_LABEL = 20;
const heightOf = (lines = 1) => Math.max(50, PLACE_OF_LABEL + lines * LINE + 8);

/** The browser's element carries a class, by which style sheets find it. */
const webClass: object = { $$css: true, input: 'input' };

const styles = StyleSheet.create({
  input: {
    height: 50,
    marginTop: 20,
    paddingTop: 6,
    paddingHorizontal: 0,
    borderWidth: 0,
    borderBottomWidth: 1,
    borderColor: palette.fieldBorder,
    borderRadius: 0,
    backgroundColor: 'transparent',
    color: palette.text,
    fontFamily: 'Mulish',
    fontSize: 16,
    // Some browsers colour a ring of their own style themselves, forced colours a transparent one.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  focused: { borderColor: palette.darkBlue },
  /** The first of several lines stands where a single one does, below the label. */
  lines: { height: 'auto', paddingTop: PLACE_OF_LABEL, lineHeight: LINE, textAlignVertical: 'top' },
  label: {
    position: 'absolute',
    marginTop: 21,
    paddingTop: 14,
    maxWidth: '100%',
    fontFamily: 'Mulish',
    pointerEvents: 'none',
  },
});
