import type { ServiceId } from '#/core/store/deviceStore';
import { visitorServiceNames } from '#/core/tables/visitorServiceNames';
import { type ApiResponse, type Request, postOpenly, postAs, post } from './request';

export interface CsrfAnswer extends ApiResponse {
  csrfToken?: string;
}

/** What the `valueName` of a CSRF-token request is: e-mail, user, mobile, lead or tracking number. */
export type CsrfValueType = 'E' | 'U' | 'M' | 'L' | 'T' | '';

/** Asks for the CSRF token of an identifier (in the form of `encodeBase64`). */
export const getCSRF = (
  valueName: string,
  instanceId: ServiceId | undefined,
  // The service knows both spellings.
  type: 'REGISTRATION' | 'REGIISTRATION' | 'TRACKNO',
  valueType: CsrfValueType,
): Request<CsrfAnswer> =>
  postOpenly(
    '/commons/CsrfToken',
    { valueName, instanceId, type, valueType },
    visitorServiceNames.CSRF_TOKEN,
  );

export interface CaptchaAnswer extends ApiResponse {
  /** A JPEG picture in Base64. */
  image?: string;
  captcharefid?: string;
}

/** Asks for a captcha for a user id (in the form of `encodeBase64`). */
export const generateCaptcha = (userId: string): Request<CaptchaAnswer> =>
  postAs(userId, '/login/generateCaptcha', {}, 'Generate Captcha');

/** Checks what the customer read in the captcha. */
export const verifyCaptcha = (
  custId: ServiceId | undefined,
  captchaRefId: string | undefined,
  userCaptcha: string,
): Request =>
  post(
    '/login/verifyCaptcha',
    { tvocustid: custId, captcharefid: captchaRefId, userCaptcha },
    visitorServiceNames.VERIFY_CAPTCHA,
  );
