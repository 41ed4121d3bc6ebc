import type { MakeAPICall } from '#/core/transport/request';
import type { SignUp } from './begunSignUp';

/** Returns a `makeAPICall` that sends the sign-up's own token instead of the stored session's. */
export const withSignUpToken = ({ values }: SignUp, makeAPICall: MakeAPICall): MakeAPICall =>
  Object.assign<MakeAPICall, Pick<MakeAPICall, 'visits'>>(
    (request, ...callbacks) =>
      makeAPICall({ authToken: values.auth_token, ...request }, ...callbacks),
    { visits: makeAPICall.visits },
  );
