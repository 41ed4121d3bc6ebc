/*
 * Lays out one step of a longer form inside the page for signed-in customers. A card holds an
 * optional heading with its picture, then the children, then the step buttons. Props that the
 * layout does not use itself are collected and handed to the buttons, so a prop added to
 * `StepButtonsProps` reaches them without a change here.
 */
import type { ReactNode, Ref } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import type { AppNavigation } from '#/core/navigation/types';
import { AppText } from '#/ui/AppText';
import { FormCard } from '#/ui/FormCard';
import { StepButtons, type StepButtonsProps } from '#/ui/StepButtons';
import { fontSizes } from '#/ui/styles/palette';
import type { PageHandle } from './PageFrame';
import { SignedInPage } from './SignedInPage';

interface Props extends StepButtonsProps, Pick<ScreenWrapperProps, 'makeAPICall'> {
  navigation: AppNavigation;
  title: string;
  heading?: string;
  /**
   * Shown only beside a `heading`; without one the whole heading row is left out, picture
   * included.
   */
  picture?: ImageSourcePropType;
  children: ReactNode;
  /**
   * Goes on to `SignedInPage`, so the caller gets the handle of the page, not of the card.
   */
  ref?: Ref<PageHandle>;
}

/** The layout of a page that is one step of a longer form. */
export const FormStep = ({
  navigation,
  makeAPICall,
  title,
  heading,
  picture,
  children,
  ref,
  ...buttons
}: Props) => (
  <SignedInPage ref={ref} title={title} navigation={navigation} makeAPICall={makeAPICall}>
    <FormCard>
      {heading && (
        <View style={styles.heading}>
          {picture && <Image source={picture} style={styles.picture} />}
          <AppText role="heading" aria-level={2} style={styles.text}>
            {heading}
          </AppText>
        </View>
      )}
      {children}
      <StepButtons {...buttons} />
    </FormCard>
  </SignedInPage>
);

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 22, height: 22 },
  text: { fontSize: fontSizes.subtitle, fontWeight: 'bold' },
});
