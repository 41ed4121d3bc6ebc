import { messages } from '#/core/tables/messages';
import type { NewRecipient } from '#/recipients/recipientRequests';
import type { RecipientWizardFields } from './wizardRecipient';

export interface Section {
  title: string;
  /** Where its facts are entered. */
  page: 'MyRecipients' | 'RecipientBankDetails' | 'RecipientInfoIndividual';
  rows: [label: string, value?: string][];
}

const nameOf = ({ firstName = '', lastName = '' }: RecipientWizardFields) =>
  `${firstName} ${lastName}`.trim();

/** What the summary shows of the new recipient. */
export function sectionsOf(recipient: RecipientWizardFields): Section[] {
  const { recpBank = '', showIFSC } = recipient;
  const branch: Section['rows'] = showIFSC
    ? [
        ['IFSC Code', recipient.ifscCode],
        ['Bank Address', recipient.bankDetail],
      ]
    : [
        ['Bank Name', recipient.bankNameDropdown],
        ['City Name', recipient.branchCityName],
        ['Branch Name', recipient.branchName],
      ];
  return [
    {
      title: "Recipient's Basic Details",
      page: 'MyRecipients',
      rows: [
        [messages.WHERE_SHOULD_RECEIVE, `${recpBank} Bank`.trim()],
        ...(recpBank === 'QUORLAN' ? [] : branch),
      ],
    },
    {
      title: messages.RECP_BANK_DETAILS,
      page: 'RecipientBankDetails',
      rows: [
        ['Account Number', recipient.accountNumber],
        ['Nick Name', recipient.nickName],
      ],
    },
    {
      title: "Recipient's Info",
      page: 'RecipientInfoIndividual',
      rows: [
        [recipient.recpAs === 'Business' ? 'Entity Name' : 'Full Name', nameOf(recipient)],
        ['Email Address', recipient.emailId],
        ['City', recipient.cityName],
        ['Country', recipient.countryname],
      ],
    },
  ];
}

/** The recipient as the service takes it, at another bank or at the bank itself. */
export function newRecipientOf(recipient: RecipientWizardFields, isOther: boolean): NewRecipient {
  const { firstName = '', lastName = '', showIFSC, bankDetail = '' } = recipient;
  const [bank, branchCity] = showIFSC ? bankDetail.split(',') : [];
  const person = {
    fname: firstName,
    lname: lastName,
    name: `${firstName} ${lastName}`,
    nickName: recipient.nickName ?? '',
    email: recipient.emailId ?? '',
    accountNumber: recipient.accountNumber ?? '',
    city: recipient.cityName ?? '',
  };
  if (!isOther) {
    return {
      ...person,
      ifscOrRegular: null,
      ifscCode: null,
      bankDesc: null,
      locationDesc: null,
      branchIds: [null, null, null],
    };
  }
  return {
    ...person,
    ifscOrRegular: showIFSC ? 'bank-ifsc-code' : 'bank-location',
    ifscCode: (showIFSC && recipient.ifscCode) || null,
    bankDesc: recipient.bankNameDropdown || bank?.trim() || null,
    locationDesc: recipient.branchCityName || branchCity?.trim() || null,
    branchIds: [recipient.bankId, recipient.branchId, recipient.locationId],
  };
}
