/*
 * Frames the upload pages: a signed-in page with one card that holds a heading, notes, the
 * caller's content and the step buttons. The calling page owns the state and steers the frame with
 * two flags, one that holds back the buttons and one that replaces the card's whole content with a
 * closing message. Props that the frame doesn't use itself are passed on to the step buttons.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PageHandle } from '#/chrome/PageFrame';
import { SignedInPage } from '#/chrome/SignedInPage';
import type { AppNavigation } from '#/core/navigation/types';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { AppText } from '#/ui/AppText';
import { FormCard } from '#/ui/FormCard';
import { StandaloneButton } from '#/ui/StandaloneButton';
import { StepButtons, type StepButtonsProps } from '#/ui/StepButtons';
import { formStyles } from '#/ui/styles/formStyles';
import { fontSizes, palette } from '#/ui/styles/palette';

interface Props extends StepButtonsProps, Pick<ScreenWrapperProps, 'makeAPICall'> {
  navigation: AppNavigation;
  title: string;
  heading: string;
  /**
   * Each note is its own React key, so the texts must differ.
   */
  notes?: string[];
  /** Hides the buttons until the list of documents has loaded, as it would push them down. */
  isLoading?: boolean;
  /** The documents have been uploaded, and no other page follows. */
  isDone?: boolean;
  /**
   * Shown while loading too, since that flag affects only the buttons. Once the page is done, the
   * content is no longer rendered.
   */
  children: ReactNode;
  ref?: Ref<PageHandle>;
}

/** The frame of every page where customers upload documents. */
export const DocumentsPage = ({
  navigation,
  makeAPICall,
  title,
  heading,
  notes = [],
  isLoading,
  isDone,
  children,
  ref,
  ...buttons
}: Props) => (
  <SignedInPage ref={ref} title={title} navigation={navigation} makeAPICall={makeAPICall}>
    <FormCard style={styles.card}>
      {isDone ? (
        <Done onPressHome={() => navigation.navigate('SendMoneyForRegUser')} />
      ) : (
        <>
          <View style={styles.head}>
            <AppText role="heading" aria-level={2} style={styles.heading}>
              {heading}
            </AppText>
            {notes.map((note) => (
              <AppText key={note} style={formStyles.note}>
                {note}
              </AppText>
            ))}
          </View>
          {children}
          {!isLoading && <StepButtons {...buttons} />}
        </>
      )}
    </FormCard>
  </SignedInPage>
);

/**
 * Replaces the form, so that nothing can be submitted again; its button is the way onward from the
 * card.
 */
const Done = ({ onPressHome }: { onPressHome: () => void }) => (
  <>
    <AppText role="status" style={styles.done}>
      You are not required to upload any more document.
    </AppText>
    <StandaloneButton onPress={onPressHome}>Back to Home</StandaloneButton>
  </>
);

/**
 * The gap separates the direct children of the card. The content is placed there without a
 * wrapper, so each element the caller passes is spaced like the heading and the buttons.
 */
const styles = StyleSheet.create({
  card: { gap: 24 },
  head: { gap: 8 },
  heading: { fontSize: fontSizes.subtitle, fontWeight: 'bold', color: palette.darkBlue },
  done: { textAlign: 'center', fontSize: fontSizes.body },
});
