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
  | 'hasBlankEnds'
  | 'isOneWord'
  | 'list';

export interface InputFieldProps
  extends Pick<TextInputProps, PassedOn>, Pick<FloatingLabelProps, Looks> {
  /** The label's text. */
  placeholder?: string;
  /** The message below the field. */
  error?: string;
  /** Masks what is typed. */
  securetextentry?: boolean;
}

/** The form field: typed text under a floating label, with its error below. */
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
        // What Enter has sent can be refused, and is typed anew then.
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
  // The first line of an error stands in the space below the field, so nothing moves.
  field: { paddingBottom: ERROR_LINE },
  error: { lineHeight: ERROR_LINE, marginBottom: -ERROR_LINE },
});
