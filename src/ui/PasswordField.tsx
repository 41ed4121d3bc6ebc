import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconInField } from './IconInField';
import { InputField, type InputFieldProps } from './InputField';

/** A field that hides what is typed until the customer presses its eye. */
export function PasswordField({
  style,
  inputStyle,
  ...props
}: Omit<InputFieldProps, 'securetextentry'>) {
  const [isShown, setShown] = useState(false);
  return (
    <View style={style}>
      <InputField
        autoCapitalize="none"
        {...props}
        securetextentry={!isShown}
        inputStyle={[styles.input, inputStyle]}
      />
      <IconInField
        name={isShown ? 'eye' : 'eye_hide'}
        accessibilityLabel={isShown ? 'Hide the password' : 'Show the password'}
        onPress={() => setShown(!isShown)}
      />
    </View>
  );
}

// The text ends before the eye.
const styles = StyleSheet.create({ input: { paddingRight: 40 } });
