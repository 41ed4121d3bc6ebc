/*
 * Joins personal-detail screens from two folders in one list, so that a single import loads all
 * three.
 */
import PersonalDetailAddress from '#/onboarding/longSignUp/PersonalDetailAddress';
import PersonalDetailReview from '#/onboarding/longSignUp/PersonalDetailReview';
import PersonalDetail from '#/onboarding/personalDetails/PersonalDetail';
import type { Screens } from '../screens';

export const screens: Screens = { PersonalDetail, PersonalDetailAddress, PersonalDetailReview };
