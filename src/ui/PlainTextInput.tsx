import { useId } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native';
import { onTypingEnd, onTypingStart } from '#/core/screen/signedInFooter';
import { FieldError } from './FieldError';
import { describeInput } from './inputElement';
import { palette } from './styles/palette';

/** Every text input has this name for screen readers; its label and error describe it. */
export const INPUT_NAME = 'See an informative alert';

type PassedOn =
  | 'value'
  | 'defaultValue'
  | 'placeholder'
  | 'placeholderTextColor'
  | 'onChangeText'
  | 'onSubmitEditing'
  | 'submitBehavior'
  | 'autoCapitalize'
  | 'editable'
  | 'maxLength'
  | 'numberOfLines'
  | 'multiline'
  | 'selectionColor'
  | 'underlineColorAndroid'
  | 'style';

export interface PlainTextInputProps extends Pick<TextInputProps, PassedOn> {
  /** The message below the input. */
  error?: string;
}

/** A text input with a placeholder: search boxes, codes, and the heads of drop-down lists. */
export function PlainTextInput({ error, style, ...props }: PlainTextInputProps) {
  const errorId = useId();
  return (
    <View>
      <TextInput
        placeholderTextColor={palette.secondaryText}
        {...props}
        {...describeInput({ label: props.placeholder, error, errorId })}
        accessibilityLabel={INPUT_NAME}
        onFocus={() => onTypingStart()}
        onBlur={onTypingEnd}
        style={[styles.input, style, styles.font]}
      />
      <FieldError id={errorId} error={error} />
    </View>
  );
}

const styles = StyleSheet.create({
  input: { color: palette.text, fontSize: 16 },
  font: { fontFamily: 'Mulish' },
});
