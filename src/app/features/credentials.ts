import Logout from '#/credentials/Logout';
import type { Screens } from '../screens';

export const screens: Screens = { Logout };
