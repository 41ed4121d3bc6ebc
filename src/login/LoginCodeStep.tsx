import { use, useState } from 'react';
import { AppContext } from '#/core/AppContext';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import type { ServiceId } from '#/core/store/deviceStore';
import type { PrimaryDetail } from './loginSession';
import { postLoginCall, type LoginWay } from './postLogin';
import { TwoFactorOtp } from './TwoFactorOtp';

/** A login that waits for its code. */
export interface WaitingLogin {
  identity: PrimaryDetail;
  way: LoginWay;
  /** The id of the code that was sent first. */
  otpID: ServiceId;
}

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall' | 'measure'> {
  login: WaitingLogin;
  /** Puts the login form back. */
  hideCode: () => void;
}

/** Asks for the code of a login, and then leads the customer to the first page. */
export function LoginCodeStep({ makeAPICall, measure, login, hideCode }: Props) {
  const context = use(AppContext);
  const [otpID, setOtpID] = useState(login.otpID);
  const { identity, way } = login;
  return (
    <TwoFactorOtp
      makeAPICall={makeAPICall}
      measure={measure}
      regFlag="Login"
      otpID={otpID}
      setOtpID={setOtpID}
      onVerifyOTPSuccess={() =>
        void postLoginCall({ makeAPICall, context, hideCode }, identity, way)
      }
      dismissOTPView1={hideCode}
    />
  );
}
