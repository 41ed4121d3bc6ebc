import { Refusal } from '#/core/screen/failures';
import { messages } from '#/core/tables/messages';
import { isSuccess, type ApiResponse } from '#/core/transport/request';
import { CodeDialog } from '#/ui/CodeDialog';
import { CODE_NOT_VERIFIED, type CodeRules } from '#/ui/codeRules';

interface Props {
  rules?: CodeRules;
  /** The error for a wrong code. */
  wrongCode?: string;
  verify: (code: string) => Promise<ApiResponse>;
  resend: () => Promise<ApiResponse | undefined>;
  firstButton?: 'resend' | 'submit';
  onVerified: () => void;
  /** Called when the customer closes it, after a lost response, or too long in the background. */
  onClose: () => void;
}

const profileRules: CodeRules = {
  validity: 600,
  staysAtEnd: true,
  backgroundLimit: 900,
  submitsWhenFilled: true,
  closesWhenLost: true,
};

/** Verifies a customer's mobile number, for the profile or, with other `rules`, for a new MPIN. */
export const ProfileCodeDialog = ({
  rules = profileRules,
  wrongCode = CODE_NOT_VERIFIED,
  firstButton = 'submit',
  verify,
  resend,
  onVerified,
  onClose,
}: Props) => (
  <CodeDialog
    rules={rules}
    firstButton={firstButton}
    text={messages.PLEASE_ENTER_6DIGIT_OTP}
    ids={{
      close: 'my_profile_close_otp_btn',
      resend: 'my_profile_resend_otp',
      submit: 'my_profile_otp_confirm',
    }}
    verify={async (code) => {
      const { status } = await verify(code);
      if (!isSuccess(status)) throw new Refusal(wrongCode);
    }}
    onVerified={onVerified}
    resend={async () => {
      const reply = await resend();
      if (!isSuccess(reply?.status)) throw new Refusal(reply?.message);
    }}
    onClose={onClose}
    isInPage
  />
);
