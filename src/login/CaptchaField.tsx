/*
 * Shows a captcha with a button to renew it, above the field for its text. The parent owns both
 * the captcha and the typed value; the field's props pass straight through to `InputField`.
 */
import { Image, StyleSheet, View } from 'react-native';
import { IconButton } from '#/ui/IconButton';
import { InputField, type InputFieldProps } from '#/ui/InputField';
import type { Captcha } from './passwordSignIn';

interface Props extends Pick<
  InputFieldProps,
  'myRef' | 'value' | 'error' | 'onChangeText' | 'onSubmitEditing'
> {
  /**
   * Its `image` is bare base64, as the prefix of the data URI is added below.
   */
  captcha: Captcha;
  /**
   * Must lead to a new `captcha` prop, since nothing is fetched here.
   */
  onRenew: () => void;
}

/** A captcha image with the field for its text. */
export function CaptchaField({ captcha, onRenew, ...field }: Props) {
  return (
    <View>
      <View style={styles.row}>
        <Image
          source={{ uri: `data:image/jpeg;base64,${captcha.image}` }}
          accessibilityLabel="Captcha"
          style={styles.picture}
        />
        <IconButton name="repeat" accessibilityLabel="Show another captcha" onPress={onRenew} />
      </View>
      <InputField
        {...field}
        placeholder="Please enter captcha"
        maxLength={6}
        returnKeyType="done"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 8 },
  picture: { width: 200, height: 50 },
});
