/*
 * Draws a strip with a login tab and a sign-up tab, and holds no state of its own. The parent says
 * through isSignUp which one is selected, and a press only calls back, so the highlight moves when
 * the parent passes a new value.
 */
import { StyleSheet, View } from 'react-native';
import { messages } from '#/core/tables/messages';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';
import { fontSizes, palette } from '#/ui/styles/palette';

interface Props {
  isSignUp: boolean;
  onPressLogin: () => void;
  onPressSignUp: () => void;
}

/** The two ways into the app. */
export const RegistrationTabs = ({ isSignUp, onPressLogin, onPressSignUp }: Props) => (
  <View role="tablist" style={styles.tabs}>
    <Tab
      label={messages.LOGIN}
      nativeID="tab_login"
      isSelected={!isSignUp}
      onPress={onPressLogin}
    />
    <Tab
      label={messages.SIGN_UP}
      nativeID="tab_signup"
      isSelected={isSignUp}
      onPress={onPressSignUp}
    />
  </View>
);

interface TabProps {
  label: string;
  nativeID: string;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * Takes out label and isSelected and passes the rest on. The spread comes first, so the role, the
 * selected state and the style set here win over it.
 */
const Tab = ({ label, isSelected, ...props }: TabProps) => (
  <AnalyticsTouchable
    {...props}
    accessibilityRole="tab"
    aria-selected={isSelected}
    style={[styles.tab, isSelected && styles.selected]}
  >
    <AppText style={[styles.label, isSelected && styles.selectedLabel]}>{label}</AppText>
  </AnalyticsTouchable>
);

/**
 * An unselected tab has no background of its own, so the grey of the strip shows through.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', padding: 4, borderRadius: 8, backgroundColor: '#eef0f4' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 44, borderRadius: 6 },
  selected: { backgroundColor: palette.white, boxShadow: '0 1px 4px rgba(24, 35, 64, 0.2)' },
  label: { fontSize: fontSizes.body },
  selectedLabel: { fontWeight: 'bold', color: palette.darkBlue },
});
