import { type ReactNode, use, useEffect, useMemo, useState } from 'react';
import { replaceWithFirstPassword } from '#/chrome/openRegistration';
import { AppContext } from '#/core/AppContext';
import type { ScreenNavigation } from '#/core/navigation/types';
import { getPrefData, isSet } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import type { MakeAPICall } from '#/core/transport/request';
import { getSignUp, kindOf, lacksLogin, resumeSignUp, type SignUp } from './begunSignUp';
import { withSignUpToken } from './withSignUpToken';
import { UNFINISHED } from './registration';

/** The props of a step after the first password. Its requests carry the sign-up's own token. */
export interface SignUpStepProps {
  signUp: SignUp;
  makeAPICall: MakeAPICall;
}

interface Props extends Pick<SignUpStepProps, 'makeAPICall'> {
  /** The step sends the password, which is lost when the page is reloaded. */
  needsPassword?: boolean;
  navigation: ScreenNavigation;
  children: (step: SignUpStepProps) => ReactNode;
}

/**
 * Renders a step that follows the first password. Visitors who come by the address or by Back, and
 * haven't got that far, see the registration page instead.
 */
export function RequireSignUp({ needsPassword, navigation, makeAPICall, children }: Props) {
  const { ShowToast } = use(AppContext);
  const [signUp, setSignUp] = useState(() => {
    const begun = getSignUp();
    return begun?.pword ? begun : undefined;
  });
  const step = useMemo(
    () => signUp && { signUp, makeAPICall: withSignUpToken(signUp, makeAPICall) },
    [signUp, makeAPICall],
  );

  useEffect(() => {
    if (signUp) return;
    const enter = async () => {
      const isProved = isSet(await getPrefData(StorageKey.SIGNUP_OTP_VERIFIED));
      const begun = isProved ? await resumeSignUp() : undefined;
      if (begun && !needsPassword) {
        setSignUp(begun);
        return;
      }
      const cstType = kindOf(begun);
      if (begun && lacksLogin(begun)) {
        replaceWithFirstPassword(cstType);
        return;
      }
      navigation.replace('Registration', { cstType });
      if (isProved) ShowToast({ message: UNFINISHED });
    };
    void enter();
  }, [signUp, needsPassword, navigation, ShowToast]);

  return step ? children(step) : null;
}
