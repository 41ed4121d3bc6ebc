import { joinAddress } from '#/core/address';
import { getDomainURL } from '#/core/serviceIds';
import { clearStorageOf } from '#/core/store/clearStorage';
import type { ServiceId } from '#/core/store/deviceStore';
import { encodeBase64 } from './encodeBase64';

/**
 * Ends a session at the service, in clear and outside the screens' requests; nobody has to wait for it.
 * When the answer has come, the store is cleared, unless another session has begun by then.
 */
export function callLogout(
  loginId?: string,
  custId?: ServiceId,
  countryId?: ServiceId,
  userId?: string,
  authToken?: string,
): Promise<void> {
  const signOut = async () => {
    const response = await fetch(
      joinAddress(getDomainURL(countryId), '/signup/logoutApplication'),
      {
        method: 'POST',
        headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${authToken ?? ''}` },
        credentials: 'omit',
        body: JSON.stringify({ loginId, custId, countryId, emailId: encodeBase64(userId) }),
      },
    );
    await response.json();
    await clearStorageOf(authToken);
  };
  // The store keeps its values then, and the next start of the app tries again.
  return signOut().catch(() => {});
}
