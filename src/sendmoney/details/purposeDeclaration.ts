import type { ServiceId } from '#/core/store/deviceStore';
import { isSuccess } from '#/core/transport/request';
import { getParsedDate } from '#/ui/dateFormat';
import type { PurposePopupReply } from './transactionDetailsRequests';

/** What a customer who sends money for a property declares, as the service takes it. */
export interface PurposeDeclaration {
  /** The service's code of the purpose that needs the declaration. */
  immovableValue?: ServiceId;
  /** The day of the declaration, such as 05-Jan-2024. */
  getFromdatepickerPopup5: string;
  /** "1" for a non-resident Indian, "2" for an Overseas Citizen of India. */
  getRadio1Popup5: '1' | '2';
  getRadio2Popup5: 'Residential' | 'Commercial';
}

/** The answers as the app context keeps them until the transfer is sent. */
export interface DeclarationAnswers {
  /** 0 for a non-resident Indian, 1 for an Overseas Citizen of India. */
  selectedRadioBtnState?: 0 | 1;
  /** The property: 0 for residential, 1 for commercial. */
  selectedRemittance?: 0 | 1;
  /** No control sets it; it is handed on as it was found. */
  isCheckedTermsAndCondtions?: boolean;
  /** The customer vouches for the declaration. */
  isCheckedSecondTermsAndCondtions?: boolean;
}

export const declarationIn = (context: DeclarationAnswers): DeclarationAnswers => ({
  selectedRadioBtnState: context.selectedRadioBtnState,
  selectedRemittance: context.selectedRemittance,
  isCheckedTermsAndCondtions: context.isCheckedTermsAndCondtions,
  isCheckedSecondTermsAndCondtions: context.isCheckedSecondTermsAndCondtions,
});

/** Takes the answers out of the context, for a purpose that needs none. */
export const noDeclaration: DeclarationAnswers = {
  selectedRadioBtnState: undefined,
  selectedRemittance: undefined,
  isCheckedTermsAndCondtions: undefined,
  isCheckedSecondTermsAndCondtions: undefined,
};

/** The service's code of a purpose that needs a declaration; nothing for any other purpose. */
export const declarationCode = ({ status, purposeCode }: PurposePopupReply) =>
  isSuccess(status) && purposeCode ? purposeCode : undefined;

const isAnswered = (answers: DeclarationAnswers) =>
  answers.selectedRadioBtnState !== undefined && answers.selectedRemittance !== undefined;

/** The message in the declaration, or nothing when it can be submitted. */
export const declarationError = (answers: DeclarationAnswers) =>
  isAnswered(answers) && answers.isCheckedSecondTermsAndCondtions
    ? undefined
    : 'Please fill in all mandatory fields to proceed';

export const declarationOf = (
  answers: DeclarationAnswers,
  purposeCode: ServiceId | undefined,
  today = new Date(),
): PurposeDeclaration => ({
  immovableValue: purposeCode,
  getFromdatepickerPopup5: getParsedDate(today),
  getRadio1Popup5: answers.selectedRadioBtnState === 0 ? '1' : '2',
  getRadio2Popup5: answers.selectedRemittance === 0 ? 'Residential' : 'Commercial',
});
