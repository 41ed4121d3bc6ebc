import { Platform, StyleSheet, View } from 'react-native';
import { openAddress } from '#/core/platform/openAddress';
import { webPages } from '#/core/tables/links';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { CheckBox } from '#/ui/CheckBox';
import { formStyles } from '#/ui/styles/formStyles';
import { fontSizes, palette } from '#/ui/styles/palette';
import type { PersonalForm } from './personalForm';

/** What the customer has to agree to before the registration. */
export const Consents = ({ form }: { form: PersonalForm }) => (
  <View style={styles.consents}>
    <Consent form={form} name="isTermsAccepted">
      {messages.I_AGREE_TO}{' '}
      <AppText
        href={webPages.terms}
        target="_blank"
        accessibilityRole="link"
        style={styles.link}
        onPress={Platform.OS === 'web' ? undefined : () => openAddress(webPages.terms)}
      >
        {messages.TERMS_AND_CONDITIONS}
      </AppText>{' '}
      {messages.PRIVACY_PART_ONE}
    </Consent>
    <Consent form={form} name="isSharingAccepted">
      {messages.TERMS_AND_CONDITIONS3}
    </Consent>
  </View>
);

interface ConsentProps {
  form: PersonalForm;
  name: 'isTermsAccepted' | 'isSharingAccepted';
  children: React.ReactNode;
}

function Consent({ form, name, children }: ConsentProps) {
  const { value, error, onChangeText } = form.field(name);
  return (
    <View>
      <CheckBox
        isChecked={value}
        onClick={() => onChangeText(!value)}
        isTextPressed
        rightTextView={<AppText style={styles.text}>{children}</AppText>}
      />
      <AppText aria-live="polite" style={[formStyles.error, styles.error]}>
        {error}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  consents: { gap: 4, marginTop: 12 },
  text: { fontSize: fontSizes.information, lineHeight: 20 },
  // In line with the text beside the box.
  error: { marginLeft: 30 },
  link: { color: palette.orange, textDecorationLine: 'underline' },
});
