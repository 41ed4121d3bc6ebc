import type { ServiceId } from '#/core/store/deviceStore';
import { visitorServiceNames } from '#/core/tables/visitorServiceNames';
import { type ApiResponse, type Request, postOpenly, postAs, post } from './request';

export interface CsrfAnswer extends ApiResponse {
  csrfToken?: string;
}

/** What a CSRF token is requested for: email, user id, mobile, lead or tracking number. */
export type CsrfValueType = 'E' | 'U' | 'M' | 'L' | 'T' | '';

/** Requests the CSRF token for an identifier (encoded by `encodeBase64`). */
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
  /** A Base64-encoded JPEG. */
  image?: string;
  captcharefid?: string;
}

/** Requests a captcha for a user id (encoded by `encodeBase64`). */
export const generateCaptcha = (userId: string): Request<CaptchaAnswer> =>
  postAs(userId, '/login/generateCaptcha', {}, 'Generate Captcha');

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
