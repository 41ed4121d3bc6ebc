import PersonalDetail from '#/onboarding/personalDetails/PersonalDetail';
import type { Screens } from '../screens';

export const screens: Screens = { PersonalDetail };
