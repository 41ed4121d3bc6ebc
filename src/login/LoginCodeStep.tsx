import { use, useEffect, useState } from 'react';
import { AppContext } from '#/core/AppContext';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { endSession } from '#/core/session';
import { clearStorageOf } from '#/core/store/clearStorage';
import type { ServiceId } from '#/core/store/deviceStore';
import { belongsToOtherSession } from '#/core/store/tabSession';
import { codeOwnerOf } from './loginCode';
import type { Login } from './loginSession';
import { postLoginCall, type LoginWay } from './postLogin';
import { TwoFactorOtp } from './TwoFactorOtp';

/** An accepted login that waits for its one-time password. */
export interface WaitingLogin {
  login: Login;
  way: LoginWay;
  /** The id of the first code that was sent. */
  otpID: ServiceId;
}

interface Props extends ScreenWrapperProps {
  waiting: WaitingLogin;
  /** Shows the login form again. */
  hideCode: () => void;
}

/** Asks for the one-time password of a login, then opens the customer's first page. */
function LoginCodeStep({ makeAPICall, measure, waiting, hideCode }: Props) {
  const context = use(AppContext);
  const { login, way } = waiting;
  const [otpID, setOtpID] = useState(waiting.otpID);

  // However this view closes, a login that hasn't opened a page by then is abandoned.
  useEffect(() => () => endUnlessSignedIn(login), [login]);

  return (
    <TwoFactorOtp
      makeAPICall={makeAPICall}
      measure={measure}
      regFlag="Login"
      owner={codeOwnerOf(login)}
      otpID={otpID}
      setOtpID={setOtpID}
      onVerifyOTPSuccess={() => void postLoginCall({ makeAPICall, context, hideCode }, login, way)}
      dismissOTPView1={hideCode}
    />
  );
}

function endUnlessSignedIn({ identity, values }: Login) {
  if (!belongsToOtherSession(values.auth_token)) return;
  const { CUSTID: custId, RESCOUNTRYID: countryId, LOGIN_ID: loginId, USER_ID: userId } = identity;
  void endSession({ custId, countryId, loginId, userId, authToken: values.auth_token });
  // Removes what the login's requests have stored, unless somebody has signed in by now.
  void clearStorageOf(undefined);
}

/** Wrapped so that it has its own `makeAPICall`, whose requests end when the view closes. */
export default hocComponentFetcherWithLoader()(LoginCodeStep);
