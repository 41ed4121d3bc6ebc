import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import type { AppNavigation } from '#/core/navigation/types';
import { AppText } from '#/ui/AppText';
import { StepButtons, type StepButtonsProps } from '#/ui/StepButtons';
import { contentStyles } from '#/ui/styles/contentStyles';
import { formStyles } from '#/ui/styles/formStyles';
import { fontSizes } from '#/ui/styles/palette';
import { responsive } from '#/ui/styles/responsive';
import { SignedInPage } from './SignedInPage';

interface Props extends StepButtonsProps, Pick<ScreenWrapperProps, 'makeAPICall' | 'measure'> {
  navigation: AppNavigation;
  title: string;
  heading?: string;
  picture?: ImageSourcePropType;
  children: ReactNode;
}

/** The frame of a page that is one step of a longer form. */
export const FormStep = ({
  navigation,
  makeAPICall,
  measure,
  title,
  heading,
  picture,
  children,
  ...buttons
}: Props) => (
  <SignedInPage title={title} navigation={navigation} makeAPICall={makeAPICall}>
    <View style={responsive(contentStyles, 'page', measure)}>
      <View style={[contentStyles.card, responsive(formStyles, 'card', measure)]}>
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
      </View>
    </View>
  </SignedInPage>
);

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 22, height: 22 },
  text: { fontSize: fontSizes.subtitle, fontWeight: 'bold' },
});
