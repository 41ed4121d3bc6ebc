import { filterUtmCodes, type QueryRecord } from '#/core/pageQuery';

/** What the address that led the customer here says of a campaign. The last name has two spellings. */
export const campaignOf = (
  utmCodes: QueryRecord | undefined,
  adGroup: 'utmAdGroup' | 'utmAdgroup',
) => {
  const codes = filterUtmCodes(utmCodes);
  return {
    utmSource: codes.utm_source,
    utmMedium: codes.utm_medium,
    utmTerm: codes.utm_term,
    utmContent: codes.utm_content,
    utmCampaign: codes.utm_campaign,
    [adGroup]: codes.utm_adgroup,
  };
};
