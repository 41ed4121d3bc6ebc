import { findBranch } from '../bank/branches';
import type { Customer, Recipient } from '../bank/customer';
import {
  all,
  anything,
  encoded,
  filled,
  id,
  is,
  like,
  nothing,
  number,
  optional,
  orNull,
  record,
  text,
} from '../fields';
import { instance, residence } from '../knownIds';
import { signedIn, type Operations } from '../operation';
import { decodeText, type Payload } from '../payload';

const relationships = [
  ...['Father', 'Mother', 'Husband', 'Wife', 'Son', 'Daughter', 'Brother', 'Sister'],
  ...['Relative', 'Friend', 'Self'],
];

const account = {
  mstrAcNumber: encoded,
  plngBankId: anything,
  plngBranchId: anything,
  plngLocationId: anything,
  mlngDisbCode: is(1),
  mlngStatus: is(1),
};

const deliveryModes = { quorlan: 200001, neft: 200003 };

export const newRecipientOperations: Operations = {
  '/managerecipients/relationshipList': signedIn({ custid: id }, () => ({
    status: 'success',
    result: relationships.map((RELATIONDESC) => ({ RELATIONDESC })),
  })),

  '/managerecipients/ifscCodeCheck': signedIn(
    { ifscCode: like(/^[A-Z]{4}0[A-Z0-9]{6}$/, 'HDFC0000001') },
    (payload) => {
      const branch = findBranch(payload.text('ifscCode'));
      if (!branch) return { status: 'success', result: [] };
      const { bank, name, city, bankId, branchId, cityId } = branch;
      const row = { BANKDESC: bank, BRANCHDESC: name, CITYDESC: city };
      return {
        status: 'success',
        result: [{ ...row, BANKID: bankId, BRANCHID: branchId, CITYID: cityId }],
      };
    },
  ),

  '/commons/DuplicateBeneAccountCheck': signedIn(
    {
      deliveryModeId: is(deliveryModes.quorlan, deliveryModes.neft),
      custId: id,
      accountNo: text,
      bankId: optional(orNull(number)),
      branchId: optional(orNull(number)),
    },
    ({ fields }, { customer }) =>
      hasAccount(customer, fields.accountNo)
        ? fail('This account is already one of your recipients.')
        : done,
  ),

  '/commons/validAccountCheck': signedIn(
    { tvoBeneType: is('recipient-individual#quo'), actDisb: record({ mstrAcNumber: encoded }) },
    (payload) =>
      isOwnAccount(payload.record('actDisb').decoded('mstrAcNumber'))
        ? done
        : fail('Please enter a valid Quorlan account number.'),
  ),

  '/commons/getBeneNickname': signedIn(
    { instanceId: instance, beneName: text, bankName: text },
    ({ fields }, { customer }) => {
      const name = String(fields.beneName).split(' ')[0]?.toLowerCase() ?? '';
      if (name.length < 4) return { status: 'fail', nickname: name };
      const sameNames = customer.recipients.filter(({ nickname }) => nickname.startsWith(name));
      return { status: 'success', nickname: `${name}${sameNames.length || ''}` };
    },
  ),

  '/managerecipients/ChkDuplicateNick': signedIn(
    { nickname: text, custId: id },
    ({ fields }, { customer }) =>
      hasNickname(customer, fields.nickname) ? fail('This nickname is taken.') : done,
  ),

  '/managerecipients/ActAddBeneDisb': signedIn(
    {
      disbId: is(String(deliveryModes.quorlan), String(deliveryModes.neft)),
      tvoBeneType: is('recipient-individual#quo', 'recipient-individual#neft'),
      fname: filled,
      mname: is('test', 'nnn'),
      lname: orNull(text),
      instId: instance,
      custId: id,
      login: encoded,
      resCountryId: residence,
      ifscOrRegular: is(null, 'bank-ifsc-code', 'bank-location'),
      branchMICRIFSCCode: filled,
      locationDesc: orNull(text),
      rmnflag: is('Y'),
      relation: optional(filled),
      id: like(/^[A-Za-z0-9]{36}$/, 'k3J… (36 letters and digits)'),
      ...all(nothing, 'ieCode', 'stateDesc', 'birthDate', 'cityDesc', 'productCode', 'beneStatus'),
      perBeneficiary: record({
        mstrISDCode: is(91),
        mstrBeneEmailId: encoded,
        mstrNickName: filled,
        mstrBeneName: filled,
        mstrCity: text,
        mlngCitizenCountryId: is(751477),
        mlngBeneId: is(0),
      }),
      actDisb: optional(record(account)),
      seftDisb: optional(record(account)),
    },
    (payload, { customer }) => {
      const recipient = readRecipient(payload);
      if (typeof recipient === 'string') return { status: 'error', message: recipient };
      if (hasAccount(customer, recipient.accountNumber)) {
        const message = 'This account is already one of your recipients.';
        return { status: 'error', message };
      }
      if (hasNickname(customer, recipient.nickname)) {
        return { status: 'fail', description: 'You already have a recipient with this nickname.' };
      }
      customer.recipients.push(recipient);
      return { status: 'success', message: `${recipient.name} has been added.` };
    },
  ),
};

const done = { status: 'success' };
const fail = (message: string) => ({ status: 'fail', message });

const hasAccount = ({ recipients }: Customer, accountNumber: unknown) =>
  recipients.some((recipient) => recipient.accountNumber === accountNumber);

const hasNickname = ({ recipients }: Customer, name: unknown) =>
  recipients.some(({ nickname }) => nickname.toLowerCase() === String(name).toLowerCase());

/** Account numbers at Quorlan have twelve digits and start with two zeros. */
const isOwnAccount = (accountNumber: string) => /^00\d{10}$/.test(accountNumber);

let lastId = 1100;

/** Returns the recipient that a request adds, or what is wrong with the account. */
function readRecipient(payload: Payload): Recipient | string {
  const isQuorlanAccount = payload.text('disbId') === String(deliveryModes.quorlan);
  const person = payload.record('perBeneficiary');
  const account = payload.record(isQuorlanAccount ? 'actDisb' : 'seftDisb');
  const accountNumber = account.decoded('mstrAcNumber');
  const branch = findBranch(payload.text('branchMICRIFSCCode'));
  if (isQuorlanAccount && !isOwnAccount(accountNumber)) {
    return 'Please enter a valid Quorlan account number.';
  }
  if (!isQuorlanAccount && !branch) return 'There is no branch with this IFSC code.';
  // The ids are missing if the app couldn't look up the IFSC code.
  const { plngBranchId } = account.fields;
  if (branch && plngBranchId && plngBranchId !== branch.branchId) {
    return 'The IFSC code belongs to another branch.';
  }
  return {
    id: `P${++lastId}`,
    name: person.text('mstrBeneName'),
    nickname: person.text('mstrNickName'),
    bank: branch?.bank ?? 'Quorlan Bank',
    accountNumber,
    isQuorlanAccount,
    isBusiness: false,
    relationship: payload.fields.relation ? payload.text('relation') : undefined,
    email: decodeText(person.text('mstrBeneEmailId')),
    city: String(person.fields.mstrCity),
    ifsc: branch?.ifsc,
  };
}
