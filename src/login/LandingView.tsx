/*
 * Lays out the logo, globe, buttons and version in one scrolling column, sized from the window. It
 * keeps no state of its own: presses go to the callbacks of the page that renders it.
 */
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import globe from '#/assets/images/globe.webp';
import { Logo } from '#/chrome/Logo';
import { AppText } from '#/ui/AppText';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { fontSizes } from '#/ui/styles/palette';
import { WhiteOrangeButton } from '#/ui/WhiteOrangeButton';

interface Props {
  /** The app's version; null if the platform reports none. */
  version: string | null;
  onPressLogin: () => void;
  onPressSignUp: () => void;
}

const TABLET_WIDTH = 600;

/** The content of the phone apps' first page. */
export function LandingView({ version, onPressLogin, onPressSignUp }: Props) {
  // Follows window changes, so rotation or a split screen lays the view out again.
  const { width, height } = useWindowDimensions();
  // The shorter side decides, so turning the device doesn't change the size: 390 by 844 gives 300
  // either way up, while 768 by 1024 gives 500.
  const globeSize = Math.min(width, height) < TABLET_WIDTH ? 300 : 500;
  return (
    <SafeAreaView style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Logo width={Math.min(350, width - 48)} height={95} />
        <Image
          source={globe}
          accessible={false}
          style={[styles.globe, { width: globeSize, height: globeSize }]}
        />
        <View style={styles.buttons}>
          <OrangeGradientButton nativeID="landing_login" onPress={onPressLogin}>
            Login
          </OrangeGradientButton>
          <WhiteOrangeButton nativeID="landing_signup" onPress={onPressSignUp}>
            Sign up
          </WhiteOrangeButton>
        </View>
        {version && <AppText style={styles.version}>v{version}</AppText>}
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * The content grows to the full height and spreads its items; if it is taller, it scrolls. Its
 * padding of 24 on both sides is the 48 taken off the logo's width, so a window 390 wide gives a
 * logo of 342.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: 16,
    padding: 24,
  },
  globe: { maxWidth: '100%', resizeMode: 'contain' },
  buttons: { width: '100%', maxWidth: 500, gap: 16 },
  version: { fontSize: fontSizes.note },
});
