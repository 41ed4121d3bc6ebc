import { getNativeDeviceInfo } from '#/core/platform/deviceInfo';
import { ask } from '#/core/screen/ask';
import { Refusal } from '#/core/screen/failures';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import { generateCaptcha, verifyCaptcha } from '#/core/transport/sessionRequests';
import { askAs, type TokenOwner } from '#/core/transport/csrfToken';
import { createFormData } from './loginForm';
import {
  loginService,
  preLoginService,
  type LoginReply,
  type PreLoginReply,
} from './loginRequests';
import { asLogin, makeLoginId, passwordLogin, type Login } from './loginSession';

/** The service rejected the user id or the password. */
export class LoginRefused extends Refusal {
  /** For the biometric login: the stored password is no longer valid. */
  readonly isPasswordWrong: boolean;

  constructor({ message, incorrectPassword }: LoginReply) {
    super(message);
    this.isPasswordWrong = incorrectPassword === true;
  }

  /** After the second and third failure in a row the next attempt needs a captcha. */
  get needsCaptcha() {
    return /[23]unsuccessful/.test(this.message.replace(/\s/g, ''));
  }
}

interface PasswordLogin extends Login {
  preLogin: PreLoginReply;
  /** The customer still has to complete the registration, and gets no one-time password. */
  isTemporary: boolean;
}

/** Begins a login by password. Set `isBiometric` if the device's biometrics released it. */
export async function signInByPassword(
  makeAPICall: MakeAPICall,
  owner: TokenOwner,
  password: string,
  { isBiometric = false } = {},
): Promise<PasswordLogin> {
  const { userId } = owner;
  const encodedUserId = encodeBase64(userId);
  const token = { valueType: isBiometric ? 'E' : 'U' } as const;

  const preLogin = await askAs(makeAPICall, owner, preLoginService(encodedUserId), token);
  const isKnown = ['EXISTINGUSER', 'NEWUSER'].includes(preLogin.customerLoginType ?? '');
  const isTemporary = !isBiometric && !isKnown;
  const sessionId = makeLoginId();
  const form = createFormData(
    { userId, password, randomText: preLogin.ranstring ?? '', sessionId, isBiometric },
    await getNativeDeviceInfo(),
  );
  const name = isTemporary ? 'TempLoginService' : 'LoginService';
  const reply = await askAs(makeAPICall, owner, loginService(form, encodedUserId, name), token);
  if (reply.loginStatus !== true || !reply.TokenId) throw new LoginRefused(reply);
  const { identity, values, context } = passwordLogin(reply, reply.TokenId, sessionId);
  const typed = isBiometric ? {} : { lastLoginTime: reply.LastLoginTime, password };
  return { identity, values, context: { ...context, ...typed }, preLogin, isTemporary };
}

export interface Captcha {
  id?: string;
  /** A JPEG image in Base64. */
  image?: string;
}

/** Fetches a captcha for the next attempt; undefined if the service returns none. */
export async function fetchCaptcha(
  makeAPICall: MakeAPICall,
  owner: TokenOwner,
): Promise<Captcha | undefined> {
  const answer = await askAs(makeAPICall, owner, generateCaptcha(encodeBase64(owner.userId)));
  const { status, captcharefid, image } = answer;
  return isSuccess(status) ? { id: captcharefid, image } : undefined;
}

/** Checks the typed captcha. Call once the password has been accepted. */
export async function isCaptchaRight(
  makeAPICall: MakeAPICall,
  login: Login,
  { id }: Captcha,
  typed: string,
): Promise<boolean> {
  const request = verifyCaptcha(login.identity.CUSTID, id, typed);
  const { status } = await ask(makeAPICall, asLogin(login, request));
  return isSuccess(status);
}
