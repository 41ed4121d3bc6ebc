import type { ServiceId } from '#/core/store/deviceStore';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { residenceOf } from '#/core/tables/countryFlags';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import type { ProfileDetails } from '#/profile/profileRequests';
import { asText, diallingCodeOf } from '#/profile/profileRules';
import type { Entries } from './confirmationRules';

declare module '#/core/AppContext' {
  interface AppContextValue {
    /** The confirmed profile. It is saved together with the new password. */
    payloadChangePasswordD2D?: D2dProfileRecord;
    /** The same profile as form values, for a customer who goes back to it. */
    confirmedEntries?: Entries;
  }
}

export type D2dProfileRecord = ReturnType<typeof recordOf>;

/** The form's initial values. */
export const entriesOf = (profile: ProfileDetails, residenceId?: ServiceId): Entries => ({
  // Other citizenships get their name when the list loads.
  citizenship: residenceOf(profile.nationality)?.value ?? '',
  citizenshipId: profile.nationality,
  isCitizenshipPicked: Boolean(profile.nationality && residenceOf(residenceId)),
  addressLineOne: asText(profile.address1),
  addressLineTwo: asText(profile.address2),
  city: asText(profile.city),
  zipCode: asText(profile.zipcode),
  mobile: asText(profile.mobile),
  email: asText(profile.email).toLowerCase(),
  hasAcceptedTerms: false,
  sharesData: false,
});

/** Returns the confirmed profile to save. Values that can't be edited go back unchanged. */
export function recordOf(profile: ProfileDetails, entries: Entries, residenceId?: ServiceId) {
  const userId = encodeBase64(asText(profile.cid).toUpperCase());
  return {
    userId,
    instanceId: INSTANCE_ID_EUROPE,
    customerDetailsDto: {
      firstName: profile.fname,
      middleName: '',
      lastName: profile.lname,
      addressLine1: entries.addressLineOne,
      addressLine2: entries.addressLineTwo,
      city: entries.city,
      state: profile.state,
      zipCode: entries.zipCode,
      countryOfResidence: residenceId,
      phoneCountryCode: profile.phonecitycode,
      phoneAreaCode: profile.phonecitycode,
      phoneNumber: profile.phoneno,
      mobileCountryCode: diallingCodeOf(profile),
      mobileNumber: entries.mobile,
      gender: profile.gender,
      dateOfBirth: profile.valueDate,
      citizenShip: entries.citizenshipId,
      userId,
      emailId: encodeBase64(entries.email.toUpperCase()),
      password: '',
      cpassword: '',
      hintQuestion: 'admin',
      ssNumber: '',
      siNumber: '',
      hintAnswer: '',
      skipPassChange: 'Y',
      acceptTAC: entries.hasAcceptedTerms,
      authToken: null,
      nriLead: entries.hasAcceptedTerms ? 'Y' : 'N',
      dataShare: entries.sharesData ? 'Y' : 'N',
      mktFlag: entries.wantsNews === 'N' ? 'N' : 'Y',
    },
  };
}
