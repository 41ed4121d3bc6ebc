/*
 * Turns the navigator tree into React components for phones. When the module loads, draw walks the
 * tree from its root, makes a screen of each page name and a navigator of each nested node, and
 * picks the drawing function by the node's type. This happens once, outside rendering, so the
 * components keep their identity; building them during a render would make React unmount the pages
 * and lose their state. At run time the container reports state changes through onNavigate, while
 * the menus and the tab bar receive appNavigation to act on.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createDrawerNavigator, getDrawerStatusFromState } from '@react-navigation/drawer';
import { getFocusedRouteNameFromRoute, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo, type ReactNode } from 'react';
import { BottomTabBar } from '#/chrome/BottomTabBar';
import { SignedInMenu } from '#/chrome/SignedInMenu';
import { SignedOutMenu } from '#/chrome/SignedOutMenu';
import { asScreen, type RouteProps } from './asScreen';
import { createSwitchNavigator } from './createSwitchNavigator';
import {
  appNavigation,
  onNavigatorReady,
  setTopLevelNavigator,
} from '#/core/navigation/NavigationService';
import { getActiveRouteName, type NavigatorState } from '#/core/navigation/navigationState';
import { hasHeader, PageHeader } from './PageHeader';
import type { Start } from '#/core/navigation/start';
import { type NavigatorNode, tree } from '#/core/navigation/tree';
import type { TabName } from '#/core/navigation/types';

export interface NavigatorProps {
  /**
   * The phone Navigator does not read this. The web one reads it on its first render only, so a
   * later value has no effect.
   */
  start: Start;
  /** Called with the page's name whenever another page shows. */
  onNavigate: (routeName: string) => void;
}

const Switch = createSwitchNavigator();
const Drawer = createDrawerNavigator();
const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

/** Routes that have their own header, or none. */
const withoutHeader = ['HomePage', 'homeNavigator'];

const tabTitles: Record<TabName, string> = {
  SendMoney: 'Send Money',
  MyTransactions: 'My Txn',
  Manage: 'Recipients',
  UploadDocument: 'Upload',
};
/**
 * The order of the keys in tabTitles is the order of the buttons in the tab bar.
 */
const tabNames = Object.keys(tabTitles) as TabName[];

/** Returns the page that a route shows first. */
function firstPage(route: string, node?: NavigatorNode['routes'][string]): string {
  // Follows the first entry of each nested navigator until it reaches a page. For a route A whose
  // first child is B, and B is a plain page, the calls are A, then B, and the result is B. A
  // navigator without routes gives its own route name.
  const first = typeof node === 'object' && Object.entries(node.routes)[0];
  return first ? firstPage(...first) : route;
}

interface Drawn {
  name: string;
  routes: { name: string; component: (props: RouteProps) => ReactNode }[];
  /** Returns the page showing inside a route. */
  pageIn: (route: { name: string }) => string;
}

function drawSwitch({ routes }: Drawn) {
  const screens = routes.map((route) => <Switch.Screen key={route.name} {...route} />);
  return () => <Switch.Navigator>{screens}</Switch.Navigator>;
}

function drawStack({ name, routes, pageIn }: Drawn) {
  // A header needs both conditions: the navigator has header rules, and the route is not listed in
  // withoutHeader.
  const screens = routes.map((route) => (
    <Stack.Screen
      key={route.name}
      {...route}
      options={{ headerShown: hasHeader(name) && !withoutHeader.includes(route.name) }}
    />
  ));
  return () => (
    <Stack.Navigator
      screenOptions={({ route }) => ({
        header: () =>
          hasHeader(name) && (
            <PageHeader owner={name} routeName={route.name} page={pageIn(route)} />
          ),
      })}
    >
      {screens}
    </Stack.Navigator>
  );
}

function drawTabs({ name, routes, pageIn }: Drawn) {
  const screens = routes.map((route) => <Tabs.Screen key={route.name} {...route} />);
  // The buttons come from tabNames, not from the navigator's routes. A route outside tabTitles can
  // therefore be open without a button of its own, and then no tab is marked active.
  return () => (
    <Tabs.Navigator
      tabBar={({ state }) => (
        <BottomTabBar
          navigation={appNavigation}
          tabs={tabNames.map((tab) => ({
            name: tab,
            title: tabTitles[tab],
            isActive: state.routes[state.index]?.name === tab,
          }))}
        />
      )}
      screenOptions={({ route }) => ({
        header: () => hasHeader(name) && <PageHeader owner={name} routeName={pageIn(route)} />,
      })}
    >
      {screens}
    </Tabs.Navigator>
  );
}

function drawDrawer({ name, routes, pageIn }: Drawn) {
  const Menu = name === 'SignedInNavigator' ? SignedInMenu : SignedOutMenu;
  const screens = routes.map((route) => <Drawer.Screen key={route.name} {...route} />);
  return () => (
    <Drawer.Navigator
      drawerContent={({ state }) => (
        <Menu navigation={appNavigation} isOpen={getDrawerStatusFromState(state) === 'open'} />
      )}
      screenOptions={({ route }) => ({
        headerShown: false,
        drawerPosition: 'right',
        drawerType: 'front',
        swipeEnabled: pageIn(route) !== 'HomePage',
      })}
    >
      {screens}
    </Drawer.Navigator>
  );
}

const drawers = {
  switch: drawSwitch,
  history: drawSwitch,
  stack: drawStack,
  tabs: drawTabs,
  drawer: drawDrawer,
};

/** Builds the component of a navigator, with everything in it. */
function draw(name: string, node: NavigatorNode): () => ReactNode {
  return drawers[node.type]({
    name,
    routes: Object.entries(node.routes).map(([route, child]) => ({
      name: route,
      component: typeof child === 'string' ? asScreen(child) : draw(route, child),
    })),
    // The library knows no focused child until the nested navigator has its own state. Until then
    // the page is taken from the tree, so that headers and the drawer's swipe rule are right from
    // the first render.
    pageIn: (route) =>
      getFocusedRouteNameFromRoute(route) ?? firstPage(route.name, node.routes[route.name]),
  });
}

const Root = draw('root', tree);

/** The pages on phones, with their headers, drawers and tabs. */
export const Navigator = memo(function Navigator({ onNavigate }: NavigatorProps) {
  // The library does not call onStateChange for the initial state, which is why onChange also goes
  // to onNavigatorReady. Without an active route, onNavigate gets an empty name.
  const onChange = (state?: NavigatorState) => onNavigate(getActiveRouteName(state) ?? '');
  return (
    <NavigationContainer
      ref={setTopLevelNavigator}
      onReady={() => onNavigatorReady(onChange)}
      onStateChange={onChange}
      onUnhandledAction={() => {}}
    >
      <Root />
    </NavigationContainer>
  );
});
