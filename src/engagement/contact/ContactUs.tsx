import { View } from 'react-native';
import { openLogin, openSignUp } from '#/chrome/openRegistration';
import { SignedInPage } from '#/chrome/SignedInPage';
import { SignedOutPage } from '#/chrome/SignedOutPage';
import type { AppScreenProps } from '#/core/navigation/types';
import { openUrl } from '#/core/platform/openUrl';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { tabSession } from '#/core/store/tabSession';
import { webPages } from '#/core/tables/links';
import { messages } from '#/core/tables/messages';
import { PageMeta } from '#/ui/PageMeta';
import { contentStyles } from '#/ui/styles/contentStyles';
import { responsive } from '#/ui/styles/responsive';
import { ContactCard } from './ContactCard';
import { indiaContact, newYorkContact } from './contacts';

type Props = AppScreenProps<'ContactUs'> & ScreenWrapperProps;

const { SEO_DATA, CONTACT_US } = messages;

const visitorActions = {
  onPressHowItWorks: () => openUrl(webPages.howItWorksVideos),
  onPressLogin: openLogin,
  onPressSignUp: openSignUp,
};

/** The contact page, for visitors and signed-in customers. */
function ContactUs({ navigation, makeAPICall, measure }: Props) {
  const page = { title: CONTACT_US, navigation, makeAPICall };
  const content = (
    <View style={responsive(contentStyles, 'page', measure)}>
      <PageMeta
        metaTitle={SEO_DATA.META_TITLE_CONTACT_US}
        metaDesc={SEO_DATA.META_DESC_CONTACT_US}
        metakeywords={SEO_DATA.META_KEYWORDS_CONTACT_US}
      />
      <ContactCard {...indiaContact} />
      <ContactCard {...newYorkContact} />
    </View>
  );
  return tabSession.isSignedIn ? (
    <SignedInPage {...page}>{content}</SignedInPage>
  ) : (
    <SignedOutPage {...page} {...visitorActions}>
      {content}
    </SignedOutPage>
  );
}

export default hocComponentFetcherWithLoader()(ContactUs);
