import { initialContext } from '#/core/AppContext';
import type { ScreenNavigation } from './types';

const nothing = () => {};

/** What the navigator hands to a screen, for tests; it leads nowhere except where `moves` says so. */
export const screenProps = (moves: Partial<ScreenNavigation> = {}) => ({
  navigation: {
    navigate: nothing,
    goBack: nothing,
    dispatch: nothing,
    openDrawer: nothing,
    closeDrawer: nothing,
    toggleDrawer: nothing,
    addListener: () => nothing,
    ...moves,
  },
  params: {},
  screenProps: initialContext,
});
