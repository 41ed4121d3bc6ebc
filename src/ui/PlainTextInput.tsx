import { use, useId } from 'react';
import { Platform, StyleSheet, Text, TextInput, View, type TextInputProps } from 'react-native';
import { normalizeCharacters } from '#/core/normalizeCharacters';
import { onTypingEnd, onTypingStart } from '#/core/screen/signedInFooter';
import { AppText } from './AppText';
import { FieldError } from './FieldError';
import { describeInput } from './inputElement';
import { IsInButton } from './MenuField';
import { palette } from './styles/palette';

/**
 * The accessible name of text inputs on phones, where the label and the error are the hint. In the
 * browser, the label is the name.
 */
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
  error?: string;
}

/** A text input with a placeholder, for search boxes, codes and the heads of drop-down lists. */
export function PlainTextInput({
  error,
  style,
  onChangeText,
  placeholderTextColor = palette.secondaryText,
  ...props
}: PlainTextInputProps) {
  const { placeholder, defaultValue, value = defaultValue } = props;
  const [labelId, errorId] = [useId(), useId()];
  if (use(IsInButton)) {
    return (
      <AppText style={[styles.input, !value && { color: placeholderTextColor }, style]}>
        {value || placeholder}
      </AppText>
    );
  }
  return (
    <View>
      <Text nativeID={labelId} style={{ display: 'none' }}>
        {placeholder}
      </Text>
      <TextInput
        // In the browser, the customer can go on typing after Enter.
        blurOnSubmit={Platform.OS === 'web' ? false : undefined}
        {...props}
        onChangeText={(text) => onChangeText?.(normalizeCharacters(text))}
        {...describeInput({ label: placeholder, labelId, error, errorId })}
        placeholderTextColor={placeholderTextColor}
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
  input: { color: palette.text, fontSize: 16, outlineColor: palette.focusRing },
  font: { fontFamily: 'Mulish' },
});
