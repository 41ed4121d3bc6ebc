/*
 * Turns the fields collected by the recipient wizard into two shapes. One is a list of titled
 * sections whose rows pair a label with a value, each section naming the wizard page its details
 * come from; the other is the request that creates the recipient. Both are computed from the
 * fields alone, with no shared state, and both let showIFSC decide how the branch is described.
 */
import { messages } from '#/core/tables/messages';
import type { NewRecipient } from '#/recipients/recipientRequests';
import type { RecipientWizardFields } from './wizardRecipient';

export interface Section {
  title: string;
  /** The page where these details are entered. */
  page: 'MyRecipients' | 'RecipientBankDetails' | 'RecipientInfoIndividual';
  rows: [label: string, value?: string][];
}

/**
 * Trimming covers a missing half: with only lastName 'Rao' the template gives ' Rao' and the
 * result is 'Rao'; with neither name it is an empty string.
 */
const nameOf = ({ firstName = '', lastName = '' }: RecipientWizardFields) =>
  `${firstName} ${lastName}`.trim();

export function sectionsOf(recipient: RecipientWizardFields): Section[] {
  const { recpBank = '', showIFSC } = recipient;
  // These rows are dropped below when recpBank is 'QUORLAN', so the first section has one row for
  // that bank, three with showIFSC and four without it.
  const branch: Section['rows'] = showIFSC
    ? [
        [messages.viewDetail.Ifsc, recipient.ifscCode],
        [messages.BANK_ADDRESS, recipient.bankDetail],
      ]
    : [
        [messages.BANK_NAME, recipient.bankNameDropdown],
        [messages.CITY_NAME, recipient.branchCityName],
        [messages.BRANCH_NAME, recipient.branchName],
      ];
  return [
    {
      title: messages.RECP_BASIC_DETAILS,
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
        [messages.ACC_NUMBER, recipient.accountNumber],
        [messages.NICK_NAME, recipient.nickName],
      ],
    },
    {
      title: messages.RECPNT_INFO,
      page: 'RecipientInfoIndividual',
      rows: [
        [
          recipient.recpAs === 'Business' ? messages.ENTITY_NAME : messages.viewDetail.FullName,
          nameOf(recipient),
        ],
        [messages.EMAIL_ADDRESS, recipient.emailId],
        [messages.CITY, recipient.cityName],
        [messages.COUNTRY, recipient.countryname],
      ],
    },
  ];
}

/** Converts the recipient to what the service expects; `isOther` means not at Quorlan Bank. */
export function newRecipientOf(recipient: RecipientWizardFields, isOther: boolean): NewRecipient {
  const { firstName = '', lastName = '', showIFSC, bankDetail = '' } = recipient;
  // With showIFSC, 'First, Pune, Main Road' yields bank 'First' and branchCity ' Pune', trimmed
  // later; further parts are ignored. Without it both stay undefined.
  const [bank, branchCity] = showIFSC ? bankDetail.split(',') : [];
  const person = {
    fname: firstName,
    lname: lastName,
    name: `${firstName} ${lastName}`,
    nickName: recipient.nickName ?? '',
    email: recipient.emailId ?? '',
    accountNumber: recipient.accountNumber ?? '',
    city: recipient.cityName?.trim() ?? '',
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
