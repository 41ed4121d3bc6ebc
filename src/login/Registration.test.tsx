/*
 * Runs the real page inside the real navigator, while its views are replaced by plain texts that
 * call the callbacks they receive. A press on such a text thus stands for a finished step, and the
 * test sees which pane the page opens next. `App` supplies a working context and hands its latest
 * value to the tests through `context`. The three tests cover switching tabs, the path of a
 * sign-up and the path of a password recovery.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { openLogin } from '#/chrome/openRegistration';
import { AppContext, initialContext, type AppContextValue } from '#/core/AppContext';
import { navigate } from '#/core/navigation/NavigationService';
import { Navigator } from '#/app/Navigator';
import { serviceForTests } from '../../service/serviceForTests';
import type {
  ForgotPasswordFormProps,
  SignUpFormProps,
  SignupOtpVerificationProps,
  SignupSetPasswordProps,
} from './registrationPanes';

/**
 * The prefix `mock` matters: Jest moves `jest.mock` above the other code and lets its factories
 * refer to outer variables only if they are named so.
 */
const mockLink = (label: string, onPress?: () => void) => <Text onPress={onPress}>{label}</Text>;

// `requireActual` puts the page under test among the screens; the others need only enough to be
// recognised.
jest.mock('#/app/screens', () => ({
  screens: {
    HomePage: () => null,
    Registration: jest.requireActual('./Registration').default,
    PersonalDetail: () => mockLink('About you'),
  },
}));

jest.mock('./Login', () => ({ Login: () => mockLink('The login form') }));

/** Stand-ins for the views, which only call what the page passes to them. */
jest.mock('./panes', () => ({
  ResetPasswordLink: jest.requireActual('#/credentials/recovery/ResetPasswordLink').default,
  // The label differs for a business, which shows whether the page passed `cstType` on to the
  // form.
  SignUpForm: ({ showOTPView, isBusiness }: SignUpFormProps) =>
    mockLink(isBusiness ? 'Send the business' : 'Send the sign-up', showOTPView),
  SignupOtpVerification: (props: SignupOtpVerificationProps) =>
    mockLink('Enter the code', () => {
      // The code view closes before the password opens, so the test covers both callbacks in this
      // order.
      props.dismissOTPView1();
      props.showPasswordView1();
    }),
  SignupSetPassword: ({ navigateToAmtTransferPage }: SignupSetPasswordProps) =>
    mockLink('Set the password', navigateToAmtTransferPage),
  // Two separate links, so that a test can close the code first and report the outcome later.
  ForgotPasswordForm: ({ dismissOTPView1, updateParentState }: ForgotPasswordFormProps) => (
    <>
      {mockLink('Close the code', dismissOTPView1)}
      {mockLink('Replace the password', () =>
        updateParentState({ showResetLink: true, otpText: 'Done!' }),
      )}
    </>
  ),
}));

serviceForTests();
let context: AppContextValue;

/**
 * Starts with values of an earlier customer, so that a test can see the page remove them.
 */
function App() {
  const [state, setState] = useState<AppContextValue>({
    ...initialContext,
    senderAmt: 500,
    kycRefNo: 'of the customer before',
  });
  // Merges each update into the latest state, so several updates in a row add up. The callback
  // runs at once, without waiting for the render.
  const setContext: AppContextValue['setContext'] = (update, callback) => {
    setState((earlier) => ({ ...earlier, ...update }));
    callback?.();
  };
  const ShowToolBarHeader: AppContextValue['ShowToolBarHeader'] = ({ header }) =>
    setContext({ toolbarHeaderName: header });
  const value = { ...state, setContext, ShowToolBarHeader };
  // Without a list of dependencies the effect runs after every render, which keeps `context` up to
  // date.
  useEffect(() => {
    context = value;
  });
  return (
    <AppContext value={value}>
      <Navigator start={{ endsSession: false }} onNavigate={() => {}} />
    </AppContext>
  );
}

async function openPage() {
  await render(<App />);
  await act(async () => navigate('Registration'));
  await screen.findByText('The login form');
}

/**
 * Waits until the text appears, as a pane may open only after the previous press has taken effect.
 */
const press = async (name: string) => userEvent.press(await screen.findByText(name));
const tab = (name: string) => screen.getByRole('tab', { name });

test('a visitor starts without earlier values and can switch between login and sign-up', async () => {
  await openPage();
  expect(context).toMatchObject({ senderAmt: undefined, kycRefNo: undefined });
  expect(screen.getByRole('heading', { name: 'Login' })).toBeOnTheScreen();

  await userEvent.press(tab('Sign Up'));
  await screen.findByText('Send the sign-up');
  expect(screen.getByRole('heading', { name: 'Sign Up' })).toBeOnTheScreen();

  // Unless another pane is requested, the page keeps what the visitor has typed.
  await act(async () => context.setContext({ lastLoginTime: 'now' }));
  await act(async () => navigate('Registration'));
  expect(tab('Sign Up')).toBeSelected();

  // This time a pane is requested, so the page must leave the sign-up.
  await act(async () => openLogin());
  expect(tab('Login')).toBeSelected();
});

test('sign-up leads from the form to the code, the password and the personal details', async () => {
  await openPage();
  // `currentScreen` is left over from a recovery, which must not react to the sign-up's code.
  const params = {
    showScreen: true,
    cstType: 'business',
    currentScreen: 'forgot_password',
  } as const;
  await act(async () => navigate('Registration', params));
  await press('Send the business');
  await press('Enter the code');
  await press('Set the password');
  await screen.findByText('About you');
});

test('a password recovery continues after the code view closes, and ends at the login', async () => {
  await openPage();
  await act(async () => navigate('Registration', { showForgotpassword: true }));
  await press('Close the code');
  // The heading names the login during a recovery too, since it depends on `SignUpView` and not on
  // the pane.
  expect(screen.getByRole('heading', { name: 'Login' })).toBeOnTheScreen();
  // Finding this link proves that the recovery form is still open after its code was closed.
  await press('Replace the password');
  await screen.findByText('Done!');
  // The link belongs to the real `ResetPasswordLink`, which the mock of the panes lets through.
  await press('Back to Login');
  await screen.findByText('The login form');
});
