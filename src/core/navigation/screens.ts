import { type ComponentType, lazy } from 'react';
import type { AppScreenProps, PageName } from './types';

type Screens = { [Name in PageName]?: ComponentType<AppScreenProps<Name>> };

/**
 * The screens of the pages, each loaded when it is first shown; the others show a placeholder. Kept apart
 * from the table of pages because the screens' own types are made from its names.
 */
export const screens: Screens = {
  // HomePage: lazy(() => import('#/login/HomePage')),
};
void lazy;
