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

/** The service did not accept the user id and password. */
export class LoginRefused extends Refusal {
  /** The biometric login learns from it that the kept password no longer holds. */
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
  /** The customer still has steps of the registration to do, and gets no one-time password. */
  isTemporary: boolean;
}

/** Has the service check a user id and password. A biometric login takes the password from the device. */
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
  /** A JPEG picture in Base64. */
  image?: string;
}

/** A new captcha for the next attempt; nothing when the service gives none. */
export async function fetchCaptcha(
  makeAPICall: MakeAPICall,
  owner: TokenOwner,
): Promise<Captcha | undefined> {
  const answer = await askAs(makeAPICall, owner, generateCaptcha(encodeBase64(owner.userId)));
  const { status, captcharefid, image } = answer;
  return isSuccess(status) ? { id: captcharefid, image } : undefined;
}

/** Whether the customer has read the captcha; asked once the password is accepted. */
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
