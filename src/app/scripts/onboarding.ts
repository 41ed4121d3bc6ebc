/*
 * Maps the page names of the `onboarding` script to their components, with the set of keys checked
 * against `pages.ts`.
 */
import PersonalDetailAddress from '#/onboarding/longSignUp/PersonalDetailAddress';
import PersonalDetailReview from '#/onboarding/longSignUp/PersonalDetailReview';
import PersonalDetail from '#/onboarding/personalDetails/PersonalDetail';
import type { ScreensOf } from '../screens';

export const screens: ScreensOf<'onboarding'> = {
  PersonalDetail,
  PersonalDetailAddress,
  PersonalDetailReview,
};
