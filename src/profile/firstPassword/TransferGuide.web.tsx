/*
 * Draws the web version of the guide, which bundlers pick over the plain `.tsx` file when they
 * build for browsers. A dark band holds three cards, one for each kind of user, and a news section
 * with a slider of articles follows it. The component takes no props and keeps no state, so the
 * page can place it anywhere.
 */
import { StyleSheet, View } from 'react-native';
import fourThings from '#/assets/images/newsChecklist.png';
import beforeSending from '#/assets/images/newsQuestions.png';
import bestTime from '#/assets/images/newsTime.png';
import { messages } from '#/core/tables/messages';
import { TestimonialSlider } from '#/login/TestimonialSlider';
import { AppText } from '#/ui/AppText';
import { fontSizes, palette } from '#/ui/styles/palette';

/**
 * Built once when the module loads, so the slider receives the same array on each render.
 */
const articles = [
  { imageName: bestTime, comment: messages.BEST_TIME_TO_SEND_TVO },
  { imageName: beforeSending, comment: messages.BEFORE_SENDING_TVO },
  { imageName: fourThings, comment: messages.TRANSFERRING_MONEY_ONLINE },
];

/** Explains how to send money to India to visitors who haven't done so yet. */
export const TransferGuide = () => (
  <>
    <View style={styles.band}>
      <AppText role="heading" aria-level={2} style={[styles.heading, styles.onDark]}>
        {messages.HOW_TO_WIRE_INDIA_FROM_USA}
      </AppText>
      <View style={styles.cards}>
        <Card
          title={messages.NEW_USERS}
          question={messages.NEW_USER.trimStart()}
          action={messages.SIGN_UP}
          rest={messages.TO_ENTER_THE_REQUIRED_DETAILS}
        />
        <Card
          title={messages.EXISTING_USERS}
          question={`${messages.ARE_YOU_TVO_USER_ALREADY} `}
          action={messages.LOGIN}
          rest={` ${messages.TO_START_SENDING_MONEY_IN_4_STEPS}`}
        />
        <Card
          title={messages.NRI_USERS}
          question="Do you hold an account with Quorlan Bank UK PLC, Germany Branch? "
          action={messages.LOGIN}
          rest={messages.TO_NRI_INTERNET_BANKING_IN_5_STEPS}
        />
      </View>
    </View>
    <View style={styles.news}>
      <AppText style={styles.line}>{messages.YOU_CAN_ALSO_TRANSFER_TARVELO}</AppText>
      <AppText style={styles.line}>{messages.TARVELO_EUROPE_OFFERED_COUNTRIES}</AppText>
      <AppText role="heading" aria-level={2} style={styles.heading}>
        On the News
      </AppText>
      <TestimonialSlider sliderProps={articles} />
    </View>
  </>
);

/**
 * `question`, `action` and `rest` are joined without spaces, so a caller has to include them in
 * the texts. The card for existing users adds one on each side of its action for this reason.
 */
interface CardProps {
  title: string;
  question: string;
  /** A highlighted word; it isn't a link. */
  action: string;
  rest: string;
}

/**
 * The action is nested in the outer text so that the three parts wrap as one paragraph. As
 * siblings in a `View` they would be stacked.
 */
const Card = ({ title, question, action, rest }: CardProps) => (
  <View style={styles.card}>
    <AppText style={styles.title}>{title}</AppText>
    <AppText style={styles.text}>
      {question}
      <AppText style={styles.action}>{action}</AppText>
      {rest}
    </AppText>
  </View>
);

/**
 * Three cards of 240 with two gaps of 24 need 768, or 832 with the band's padding of 32 on each
 * side. In a narrower window the cards wrap; in a wider one they grow to at most 360 each.
 */
const styles = StyleSheet.create({
  band: { gap: 24, padding: 32, backgroundColor: palette.darkBlue },
  heading: { fontSize: fontSizes.heading, fontWeight: 'bold', textAlign: 'center' },
  onDark: { color: palette.white },
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 24 },
  card: {
    gap: 8,
    flexGrow: 1,
    flexBasis: 240,
    maxWidth: 360,
    padding: 20,
    borderRadius: 8,
    backgroundColor: palette.white,
  },
  title: { fontSize: fontSizes.subtitle, fontWeight: 'bold' },
  text: { fontSize: fontSizes.information, lineHeight: 20 },
  action: { color: palette.orange, fontWeight: 'bold' },
  news: { gap: 16, alignSelf: 'center', width: '100%', maxWidth: 960, padding: 24 },
  line: { fontSize: fontSizes.information, lineHeight: 20, textAlign: 'center' },
});
