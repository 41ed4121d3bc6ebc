import type { Customer } from '#/core/customer';
import { ask } from '#/core/screen/ask';
import type { MakeAPICall } from '#/core/transport/request';
import { ProfileCodeDialog } from '#/profile/mobileCode/ProfileCodeDialog';
import { resendD2DOTP, VerifyD2DOTP } from './migratedRequests';

interface Props {
  customer: Customer;
  mobileNo: string;
  emailId: string;
  makeAPICall: MakeAPICall;
  /** The number is the customer's. */
  onVerified: () => void;
  /** Puts the profile back. */
  onClose: () => void;
}

/** Has the customer prove the mobile number of the profile. */
export function D2dOtpView({ customer, mobileNo, emailId, makeAPICall, ...outcome }: Props) {
  const owner = { customer, email: emailId, mobile: mobileNo };
  return (
    <ProfileCodeDialog
      {...outcome}
      verify={(code) => ask(makeAPICall, VerifyD2DOTP(owner, code))}
      resend={() => ask(makeAPICall, resendD2DOTP(owner))}
    />
  );
}
