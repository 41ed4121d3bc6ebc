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
  <View>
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
    <>
      <CheckBox
        isChecked={value}
        onClick={() => onChangeText(!value)}
        isTextPressed
        rightTextView={<AppText style={styles.text}>{children}</AppText>}
      />
      <AppText aria-live="polite" style={formStyles.error}>
        {error}
      </AppText>
    </>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: fontSizes.information, lineHeight: 20 },
  link: { color: palette.orange, textDecorationLine: 'underline' },
});
