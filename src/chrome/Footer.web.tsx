/*
 * Draws the footer of browser pages, where web bundles take this file in place of `Footer.tsx`,
 * which renders nothing. The `signedIn` prop chooses between a slim footer and a larger one for
 * visitors, and both build their links from `TextLink` and `PictureLink`. The measure goes down
 * from the wrapped component to each part, where `responsive` uses it to pick styles. Both
 * versions take `FooterProps`, so pages can use either without knowing the platform.
 */
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  View,
} from 'react-native';
import appleStore from '#/assets/images/appleStore.png';
import facebook from '#/assets/images/facebook.png';
import googlePlay from '#/assets/images/googlePlay.png';
import { appVersion } from '#/core/appVersion';
import type { Measure } from '#/core/measure';
import { hocComponent, type MeasureProps } from '#/core/screen/hoc';
import { externalLinks, webPages } from '#/core/tables/links';
import { visitorMessages as messages } from '#/core/tables/visitorMessages';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';
import { Hoverable } from '#/ui/Hoverable';
import { responsive } from '#/ui/styles/responsive';
import type { FooterProps } from './Footer';
import { footerStyles as styles } from './footerStyles';

/** The links at the foot of every browser page. They all open in a new tab. */
export const Footer = hocComponent(function Footer({
  signedIn,
  measure,
}: FooterProps & MeasureProps) {
  // The comparison with `false` is strict, so a page that leaves `signedIn` undefined gets the
  // slim footer.
  return signedIn === false ? (
    <SignedOutFooter measure={measure} />
  ) : (
    <SignedInFooter measure={measure} />
  );
});

interface LinkProps {
  label: string;
  href: string;
  /**
   * Applies to the label's text. The box around a `PictureLink` has styles of its own.
   */
  style: StyleProp<TextStyle>;
}

/**
 * `Hoverable` hands its hover state to the function inside it. The hovered style comes last in the
 * array, so it wins over the same properties in `style`.
 */
function TextLink({ label, href, style }: LinkProps) {
  return (
    <Hoverable>
      {(isHovered) => (
        <AppText href={href} target="_blank" style={[style, isHovered && styles.hovered]}>
          {label}
        </AppText>
      )}
    </Hoverable>
  );
}

interface ButtonProps extends LinkProps {
  picture: ImageSourcePropType;
  /**
   * Picks the box style of the slim footer in place of the default button style. It leaves the
   * picture and the text as they are.
   */
  isSlim?: boolean;
}

/**
 * Picture and label lie in one touchable, so pressing either follows the link. The accessible name
 * is trimmed because a label may carry spaces for layout: " Store " would be announced as "Store",
 * while the visible text keeps its spaces.
 */
function PictureLink({ label, href, picture, style, isSlim }: ButtonProps) {
  return (
    <AnalyticsTouchable
      href={href}
      target="_blank"
      accessibilityLabel={label.trim()}
      style={isSlim ? styles.slimButton : styles.buttonStyle}
    >
      <Image source={picture} style={styles.picture} />
      <AppText style={style}>{label}</AppText>
    </AnalyticsTouchable>
  );
}

/**
 * The privacy link uses `privacySignedIn`, whereas the visitors' footer uses `privacy`, so a
 * change to one address does not reach the other. The id on the outer `View` must stay in step
 * with `signedInFooter.web.ts`.
 */
