import { useId } from 'react';
import { Platform, StyleSheet, View, type TextInputProps } from 'react-native';
import { onTypingEnd, onTypingStart } from '#/core/screen/signedInFooter';
import { FieldError } from './FieldError';
import { leaveForMoment } from './focus';
import { FloatingLabel, type FloatingLabelProps } from './FloatingLabel';
import { INPUT_NAME } from './PlainTextInput';

type PassedOn =
  | 'value'
  | 'onChangeText'
  | 'onChange'
  | 'keyboardType'
  | 'returnKeyType'
  | 'maxLength'
  | 'editable'
  | 'autoFocus'
  | 'autoCapitalize'
  | 'autoComplete'
  | 'multiline'
  | 'numberOfLines'
  | 'onSubmitEditing'
  | 'blurOnSubmit'
  | 'onKeyPress'
  | 'onFocus'
  | 'onBlur'
  | 'selectionColor'
  | 'underlineColorAndroid';

type Looks =
  | 'myRef'
  | 'style'
  | 'customStyle'
  | 'inputStyle'
  | 'labelStyle'
  | 'animatedTextColor'
  | 'canSelect'
  | 'canPaste'
  | 'keepsTrailingSpaces'
  | 'rejectsSpaces'
  | 'list';

export interface InputFieldProps
  extends Pick<TextInputProps, PassedOn>, Pick<FloatingLabelProps, Looks> {
  /** The label's text. */
  placeholder?: string;
  error?: string;
  /** Masks the text. */
  securetextentry?: boolean;
}

/** The usual form field: a text input with a floating label and its error below. */
export function InputField({
  placeholder,
  error,
  securetextentry,
  style,
  onFocus,
  onBlur,
  onSubmitEditing,
  ...props
}: InputFieldProps) {
  const errorId = useId();
  const isCheckedAtEnter = onBlur && props.blurOnSubmit === undefined;
  return (
    <View style={[styles.field, style]}>
      <FloatingLabel
        // Keeps the focus after Enter, as the text may be refused and need correcting.
        blurOnSubmit={Platform.OS === 'web' ? false : undefined}
        {...props}
        onSubmitEditing={(event) => {
          onSubmitEditing?.(event);
          if (isCheckedAtEnter) leaveForMoment(event.target);
        }}
        secureTextEntry={securetextentry}
        error={error}
        errorId={errorId}
        accessibilityLabel={INPUT_NAME}
        onFocus={(event) => {
          onFocus?.(event);
          onTypingStart({ autoFocus: props.autoFocus });
        }}
        onBlur={(event) => {
          onBlur?.(event);
          onTypingEnd();
        }}
      >
        {placeholder}
      </FloatingLabel>
      <FieldError id={errorId} error={error} style={styles.error} />
    </View>
  );
}

const ERROR_LINE = 18;

const styles = StyleSheet.create({
  // Reserves the first line of an error, so that nothing moves when it appears.
  field: { paddingBottom: ERROR_LINE },
  error: { lineHeight: ERROR_LINE, marginBottom: -ERROR_LINE },
});
