/*
 * Fetches what a partner has passed on about a visitor and turns it into entries for the sign-up
 * form. Without a registration link there is no request, and data stored earlier is removed. A
 * failed or unsuccessful request gives undefined, so the form goes on without the partner's data.
 * A successful reply is stored as received before its fields are picked out.
 */
import { askAs } from '#/core/transport/csrfToken';
import { removePrefData, storePrefData } from '#/core/store/deviceStore';
import { StorageKey } from '#/core/store/storageKeys';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import type { MakeAPICall } from '#/core/transport/request';
import { rowsOf } from '#/core/transport/rows';
import type { SignUpFormProps } from '#/login/registrationPanes';
import { getSSORegistrationDetails } from './signUpRequests';
import type { Entries } from './signUpRules';

type Person = Pick<Entries, 'firstName' | 'lastName' | 'mobileNumber' | 'emailId'>;

/** Returns what a partner knows about the visitor who came by its link; undefined without one. */
export async function readPartner(
  makeAPICall: MakeAPICall,
  { type, leadId }: SignUpFormProps['ssoDetails'],
): Promise<Person | undefined> {
  if (type !== 'registration' || !leadId) {
    // A partner's data about an earlier visitor must not be used for this one.
    void removePrefData(StorageKey.SSO_REG_DATA);
    return undefined;
  }
  const owner = { userId: leadId, instanceId: INSTANCE_ID_EUROPE };
  const request = getSSORegistrationDetails(leadId);
  const kind = { type: 'REGISTRATION', valueType: 'L', isSilent: true } as const;
  // A failure becomes undefined here because the form starts `fillIn` without waiting for it or
  // catching its errors.
  const reply = await askAs(makeAPICall, owner, request, kind).catch(() => undefined);
  if (reply?.findForward !== 'success') return undefined;
  storePrefData(StorageKey.SSO_REG_DATA, reply);
  // A missing row or field ends up as empty text, so the form never receives undefined for an
  // entry.
  const [lead = {}] = rowsOf([reply], ['fname', 'lname', 'mobile', 'email']);
  const { fname = '', lname = '', mobile = '', email = '' } = lead;
  return { firstName: fname, lastName: lname, mobileNumber: mobile, emailId: email.trim() };
}
