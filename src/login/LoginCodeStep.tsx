import { use, useEffect, useState } from 'react';
import { AppContext } from '#/core/AppContext';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { endSession } from '#/core/session';
import { clearStorageOf } from '#/core/store/clearStorage';
import type { ServiceId } from '#/core/store/deviceStore';
import { isOfAnother } from '#/core/store/ownSession';
import { codeOwnerOf } from './loginCode';
import type { Login } from './loginSession';
import { postLoginCall, type LoginWay } from './postLogin';
import { TwoFactorOtp } from './TwoFactorOtp';

/** A login that waits for its code. */
export interface WaitingLogin {
  login: Login;
  way: LoginWay;
  /** The id of the code that was sent first. */
  otpID: ServiceId;
}

interface Props extends ScreenWrapperProps {
  waiting: WaitingLogin;
  /** Puts the login form back. */
  hideCode: () => void;
}

/** Asks for the code of a login, and then leads the customer to the first page. */
function LoginCodeStep({ makeAPICall, measure, waiting, hideCode }: Props) {
  const context = use(AppContext);
  const { login, way } = waiting;
  const [otpID, setOtpID] = useState(waiting.otpID);

  // However the view closes: a login that has opened no page by then has come to nothing.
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
  if (!isOfAnother(values.auth_token)) return;
  const { CUSTID: custId, RESCOUNTRYID: countryId, LOGIN_ID: loginId, USER_ID: userId } = identity;
  void endSession({ custId, countryId, loginId, userId, authToken: values.auth_token });
  // What the requests of the login have stored, unless somebody has signed in by now.
  void clearStorageOf(undefined);
}

/** With requests of its own, which end when it closes. */
export default hocComponentFetcherWithLoader()(LoginCodeStep);
