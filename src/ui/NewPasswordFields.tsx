import { useRef } from 'react';
import type { TextInput } from 'react-native';
import type { InputFieldProps } from './InputField';
import { PasswordField } from './PasswordField';

interface Props extends Pick<InputFieldProps, 'myRef' | 'autoFocus' | 'maxLength'> {
  /** The result of `bindForm` for a form with these two fields. */
  form: {
    field: (
      name: 'password' | 'confirmation',
    ) => Pick<InputFieldProps, 'value' | 'error' | 'onChangeText'>;
  };
  labels: [password: string, confirmation: string];
  onSubmit: () => unknown;
}

/** Takes a new password twice. `myRef` and `autoFocus` apply to the first field. */
export function NewPasswordFields({ form, labels, maxLength, onSubmit, ...first }: Props) {
  const confirmation = useRef<TextInput>(null);
  const shared = { autoComplete: 'new-password', maxLength } as const;
  return (
    <>
      <PasswordField
        {...form.field('password')}
        {...shared}
        {...first}
        placeholder={labels[0]}
        returnKeyType="next"
        onSubmitEditing={() => confirmation.current?.focus()}
      />
      <PasswordField
        {...form.field('confirmation')}
        {...shared}
        myRef={confirmation}
        placeholder={labels[1]}
        returnKeyType="done"
        onSubmitEditing={onSubmit}
      />
    </>
  );
}
