/*
 * Shows a yes-or-no question about news and two check boxes, all tied to the form of the page that
 * renders them. The component keeps no state: a press goes to the field's onChangeText, and the
 * new value and error come back through the form at the next render.
 */
import { StyleSheet } from 'react-native';
import type { bindForm } from '#/core/screen/form';
import { webPages } from '#/core/tables/links';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { CheckBox } from '#/ui/CheckBox';
import { FieldNote } from '#/ui/FieldFace';
import { ExternalLink } from '#/ui/ExternalLink';
import { RadioButtons } from '#/ui/RadioButtons';
import { fontSizes } from '#/ui/styles/palette';
import type { Entries } from './confirmationRules';

/**
 * The form is bound by the parent, so these answers are checked and submitted along with its other
 * entries.
 */
interface Props {
  form: ReturnType<typeof bindForm<Entries>>;
}

/** The consents given along with the profile. Only the last one is optional. */
export function Consents({ form: { field } }: Props) {
  // Holds "Y" or "N" once answered, whereas the two check boxes below hold booleans and pass the
  // opposite of their current value when pressed.
  const news = field('wantsNews');
  const terms = field('hasAcceptedTerms');
  const sharing = field('sharesData');
  return (
    <>
      <AppText style={styles.text}>{messages.AGREEING_TO_TERMS_CONDITIONS}</AppText>
      <RadioButtons
        isHorizontal
        accessibilityLabel={messages.AGREEING_TO_TERMS_CONDITIONS}
        options={newsAnswers}
        value={news.value}
        onPress={news.onChangeText}
        error={news.error}
        errorId="news_error"
      />
      <FieldNote id="news_error" error={news.error} />
      <CheckBox
        isChecked={terms.value}
        onClick={() => terms.onChangeText(!terms.value)}
        isTextPressed
        error={terms.error}
        errorId="terms_error"
        rightTextView={
          <AppText style={styles.text}>
            {messages.I_AGREE_TO}{' '}
            <ExternalLink url={webPages.terms}>{messages.TERMS_AND_CONDITIONS}</ExternalLink>
            {messages.AUTHORIZE}
          </AppText>
        }
      />
      <FieldNote id="terms_error" error={terms.error} />
      <CheckBox
        isChecked={sharing.value}
        onClick={() => sharing.onChangeText(!sharing.value)}
        isTextPressed
        rightTextView={<AppText style={styles.text}>{messages.TERMS_AND_CONDITIONS3}</AppText>}
      />
    </>
  );
}

/**
 * Can stand below the component because it is read at render time, after the whole module has run.
 */
const newsAnswers = [
  { label: messages.YES, value: 'Y' },
  { label: 'No', value: 'N' },
] as const;

const styles = StyleSheet.create({
  text: { fontSize: fontSizes.information, lineHeight: 20 },
});
