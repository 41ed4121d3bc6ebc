/*
 * Lays out a step of the sign-up: a signed-in page without its header icons, with the step's
 * content in a card, and headings for the sections in that card. Both components keep no state;
 * the step passes in its content, its request function and what happens on a press. The logo leads
 * to `HomePage`.
 */
import type { ReactNode, Ref } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import editPicture from '#/assets/images/edit.png';
import type { PageHandle } from '#/chrome/PageFrame';
import { SignedInPage } from '#/chrome/SignedInPage';
import type { AppNavigation } from '#/core/navigation/types';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { messages } from '#/core/tables/messages';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';
import { FormCard } from '#/ui/FormCard';
import { Icon, type GlyphName } from '#/ui/Icon';
import { fontSizes, palette } from '#/ui/styles/palette';

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall'> {
  navigation: AppNavigation;
  /**
   * Falls back to the general sign-up title when left out.
   */
  title?: string;
  children: ReactNode;
  /**
   * Goes to the page around the card, so a step can reach the handle of `PageFrame` through it.
   */
  ref?: Ref<PageHandle>;
}

/** The frame of the steps after the first password: the usual header without links, and a card. */
export const SignUpStep = ({
  navigation,
  makeAPICall,
  title = messages.SIGN_UP,
  children,
  ref,
}: Props) => (
  <SignedInPage
    ref={ref}
    title={title}
    navigation={navigation}
    makeAPICall={makeAPICall}
    hideIcons
    onPressLogo={() => navigation.navigate('HomePage')}
  >
    <FormCard>{children}</FormCard>
  </SignedInPage>
);

interface HeadingProps {
  glyph: GlyphName;
  /**
   * Must be plain text, because it is also built into the label of the edit button: "Address"
   * gives "Change: Address".
   */
  children: string;
  /** Returns to the step where this section was filled in. */
  onEdit?: () => void;
  ref?: Ref<View>;
}

/** The heading of a section within a step. */
export const StepHeading = ({ glyph, children, onEdit, ref }: HeadingProps) => (
  <View ref={ref} style={styles.heading}>
    <Icon name={glyph} size={20} color={palette.darkBlue} />
    <AppText role="heading" aria-level={2} style={styles.text}>
      {children}
    </AppText>
    {onEdit && (
      <AnalyticsTouchable accessibilityLabel={`Change: ${children}`} hitSlop={8} onPress={onEdit}>
        <Image source={editPicture} style={styles.edit} />
      </AnalyticsTouchable>
    )}
  </View>
);

/**
 * The edit picture takes 18 plus a margin of 4 on both sides, so 26; the `hitSlop` of 8 extends
 * the area for a press to 42.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 16 },
  text: { fontSize: fontSizes.subtitle, fontWeight: 'bold' },
  edit: { width: 18, height: 18, margin: 4 },
});
