import { filterUtmCodes, type QueryRecord } from '#/core/pageQuery';

/** The campaign codes of the link that led here; the service spells the last field in two ways. */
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
