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
import { normalizeCharacters } from '#/core/normalizeCharacters';
import { useTrailingSpaces } from './useTrailingSpaces';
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
  /** The label's colour while it is raised. */
  animatedTextColor?: ColorValue;
  /** Allows selecting the text in the browser, so that typing replaces it. */
  canSelect?: boolean;
  canPaste?: boolean;
  /** Passes trailing spaces on to the screen, where they end an entry. */
  keepsTrailingSpaces?: boolean;
  /** The screen accepts no spaces. */
  rejectsSpaces?: boolean;
  /** The error below the field, and the id of its element. */
  error?: string;
  errorId?: string;
  /** The list of suggestions. */
  list?: InputList;
}

/** A text input with a label that moves up when the field is focused or filled. */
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
  keepsTrailingSpaces = false,
  rejectsSpaces,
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
  // Still a password while the customer has it shown, so it stays exactly as typed.
  const isPassword = (password || isHidden !== undefined) && !hasNumberKeys(props);
  const isEmail = props.keyboardType === 'email-address' && !secureTextEntry;
  // If the screen capitalises the text, its letters stay lower case until the field loses the
  // focus: changing them while a phone's keyboard is composing the word would duplicate them.
  const small = typed.replace(/\s/g, '');
  // The screen also removes the hyphen from a ZIP code such as "L-1234".
  const accepted = props.autoComplete === 'postal-code' ? small.replace(/-/g, '') : small;
  const isSmall =
    isFocused && props.autoCapitalize === 'characters' && accepted.toUpperCase() === value;
  const end = useTrailingSpaces(isSmall ? small : (value ?? typed), rejectsSpaces);
  const text = end.shown;
  // The label stays up if the screen clears the field, and goes down once the empty field is left.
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
    const plain = normalizeCharacters(entry);
    // If `normalizeCharacters` shortens a full field, `maxLength` may have cut off a number's last
    // digit. Pass on the original, which the screen refuses.
    if (entry.length === props.maxLength && plain.length < entry.length) return entry;
    if (keepsTrailingSpaces) return plain;
    if (isEmail) return plain.trim();
    // Numbers need no trailing spaces. Leading ones stay: in a full field they may have cost the
    // number its last digits.
    if (hasNumberKeys(props)) return plain.trimEnd();
    return end.take(plain);
  };

  const between = (down: number, up: number) =>
    position.interpolate({ inputRange: [0, 1], outputRange: [down, up] });

  return (
    <View style={style}>
      {isFocused && <FocusRing />}
      <TextInput
        // Autofill knows the customer's own data, which is wrong for recipients and friends.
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
          // Keeps the capitals of a text that was filled in or typed before.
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

/** On iOS, the number keyboard has a return key only if one is named. */
const hasBareKeys = (props: TextInputProps) => Platform.OS === 'ios' && hasNumberKeys(props);

const LINE = 22;
const PLACE_OF_LABEL = 20;
const heightOf = (lines = 1) => Math.max(50, PLACE_OF_LABEL + lines * LINE + 8);

/** Style sheets find the browser's element by this class. */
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
    // Hides the browser's own focus ring: some browsers ignore the colour of an `auto` outline, and
    // forced colours make a transparent one visible.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  focused: { borderColor: palette.darkBlue },
  /** Starts several lines where a single one would be, below the label. */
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
