import { Platform } from 'react-native';
import { joinUrl } from '#/core/url';
import { readCustomer } from '#/core/customer';
import { getDomainURL } from '#/core/serviceIds';
import { getAuthToken, type ServiceId } from '#/core/store/deviceStore';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { encodeBase64 } from '#/core/transport/encodeBase64';

const TIME_LIMIT = 80_000;

/** Names the file after the identification's reference, without the characters of a path. */
export const couponName = (reference?: ServiceId) =>
  String(reference || 'Postident coupon').replace(/[/\\\p{Cc}]/gu, '_');

/**
 * Fetches the customer's coupon for the post office. Unlike other responses, a file isn't
 * encrypted, so this doesn't use `makeAPICall`.
 */
export async function loadCoupon(): Promise<ArrayBuffer> {
  const { userId } = await readCustomer();
  if (!userId) throw new Error('Nobody is signed in');
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIME_LIMIT);
  try {
    const response = await fetch(joinUrl(getDomainURL(), '/moneytransfer/offlineKycPdf'), {
      method: 'POST',
      headers: {
        Authorization: `Bearer ${(await getAuthToken()) ?? ''}`,
        'Content-Type': 'application/json',
        ...(Platform.OS !== 'web' && { 'Cache-Control': 'no-store' }),
      },
      credentials: 'omit',
      body: JSON.stringify({ login: encodeBase64(userId), instanceId: INSTANCE_ID_EUROPE }),
      signal: controller.signal,
    });
    if (!response.ok) throw new Error(`The service answered ${response.status}`);
    return await response.arrayBuffer();
  } finally {
    clearTimeout(timer);
  }
}
