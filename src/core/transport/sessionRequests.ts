import type { ServiceId } from '#/core/store/deviceStore';
import { serviceNames } from '#/core/tables/serviceNames';
import { Types, type ApiResponse, type Request } from './request';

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
): Request<CsrfAnswer> => ({
  url: '/commons/CsrfToken',
  type: Types.POST,
  payload: { valueName, instanceId, type, valueType },
  tag: serviceNames.CSRF_TOKEN,
  authRequired: false,
});

export interface CaptchaAnswer extends ApiResponse {
  /** A JPEG picture in Base64. */
  image?: string;
  captcharefid?: string;
}

/** Asks for a captcha for a user id (in the form of `encodeBase64`). */
export const generateCaptcha = (userId: string): Request<CaptchaAnswer> => ({
  url: '/login/generateCaptcha',
  type: Types.POST,
  payload: {},
  tag: 'Generate Captcha',
  authRequired: false,
  userId,
  csrfToken: true,
});

/** Checks what the customer read in the captcha. */
export const verifyCaptcha = (
  custId: ServiceId | undefined,
  captchaRefId: string | undefined,
  userCaptcha: string,
): Request => ({
  url: '/login/verifyCaptcha',
  type: Types.POST,
  payload: { tvocustid: custId, captcharefid: captchaRefId, userCaptcha },
  tag: serviceNames.VERIFY_CAPTCHA,
  authRequired: true,
});
