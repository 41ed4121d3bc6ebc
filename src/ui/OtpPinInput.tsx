import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import {
  Platform,
  Pressable,
  StyleSheet,
  TextInput,
  View,
  useWindowDimensions,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { onTypingEnd, onTypingStart } from '#/core/screen/signedInFooter';
import { visitorMessages as messages } from '#/core/tables/visitorMessages';
import { AppText } from './AppText';
import { describeInput, selectText } from './inputElement';
import { readCode } from './otpCode';
import { palette } from './styles/palette';

export interface OtpPinHandle {
  /** In the browser this also selects the code, so that typing replaces one that was refused. */
  focus(): void;
}

export interface OtpPinInputProps {
  ref?: Ref<OtpPinHandle>;
  pinCount?: number;
  /** What has been typed so far, held by the screen. */
  code: string;
  onCodeChanged: (code: string) => void;
  /** Called when the last cell is filled, after the screen has updated `code`. */
  onCodeFilled?: (code: string) => void;
  onSubmitEditing?: () => void;
  /** Focuses the field on mount. It is always focused when the screen clears it. */
  autoFocusOnLoad?: boolean;
  /** Hides each character a moment after it is typed. */
  mask?: boolean;
  accessibilityLabel?: string;
  /** The error, and the id of the text that shows it. */
  error?: string;
  errorId?: string;
  style?: StyleProp<ViewStyle>;
  codeInputFieldStyle?: StyleProp<ViewStyle>;
  /** The style of the cell for the next character. */
  codeInputHighlightStyle?: StyleProp<ViewStyle>;
}

/**
 * The cells of a one-time password or an MPIN. A single invisible input lies under them, so that
 * pasting, autofill and deleting work as in any field. Pressing a filled cell clears the code from
 * there on.
 */
export function OtpPinInput({
  ref,
  pinCount = 6,
  code,
  onCodeChanged,
  onCodeFilled,
  onSubmitEditing,
  autoFocusOnLoad = false,
  mask = false,
  accessibilityLabel = messages.ENTER_SIX_DIGIT_OTP,
  error,
  errorId = '',
  style,
  codeInputFieldStyle,
  codeInputHighlightStyle,
}: OtpPinInputProps) {
  const input = useRef<TextInput>(null);
  const typed = useRef<string>(undefined);
  /** On iOS, the first key after returning to a secure field clears it. */
  const hasReturned = useRef(false);
  const [isFocused, setFocused] = useState(false);
  const [isLastShown, setLastShown] = useState(false);
  const isWide = useWindowDimensions().width > 500;
  useImperativeHandle(
    ref,
    () => ({
      focus: () => {
        input.current?.focus();
        selectText(input.current);
      },
    }),
    [],
  );

  const isEmpty = !code;
  const takesFocus = useRef(autoFocusOnLoad);
  useEffect(() => {
    if (!isEmpty) takesFocus.current = true;
    if (!isEmpty || !takesFocus.current) return;
    // A popup can't take the focus while it starts to fade in.
    const timer = setTimeout(() => input.current?.focus(), 200);
    return () => clearTimeout(timer);
  }, [isEmpty]);

  useEffect(() => {
    if (code !== typed.current) return;
    typed.current = undefined;
    if (code.length === pinCount) onCodeFilled?.(code);
  }, [code, pinCount, onCodeFilled]);

  useEffect(() => {
    if (!isLastShown) return;
    const timer = setTimeout(() => setLastShown(false), 500);
    return () => clearTimeout(timer);
  }, [isLastShown, code]);

  const change = (newCode: string) => {
    if (newCode === code) return;
    typed.current = newCode;
    setLastShown(newCode.length > code.length);
    onCodeChanged(newCode);
  };

  const read = (text: string) => {
    const isEmptied = hasReturned.current;
    hasReturned.current = false;
    if (!isEmptied || text.length > 1) return text;
    return text ? code + text : code.slice(0, -1);
  };

  const active = isFocused ? Math.min(code.length, pinCount - 1) : -1;
  const isBoxed = Platform.OS === 'web' && !mask;
  const show = (index: number) =>
    mask && code[index] && !(isLastShown && index === code.length - 1) ? '*' : code[index];

  return (
    <View style={[styles.row, isBoxed && isWide && styles.wideRow, style]}>
      <TextInput
        ref={input}
        value={code}
        onChangeText={(text) => change(readCode(read(text), pinCount, mask))}
        onSubmitEditing={onSubmitEditing}
        {...describeInput({ error, errorId })}
        accessibilityLabel={accessibilityLabel}
        keyboardType="number-pad"
        returnKeyType="done"
        autoComplete={mask && Platform.OS !== 'web' ? 'off' : 'one-time-code'}
        secureTextEntry={mask}
        caretHidden
        onFocus={() => {
          setFocused(true);
          hasReturned.current = mask && Platform.OS === 'ios' && !isEmpty;
          onTypingStart();
        }}
        onBlur={() => {
          setFocused(false);
          onTypingEnd();
        }}
        style={[StyleSheet.absoluteFill, styles.input, inputText]}
      />
      {Array.from({ length: pinCount }, (_, index) => (
        <Pressable
          key={index}
          accessible={false}
          tabIndex={-1}
          onPress={() => {
            change(code.slice(0, index));
            input.current?.focus();
          }}
          style={[
            styles.cell,
            isBoxed && styles.box,
            isBoxed && isWide && styles.wideBox,
            codeInputFieldStyle,
            index === active && (isBoxed ? styles.activeBox : styles.activeCell),
            index === active && codeInputHighlightStyle,
            { pointerEvents: index < code.length ? 'auto' : 'none' },
          ]}
        >
          <AppText aria-hidden selectable={false} style={isBoxed ? styles.largeText : styles.text}>
            {show(index) ?? (index === active ? '|' : '')}
          </AppText>
        </Pressable>
      ))}
    </View>
  );
}

// Moves the text of the invisible input out of reach, so that a press puts the caret after it.
// Browsers would bring selected text back into view, hence the opacity.
const inputText: object =
  Platform.OS === 'web' ? { textIndent: -9999, opacity: 0 } : { fontSize: 1 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8, maxWidth: '100%' },
  wideRow: { gap: 12 },
  input: {
    color: 'transparent',
    fontSize: 16,
    outlineStyle: 'solid',
    outlineColor: 'transparent',
  },
  cell: {
    flexShrink: 1,
    width: 44,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderColor: palette.fieldBorder,
  },
  activeCell: { borderBottomWidth: 2, borderColor: palette.darkBlue },
  box: { width: 40, height: 70, borderWidth: 1, borderRadius: 4 },
  wideBox: { width: 60, height: 80 },
  // Without `borderBottomWidth`, the bottom would keep the thin line of `cell`.
  activeBox: { borderWidth: 3, borderBottomWidth: 3, borderColor: palette.darkBlue },
  text: { fontSize: 24 },
  largeText: { fontSize: 32 },
});