function SignedInFooter({ measure }: { measure: Measure }) {
  const text = styles.textStyleWithOpacity;
  // Later entries win, so the responsive style can override the base text style. Only the picture
  // links use this pair; the text links and the version take the base style alone.
  const label = [text, responsive(styles, 'buttonTextStyle1', measure)];
  return (
    // `signedInFooter.web.ts` uses this id to hide the footer while the on-screen keyboard is up.
    <View id="signedInFooter">
      <View style={responsive(styles, 'outerContainerStyle1', measure)}>
        <View style={responsive(styles, 'outerTextStyle1', measure)}>
          <TextLink label={messages.TERMS_AND_CONDITIONS} href={webPages.terms} style={text} />
          <TextLink label={messages.DISCLAIMER} href={webPages.terms} style={text} />
          <TextLink label={messages.PRIVACY_POLICY} href={webPages.privacySignedIn} style={text} />
          <AppText style={[text, responsive(styles, 'DazarovEzazTextStyle', measure)]}>
            {messages.QUORLAN_BANK}
          </AppText>
          <AppText style={text}>{`v${appVersion}`}</AppText>
        </View>
        <View style={styles.linkGroup}>
          <PictureLink
            isSlim
            label={messages.FOLLOW_US}
            href={externalLinks.FACEBOOK_QUORLAN}
            picture={facebook}
            style={label}
          />
          <View style={styles.divider} />
          <PictureLink
            isSlim
            label={messages.GOOGLE_PLAY}
            href={webPages.playStore}
            picture={googlePlay}
            style={label}
          />
          <PictureLink
            isSlim
            label={messages.APP_STORE}
            href={webPages.appStore}
            picture={appleStore}
            style={label}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * Each inner array becomes one group in the visitors' footer, in this order, here with 2, 3 and 2
 * links. Labels also serve as React keys, so they must differ within a group. The list is built
 * once, when the module loads, so the messages and addresses are read at that moment.
 */
const siteSections = [
  [
    { label: messages.FAQ, href: webPages.faq },
    { label: messages.IMPRINT, href: webPages.imprint },
  ],
  [
    { label: messages.ABOUT, href: webPages.aboutUs },
    { label: messages.TERMS_OF_USE, href: webPages.terms },
    { label: messages.HOLIDAY_LIST, href: webPages.holidays },
  ],
  [
    { label: messages.PRIVACY_POLICY, href: webPages.privacy },
    { label: messages.ONLINE_SECURITY, href: webPages.security },
  ],
];

/**
 * Renders the store links twice, in two containers whose styles depend on the measure. The two
 * differ in the App Store address and in the bold text, so a change to one does not carry over to
 * the other. The index can serve as the key of a group because `siteSections` keeps its order
 * while the app runs.
 */
function SignedOutFooter({ measure }: { measure: Measure }) {
  return (
    <View style={styles.containerStyle}>
      <View style={styles.columns}>
        <View style={responsive(styles, 'subContainerStyle', measure)}>
          {siteSections.map((links, index) => (
            <View key={index}>
              {links.map((link) => (
                <TextLink key={link.label} {...link} style={styles.textStyle1} />
              ))}
            </View>
          ))}
        </View>
        <View style={responsive(styles, 'buttonOuterView', measure)}>
          <Stores appStore={webPages.appStoreNew} />
        </View>
      </View>
      <View style={responsive(styles, 'subBottomContainer', measure)}>
        <Stores appStore={webPages.appStore} isBold />
      </View>
    </View>
  );
}

/**
 * The fragment adds no box, so the caller's `View` lays out the heading and the buttons directly.
 * `isBold` affects only the nested part of the heading, which continues the same line of text. The
 * App Store address is a prop because the callers pass different ones, while Google Play has the
 * same address in both places.
 */
function Stores({ appStore, isBold }: { appStore: string; isBold?: boolean }) {
  return (
    <>
      <AppText style={styles.heading}>
        {messages.TRAVEL_A_LOT}
        <AppText style={[{ color: 'white' }, isBold && styles.bold]}>
          {messages.GET_THE_APP}
        </AppText>
      </AppText>
      <View style={styles.stores}>
        <PictureLink
          label={messages.GOOGLE_PLAY}
          href={webPages.playStore}
          picture={googlePlay}
          style={styles.buttonTextStyle}
        />
        <PictureLink
          label={messages.APP_STORE}
          href={appStore}
          picture={appleStore}
          style={styles.buttonTextStyle}
        />
      </View>
    </>
  );
}
