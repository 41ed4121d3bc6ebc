import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconInField } from './IconInField';
import { InputField, type InputFieldProps } from './InputField';

/** Masks the text until the customer presses the eye. */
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
        // Otherwise typing would add to a selected password, and the mask would hide the mistake.
        canSelect
        {...props}
        securetextentry={!isShown}
        inputStyle={[styles.input, inputStyle]}
      />
      <IconInField
        name={isShown ? 'eye' : 'eye_hide'}
        accessibilityLabel={isShown ? 'Hide password' : 'Show password'}
        onPress={() => setShown(!isShown)}
      />
    </View>
  );
}

// Keeps the text clear of the eye.
const styles = StyleSheet.create({ input: { paddingRight: 40 } });
