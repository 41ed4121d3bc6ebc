import { use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

const none = { top: 0, right: 0, bottom: 0, left: 0 };

/** How far the phone's system bars and camera reach into the window from each edge. */
export const useInsets = () => use(SafeAreaInsetsContext) ?? none;
