import type { ComponentType } from 'react';
import Registration from '#/login/Registration';
import type { AppScreenProps, PageName } from './types';

type Screens = { [Name in PageName]?: ComponentType<AppScreenProps<Name>> };

export const screens: Screens = {
  Registration,
};
