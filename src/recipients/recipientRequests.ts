import { makeSessionId } from '#/core/serviceIds';
import type { ServiceId } from '#/core/store/deviceStore';
import { appConstants, INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { countryPhoneCodes } from '#/core/tables/countries';
import { serviceNames } from '#/core/tables/serviceNames';
import { deliveryModes } from '#/core/transfer/deliveryModes';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { post, type ApiResponse } from '#/core/transport/request';

export type RecipientBank = keyof typeof deliveryModes;

const beneTypes = {
  quorlan: 'recipient-individual#quo',
  neft: 'recipient-individual#neft',
} as const;

/** A branch of another bank, with the service's field names. */
export interface Branch {
  BANKDESC?: string;
  BRANCHDESC?: string;
  CITYDESC?: string;
  BANKID?: ServiceId;
  BRANCHID?: ServiceId;
  CITYID?: ServiceId;
}

export interface IfscLookupResult extends ApiResponse {
  /** Empty if no branch has the code. */
  result?: Branch[];
}

export const ifscCodeCheck = (ifscCode: string) =>
  post<IfscLookupResult>(
    '/managerecipients/ifscCodeCheck',
    { ifscCode: ifscCode.toUpperCase() },
    serviceNames.IFSC_CHECK,
  );

/** Succeeds if none of the customer's recipients has this nickname. */
export const dupicateReceipentNickNameCheck = (nickname: string, custId: ServiceId | undefined) =>
  post(
    '/managerecipients/ChkDuplicateNick',
    { nickname, custId },
    serviceNames.BENEFICIARY_RECIPIENT_NICKNAME_CHECK,
  );

/** Succeeds if Quorlan Bank has this account. */
export const CheckValidAccNum = (accountNumber: string) =>
  post(
    '/commons/validAccountCheck',
    { tvoBeneType: beneTypes.quorlan, actDisb: { mstrAcNumber: encodeBase64(accountNumber) } },
    serviceNames.CHECK_ACCNUM_VALID,
  );

const wholeNumber = (id: ServiceId | undefined) => (id ? parseInt(String(id), 10) : null);

/** Succeeds if none of the customer's recipients has this account. */
export const duplicateBeneAccountCheck = (
  accountNo: string,
  custId: ServiceId | undefined,
  bank: RecipientBank,
  branch: Branch = {},
) =>
  post(
    '/commons/DuplicateBeneAccountCheck',
    {
      deliveryModeId: deliveryModes[bank],
      custId,
      accountNo,
      ...(bank === 'neft' && {
        bankId: wholeNumber(branch.BANKID),
        branchId: wholeNumber(branch.BRANCHID),
      }),
    },
    serviceNames.BENEFICIARY_ACCOUNT_CHECK,
  );

export interface NicknameReply extends ApiResponse {
  /** The suggestion, which the form uses whatever the status. */
  nickname?: string;
}

export const getNickName = (beneName: string, bankName: string) =>
  post<NicknameReply>(
    'commons/getBeneNickname',
    { instanceId: INSTANCE_ID_EUROPE, beneName, bankName },
    serviceNames.GET_NICK_NAME,
  );

export interface RelationshipReply extends ApiResponse {
  result?: { RELATIONDESC?: string }[];
}

export const relationShipData = (custId: ServiceId | undefined) =>
  post<RelationshipReply>('/managerecipients/relationshipList', { custid: custId }, 'relationship');

/** A recipient as the request for an addition needs it. Null values are sent as null. */
export interface NewRecipient {
  fname: string;
  lname: string | null;
  /** The full name. */
  name: string;
  nickName: string;
  email: string;
  accountNumber: string;
  city: string;
  relation?: string;
  /** How the branch was chosen; null for an account at Quorlan Bank. */
  ifscOrRegular: 'bank-ifsc-code' | 'bank-location' | null;
  ifscCode: string | null;
  bankDesc: string | null;
  locationDesc: string | null;
  /** The ids of the bank, the branch and the city. */
  branchIds: (ServiceId | null | undefined)[];
}

/** The customer who adds the recipient. */
interface Owner {
  custId?: ServiceId;
  userId?: string;
  instId?: ServiceId;
  resCountryId?: ServiceId;
}

export interface AddReply extends ApiResponse {
  /** Why the service refuses the recipient, unless the status is "error". */
  description?: string;
}

/** Adds a recipient with an account at Quorlan Bank. */
export const addBeneAccountDisbursement = (owner: Owner, recipient: NewRecipient) =>
  addRecipient(owner, recipient, 'quorlan', {
    actDisb: accountOf(recipient, 'N'),
  });

/** Adds a recipient with an account at another Indian bank. */
export const addBeneNeftDisbursement = (owner: Owner, recipient: NewRecipient) =>
  addRecipient({ ...owner, instId: owner.instId && String(owner.instId) }, recipient, 'neft', {
    seftDisb: accountOf(recipient, null),
  });

const addRecipient = (
  { custId, userId, instId, resCountryId }: Owner,
  recipient: NewRecipient,
  bank: RecipientBank,
  account: object,
) =>
  post<AddReply>(
    '/managerecipients/ActAddBeneDisb',
    {
      disbId: String(deliveryModes[bank]),
      fname: recipient.fname,
      tvoBeneType: beneTypes[bank],
      mname: bank === 'quorlan' ? 'test' : 'nnn',
      lname: recipient.lname,
      ieCode: null,
      instId,
      custId,
      login: encodeBase64(userId),
      resCountryId,
      ifscOrRegular: recipient.ifscOrRegular,
      bankDesc: recipient.bankDesc,
      stateDesc: null,
      branchMICRIFSCCode: recipient.ifscCode || '-',
      locationDesc: recipient.locationDesc,
      // The service expects the fields in this order. For other banks, `relation` and the email
      // address come earlier: a key that is written twice keeps its first position.
      ...(bank === 'neft' && { relation: recipient.relation }),
      birthDate: null,
      cityDesc: null,
      confirmATAccntNum: null,
      mm: null,
      dd: null,
      yyyy: null,
      productCode: null,
      beneStatus: null,
      rmnflag: 'Y',
      relation: recipient.relation,
      // Lets the service recognise a request that arrives twice.
      id: makeSessionId(36),
      perBeneficiary: personOf(recipient, bank),
      ...account,
    },
    serviceNames.ADD_RECIPIENT_BUS_NONQUORLAN,
  );

const personOf = ({ email, nickName, name, city }: NewRecipient, bank: RecipientBank) => ({
  mlngTvoCustId: null,
  ...(bank === 'neft' && { mstrBeneEmailId: encodeBase64(email) }),
  mstrISDCode: countryPhoneCodes.COUNTRY_PHONECODE_INDIA,
  mstrBeneEmailId: encodeBase64(email),
  mlngDelieveryModeId: null,
  mblnOwnFlag: null,
  smsAlert: null,
  mstrPhotoId: null,
  beneDetailFlag: null,
  mstrBeneStatus: null,
  mstrBeneAccountStatus: null,
  mstrCdciFlag: null,
  mstrInstanceId: null,
  mstrNickName: nickName,
  mstrBirthDate: null,
  mlngCitizenCountryId: appConstants.INDIA_COUNTRY_ID,
  beneType: null,
  mlngBeneId: 0,
  mstrBeneName: name,
  mstrCity: city,
  mlngVersion: null,
  msetAcDisb: null,
  msetDDDisb: null,
  msetSeftDisb: null,
  msetVisaDisb: null,
  msetPayoutDisb: null,
  mstrPurCode: null,
  mstrCpRejectReason: null,
  mstrCityId: null,
  mstrBranchId: null,
  mintStatus: null,
  mdtTimeStamp: null,
  mstrMaker: null,
  mdtMakerStamp: null,
});

const accountOf = (
  { accountNumber, branchIds: [plngBankId, plngBranchId, plngLocationId] }: NewRecipient,
  mblnFcyAcFlag: 'N' | null,
) => ({
  mstrAcNumber: encodeBase64(accountNumber),
  mstrCustCode: null,
  plngBankId,
  plngBranchId,
  plngLocationId,
  mlngDisbId: null,
  mlngBeneId: null,
  mintBeneType: null,
  mlngDisbCode: 1,
  mblnFcyAcFlag,
  mlngStatus: 1,
});

/** A state of India. */
export interface StateEntry {
  STATEID?: ServiceId;
  STATEDESC?: string;
}

export const getRecipientState = (countryId: ServiceId) =>
  post<ApiResponse & { result?: StateEntry[] }>(
    '/commons/StateListService',
    { countryId },
    serviceNames.US_STATE,
  );

// The next three requests are unused: recipients are added without a one-time password, and the
// service itself enforces the limits.

export const accLimit = (payload: object) =>
  post('/commons/AccLimit', payload, serviceNames.BENELIMITCHECK);

const chanelFlag = 'BeneAddition';

export const sendOtpAddBene = (payload: object) =>
  post('/commons/SendOTPAddBene', { ...payload, chanelFlag }, serviceNames.SEND_OTP_ADD_BENE);

export const verifyOtpAddBene = (payload: object) =>
  post('/commons/VerifyOTPAddBene', { ...payload, chanelFlag }, serviceNames.VERIFY_OTP_ADD_BENE);
