/*
 * Lays out the read-only side of the business profile as labelled facts in one or two columns. The
 * facts about the business and the person come straight from the loaded details. An address is
 * passed in separately, so that the caller can show one with unsaved changes. Nothing here keeps
 * state or starts a request.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import type { ServiceId } from '#/core/store/deviceStore';
import { residenceOf } from '#/core/tables/countryFlags';
import { messages } from '#/core/tables/messages';
import { getParsedDate } from '#/ui/dateFormat';
import { Fact, Facts } from '../Facts';
import type { Address, BusinessDetails } from './businessDetails';

/** One column up to 768 points: the measure classes already count an upright tablet as wide. */
const BusinessColumns = ({ children }: { children: ReactNode }) => (
  <Facts isOneColumn={useWindowDimensions().width <= 768}>{children}</Facts>
);

/**
 * A missing code is returned as it is, so that no lone "+" is shown. The code may be a number or a
 * text: 352 becomes "+352".
 */
const diallingCode = (code?: ServiceId | null) => code && `+${code}`;

/**
 * An empty or missing second name is shown as "NA", whereas the other texts are passed on as they
 * are. The question about owners counts as answered with yes only for exactly "Y"; a missing flag
 * or a lower-case "y" shows "No".
 */
export const BusinessFacts = ({ details }: { details: BusinessDetails }) => (
  <BusinessColumns>
    <Fact isWide label="Business Name" value={details.BusinessName} />
    <Fact isWide label="Doing Business As" value={details.doingbusiness || 'NA'} />
    <Fact label="Legal Status" value={details.legalstatus} />
    <Fact label="Date of Incorporation" value={details.Dateofincorporation} />
    <Fact isWide label="TIN/EIN/FEIN" value={details.tineinno} />
    <Fact label={messages.COUNTRY_CODE} value={diallingCode(details.phoneccode)} />
    <Fact label="Work Phone Number" value={details.workphoneno} />
    <Fact
      isWide
      label="Are there any beneficial owners which have ownership greater than or equal to 25% ?"
      value={details.BENEFIOWNERSFLAG === 'Y' ? messages.YES : 'No'}
    />
  </BusinessColumns>
);

/** The person who acts for the business. */
export const PersonFacts = ({ details }: { details: BusinessDetails }) => (
  <BusinessColumns>
    <Fact isLong label={messages.FIRST_NAME} value={details.fname} />
    <Fact isLong label={messages.LAST_NAME} value={details.lname} />
    <Fact label="Date of Birth" value={getParsedDate(details.authdob)} />
    <Fact isLong label="User ID / Email ID" value={details.email} />
    <Fact label={messages.COUNTRY_CODE} value={diallingCode(details.mobileccode)} />
    <Fact label={messages.MOBILE} value={details.mobileNumber} />
    <Fact label={messages.SSN} value={details.secnumber} />
    <Fact label="Re-enter Social Security Number" value={details.secnumber} />
  </BusinessColumns>
);

/**
 * The country isn't part of the address: it comes from the customer and is the same for both
 * addresses of the profile.
 */
interface AddressProps {
  address: Address;
  countryId?: ServiceId;
}

export function AddressFacts({ address, countryId }: AddressProps) {
  // If no country is found for the id, `?.` leaves both the name and the flag undefined, and the
  // rest of the address is still shown. An empty second line, be it null or an empty text, is
  // shown as "NA".
  const residence = residenceOf(countryId);
  return (
    <BusinessColumns>
      <Fact isWide label={messages.ADDRESS_LINE1} value={address.addressLineOne} />
      <Fact isWide label={messages.ADDRESS_LINE2} value={address.addressLineTwo || 'NA'} />
      <Fact label="Zipcode" value={address.zipcode} />
      <Fact label={messages.CITY} value={address.city} />
      <Fact label={messages.STATE} value={address.state} />
      <Fact label={messages.COUNTRY} value={residence?.value} flag={residence?.image_source} />
    </BusinessColumns>
  );
}
