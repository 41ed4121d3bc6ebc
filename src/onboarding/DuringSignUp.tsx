import { type ReactNode, use, useEffect, useMemo, useState } from 'react';
import { AppContext } from '#/core/AppContext';
import type { ScreenNavigation } from '#/core/navigation/types';
import { getPrefData, isSet } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import type { MakeAPICall } from '#/core/transport/request';
import { callFor, getSignUp, type SignUp } from './begunSignUp';

export const UNFINISHED = 'Please log in to complete your registration.';

/** What a step after the first password works with. Its requests go out in the name of the sign-up. */
export interface SignUpStepProps {
  signUp: SignUp;
  makeAPICall: MakeAPICall;
}

interface Props extends Pick<SignUpStepProps, 'makeAPICall'> {
  navigation: ScreenNavigation;
  children: (step: SignUpStepProps) => ReactNode;
}

/**
 * Opens a step that needs the first password. Whoever comes without one, by the address or by Back, finds
 * the registration page in its place.
 */
export function DuringSignUp({ navigation, makeAPICall, children }: Props) {
  const { ShowToast } = use(AppContext);
  const [signUp] = useState(getSignUp);
  const step = useMemo(
    () => signUp?.pword && { signUp, makeAPICall: callFor(signUp, makeAPICall) },
    [signUp, makeAPICall],
  );

  useEffect(() => {
    if (step) return;
    const page = 'Registration';
    navigation.dispatch({ type: 'ReplaceSignedInScreen', routeName: page, key: page });
    // A page that is loaded again has lost the password.
    void getPrefData(StorageKey.SIGNUP_OTP_VERIFIED).then((isProved) => {
      if (isSet(isProved)) ShowToast({ message: UNFINISHED });
    });
  }, [step, navigation, ShowToast]);

  return step ? children(step) : null;
}
