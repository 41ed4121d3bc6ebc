import { joinAddress } from '#/core/address';
import { getDomainURL } from '#/core/serviceIds';
import type { Session } from '#/core/session';
import { encodeBase64 } from './encodeBase64';
import { refusals } from './request';

/**
 * Ends a session at the service, in clear and outside the screens' requests. False when the service could not
 * be reached.
 */
export async function callLogout(session: Session): Promise<boolean> {
  const { loginId, custId, countryId, userId, authToken } = session;
  try {
    const response = await fetch(
      joinAddress(getDomainURL(countryId), '/signup/logoutApplication'),
      {
        method: 'POST',
        headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${authToken}` },
        credentials: 'omit',
        body: JSON.stringify({ loginId, custId, countryId, emailId: encodeBase64(userId) }),
      },
    );
    // A session that the service knows no longer has ended, in whatever words it says so.
    if (!refusals.includes(response.status)) await response.json();
    return true;
  } catch {
    return false;
  }
}
