import { Refusal } from '#/core/screen/failures';
import { messages } from '#/core/tables/messages';
import { type ApiResponse, isSuccess } from '#/core/transport/request';
import { CodeDialog } from '#/ui/CodeDialog';
import type { CodeRules } from '#/ui/codeRules';

interface Props {
  /** What the customer reads of a wrong code. */
  wrongCode: string;
  /** A check without an answer closes the view. */
  closesWhenLost?: boolean;
  verify: (code: string) => Promise<ApiResponse>;
  resend: () => Promise<ApiResponse | undefined>;
  onVerified: () => void;
  onClose: () => void;
}

/** The service decides about a code that comes late. */
const rules: CodeRules = { validity: 600, staysAtEnd: true, submitsWhenFilled: true };

/** Asks for the one-time password that goes before a new MPIN. */
export const MpinOtp = ({
  wrongCode,
  closesWhenLost,
  verify,
  resend,
  onVerified,
  onClose,
}: Props) => (
  <CodeDialog
    rules={{ ...rules, closesWhenLost }}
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
