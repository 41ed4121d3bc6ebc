import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import { Fragment } from 'react';

type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  StackNavigationState<ParamListBase>,
  object,
  Record<string, never>,
  unknown
>;

/** The library's stack router ignores `history`; this one also shortens it when going back. */
function HistoryRouter(options: StackRouterOptions): ReturnType<typeof StackRouter> {
  const router = StackRouter(options);
  return {
    ...router,
    getStateForAction(state, action, config) {
      const next = router.getStateForAction(state, action, config);
      const added = (next?.routes.length ?? 0) - state.routes.length;
      const isBack = next?.history && next.history === state.history && added < 0;
      return isBack ? { ...next, history: next.history?.slice(0, added) } : next;
    },
  };
}

/** Mounts only the current route, so that every page starts afresh when it opens. */
function SwitchNavigator(props: Props) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(HistoryRouter, props);
  const key = state.routes[state.index]?.key ?? '';
  return (
    <NavigationContent>
      <Fragment key={key}>{descriptors[key]?.render()}</Fragment>
    </NavigationContent>
  );
}

export const createSwitchNavigator = createNavigatorFactory(SwitchNavigator);
