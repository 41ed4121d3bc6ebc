import { Refusal } from '#/core/screen/failures';
import { messages } from '#/core/tables/messages';
import { isSuccess, type ApiResponse } from '#/core/transport/request';
import { CodeDialog } from '#/ui/CodeDialog';
import { CODE_NOT_VERIFIED, type CodeRules } from '#/ui/codeRules';

interface Props {
  verify: (code: string) => Promise<ApiResponse>;
  resend: () => Promise<ApiResponse>;
  onVerified: () => void;
  /** Closed by the customer, by a lost answer, or by too long a time in the background. */
  onClose: () => void;
}

const rules: CodeRules = {
  validity: 600,
  staysAtEnd: true,
  backgroundLimit: 900,
  submitsWhenFilled: true,
  closesWhenLost: true,
};

/** Proves the mobile number of a profile, in the place of the profile's cards. */
export const ProfileCodeDialog = ({ verify, resend, onVerified, onClose }: Props) => (
  <CodeDialog
    rules={rules}
    text={messages.PLEASE_ENTER_6DIGIT_OTP}
    ids={{
      close: 'my_profile_close_otp_btn',
      resend: 'my_profile_resend_otp',
      submit: 'my_profile_otp_confirm',
    }}
    verify={async (code) => {
      const { status } = await verify(code);
      if (!isSuccess(status)) throw new Refusal(CODE_NOT_VERIFIED);
    }}
    onVerified={onVerified}
    resend={async () => {
      const { status, message } = await resend();
      if (!isSuccess(status)) throw new Refusal(message);
    }}
    onClose={onClose}
    isInPage
  />
);
