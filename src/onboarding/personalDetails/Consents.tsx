/*
 * Shows two check boxes whose values and errors live in the shared form, so a missing consent is
 * reported in the same way as an empty field. Both use one helper, which gets its entry by name
 * and toggles it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { webPages } from '#/core/tables/links';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { CheckBox } from '#/ui/CheckBox';
import { FieldNote } from '#/ui/FieldFace';
import { ExternalLink } from '#/ui/ExternalLink';
import { fontSizes } from '#/ui/styles/palette';
import type { PersonalForm } from './personalForm';

/** What the customer has to agree to before registering. */
export const Consents = ({ form }: { form: PersonalForm }) => (
  <View style={styles.consents}>
    <Consent form={form} name="isTermsAccepted">
      {messages.I_AGREE_TO}{' '}
      <ExternalLink url={webPages.terms}>{messages.TERMS_AND_CONDITIONS}</ExternalLink>{' '}
      {messages.PRIVACY_PART_ONE}
    </Consent>
    <Consent form={form} name="isSharingAccepted">
      {messages.TERMS_AND_CONDITIONS3}
    </Consent>
  </View>
);

interface ConsentProps {
  form: PersonalForm;
  /**
   * Limited to entries that hold a boolean, as a press negates the value.
   */
  name: 'isTermsAccepted' | 'isSharingAccepted';
  children: ReactNode;
}

function Consent({ form, name, children }: ConsentProps) {
  // The id of the note, for example `isTermsAccepted_error`, is built twice below: the box refers
  // to it and the note carries it. Both must stay alike, or the box would point to a note that
  // doesn't exist.
  const { value, error, onChangeText } = form.field(name);
  return (
    <View>
      <CheckBox
        isChecked={value}
        onClick={() => onChangeText(!value)}
        isTextPressed
        error={error}
        errorId={`${name}_error`}
        rightTextView={<AppText style={styles.text}>{children}</AppText>}
      />
      <View style={styles.note}>
        <FieldNote id={`${name}_error`} error={error} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  consents: { gap: 8, marginTop: 12 },
  text: { fontSize: fontSizes.information, lineHeight: 20 },
  // Aligns the error with the text beside the box.
  note: { marginLeft: 30 },
});
