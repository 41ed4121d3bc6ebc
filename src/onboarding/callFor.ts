import type { MakeAPICall } from '#/core/transport/request';
import type { SignUp } from './begunSignUp';

/** Sends requests for a sign-up, which has its own token and nothing to do with the session in the store. */
export const callFor = ({ values }: SignUp, makeAPICall: MakeAPICall): MakeAPICall =>
  Object.assign<MakeAPICall, Pick<MakeAPICall, 'visits'>>(
    (request, ...callbacks) =>
      makeAPICall({ authToken: values.auth_token, ...request }, ...callbacks),
    { visits: makeAPICall.visits },
  );
