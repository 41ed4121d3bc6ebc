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

/** A branch of another bank, by the names and ids that the service gives it. */
export interface Branch {
  BANKDESC?: string;
  BRANCHDESC?: string;
  CITYDESC?: string;
  BANKID?: ServiceId;
  BRANCHID?: ServiceId;
  CITYID?: ServiceId;
}

export interface IfscLookupResult extends ApiResponse {
  /** Empty when no branch has the code. */
  result?: Branch[];
}

export const ifscCodeCheck = (ifscCode: string) =>
  post<IfscLookupResult>(
    '/managerecipients/ifscCodeCheck',
    { ifscCode: ifscCode.toUpperCase() },
    serviceNames.IFSC_CHECK,
  );

/** Succeeds when the customer has no recipient of this nickname. */
export const dupicateReceipentNickNameCheck = (nickname: string, custId: ServiceId | undefined) =>
  post(
    '/managerecipients/ChkDuplicateNick',
    { nickname, custId },
    serviceNames.BENEFICIARY_RECIPIENT_NICKNAME_CHECK,
  );

/** Succeeds when the bank itself has this account. */
export const CheckValidAccNum = (accountNumber: string) =>
  post(
    '/commons/validAccountCheck',
    { tvoBeneType: beneTypes.quorlan, actDisb: { mstrAcNumber: encodeBase64(accountNumber) } },
    serviceNames.CHECK_ACCNUM_VALID,
  );

const wholeNumber = (id: ServiceId | undefined) => (id ? parseInt(String(id), 10) : null);

/** Succeeds when the account is none of the customer's recipients yet. */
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
  /** The suggestion; the form takes it whatever the status. */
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

/** A recipient as the add request takes it. What the service has to see as null is null here. */
export interface NewRecipient {
  fname: string;
  lname: string | null;
  /** The whole name. */
  name: string;
  nickName: string;
  email: string;
  accountNumber: string;
  city: string;
  relation?: string;
  /** How the branch was chosen; null for an account at the bank itself. */
  ifscOrRegular: 'bank-ifsc-code' | 'bank-location' | null;
  ifscCode: string | null;
  bankDesc: string | null;
  locationDesc: string | null;
  /** The ids of bank, branch and city. */
  branchIds: (ServiceId | null | undefined)[];
}

/** The customer who adds a recipient. */
interface Owner {
  custId?: ServiceId;
  userId?: string;
  instId?: ServiceId;
  resCountryId?: ServiceId;
}

export interface AddReply extends ApiResponse {
  /** Why the service refuses, where it is no plain error. */
  description?: string;
}

/** Adds an account at the bank itself. */
export const addBeneAccountDisbursement = (owner: Owner, recipient: NewRecipient) =>
  addRecipient(owner, recipient, 'quorlan', {
    actDisb: accountOf(recipient, 'N'),
  });

/** Adds an account at another Indian bank. */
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
      // The order of the fields is the service's, and for other banks `relation` and the e-mail address
      // stand further up: a key that is written twice keeps its first place.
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
      // The service knows a request that comes twice by it.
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

// No page sends the next three: recipients are added without a code, and the service itself holds their limits.

export const accLimit = (payload: object) =>
  post('/commons/AccLimit', payload, serviceNames.BENELIMITCHECK);

const chanelFlag = 'BeneAddition';

export const sendOtpAddBene = (payload: object) =>
  post('/commons/SendOTPAddBene', { ...payload, chanelFlag }, serviceNames.SEND_OTP_ADD_BENE);

export const verifyOtpAddBene = (payload: object) =>
  post('/commons/VerifyOTPAddBene', { ...payload, chanelFlag }, serviceNames.VERIFY_OTP_ADD_BENE);
