import type { ServiceId } from '#/core/store/deviceStore';
import { isSuccess } from '#/core/transport/request';
import { getParsedDate } from '#/ui/dateFormat';
import type { PurposePopupReply } from './transactionDetailsRequests';

/** The declaration for buying property, in the form that the service expects. */
export interface PurposeDeclaration {
  /** The service's code for the purpose that needs the declaration. */
  immovableValue?: ServiceId;
  /** The date of the declaration, such as 05-Jan-2024. */
  getFromdatepickerPopup5: string;
  /** "1" for a non-resident Indian, "2" for an Overseas Citizen of India. */
  getRadio1Popup5: '1' | '2';
  getRadio2Popup5: 'Residential' | 'Commercial';
}

/** The answers, as the app context holds them until the transfer is sent. */
export interface DeclarationAnswers {
  /** 0 for a non-resident Indian, 1 for an Overseas Citizen of India. */
  selectedRadioBtnState?: 0 | 1;
  /** The type of property: 0 for residential, 1 for commercial. */
  selectedRemittance?: 0 | 1;
  /** Not set by any control; passed on unchanged. */
  isCheckedTermsAndCondtions?: boolean;
  /** The customer vouches that the declaration is true. */
  isCheckedSecondTermsAndCondtions?: boolean;
}

export const declarationIn = (context: DeclarationAnswers): DeclarationAnswers => ({
  selectedRadioBtnState: context.selectedRadioBtnState,
  selectedRemittance: context.selectedRemittance,
  isCheckedTermsAndCondtions: context.isCheckedTermsAndCondtions,
  isCheckedSecondTermsAndCondtions: context.isCheckedSecondTermsAndCondtions,
});

/** Clears the answers in the app context, for a purpose that needs no declaration. */
export const noDeclaration: DeclarationAnswers = {
  selectedRadioBtnState: undefined,
  selectedRemittance: undefined,
  isCheckedTermsAndCondtions: undefined,
  isCheckedSecondTermsAndCondtions: undefined,
};

/** Returns the service's code for a purpose that needs a declaration, undefined for any other. */
export const declarationCode = ({ status, purposeCode }: PurposePopupReply) =>
  isSuccess(status) && purposeCode ? purposeCode : undefined;

const isAnswered = (answers: DeclarationAnswers) =>
  answers.selectedRadioBtnState !== undefined && answers.selectedRemittance !== undefined;

/** Returns the error to show in the declaration, or undefined if it can be submitted. */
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
