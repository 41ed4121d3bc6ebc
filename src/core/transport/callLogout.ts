import { joinUrl } from '#/core/url';
import { getDomainURL } from '#/core/serviceIds';
import type { Session } from '#/core/session';
import { encodeBase64 } from './encodeBase64';
import { refusals } from './request';

/**
 * Ends a session at the service, unencrypted and independently of the screens' requests. Returns
 * false if the service could not be reached.
 */
export async function callLogout(session: Session): Promise<boolean> {
  const { loginId, custId, countryId, userId, authToken } = session;
  try {
    const response = await fetch(joinUrl(getDomainURL(countryId), '/signup/logoutApplication'), {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${authToken}` },
      credentials: 'omit',
      body: JSON.stringify({ loginId, custId, countryId, emailId: encodeBase64(userId) }),
    });
    // A refusal means that the session is already over. Any other response has to be JSON: a Wi-Fi
    // hotspot can respond with its own login page.
    if (!refusals.includes(response.status)) await response.json();
    return true;
  } catch {
    return false;
  }
}
