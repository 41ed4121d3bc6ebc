import { getUrlSSOVars } from '#/core/pageQuery';
import { checkSignInRoute, checkSignUpRoute, regionOf } from './addressGuards';
import { isPane, type PageName, pageNames, pageOf, type Side } from './pages';
import { needsSignIn } from './sessionRules';
import type { Start } from './start';

/** What an address opens. */
export interface Place {
  side: Side;
  name: PageName;
  params?: object;
  /** The address to show, if it is not the page's own. */
  path?: string;
}

const pagesByPath = new Map(
  // Reversed, so that the first page with a path wins.
  [...pageNames].reverse().flatMap((name) => {
    const { path, aliases = [] } = pageOf(name);
    return [path.replace('/:country', ''), ...aliases].map((key) => [key, name] as const);
  }),
);

/** Parameters that open the login pane with one of its ways to recover an account. */
const recovery = (shown: object) => ({
  showScreen: false,
  showForgotUserId: false,
  showForgotpassword: false,
  showUserIdLocked: false,
  ...shown,
});

/** The panes of the registration page, in the order in which a path is searched for their texts. */
const panes: { name: PageName; texts: string[]; params: object }[] = [
  {
    name: 'RegistrationBusiness',
    texts: ['registration/business', 'registrationbiz'],
    params: { showScreen: true, cstType: 'business' },
  },
  {
    name: 'RegistrationIndividual',
    texts: ['sign-up', 'registrationIndv'],
    params: { showScreen: true, cstType: 'individual' },
  },
  {
    name: 'FirstPassword',
    texts: ['registration/password'],
    params: { showScreen: true, confirmPasswordView: true },
  },
  {
    name: 'ForgotPassword',
    texts: ['login/forgot-password'],
    params: recovery({ showForgotpassword: true, currentScreen: 'forgot_password' }),
  },
  {
    name: 'UserIdLocked',
    texts: ['login/user-id-locked'],
    params: recovery({ showUserIdLocked: true, currentScreen: 'user_id_locked' }),
  },
  {
    name: 'ForgotUserId',
    texts: ['login/forgot-userid'],
    params: recovery({ showForgotUserId: true, currentScreen: 'forgot_user_id' }),
  },
  {
    name: 'Registration',
    texts: ['login'],
    params: { showScreen: false },
  },
];

/** The page that a path names; undefined if there is none. */
export function pageAt(path: string): PageName | undefined {
  const exact = path === '/' ? path : path.replace(/\/$/, '');
  const withoutCountry = exact.replace(/^\/[^/]*(?=\/)/, '');
  return (
    pagesByPath.get(exact) ??
    pagesByPath.get(withoutCountry) ??
    panes.find(({ texts }) => texts.some((text) => path.includes(text)))?.name
  );
}

/** The page's own address, not one of its aliases. */
export const pathOf = (name: PageName, location?: string) =>
  pageOf(name).path.replace(':country', regionOf(location).country);

/** A partner's link names the pane to open. */
function paneMeant(name: PageName, query: string): PageName {
  const { type } = getUrlSSOVars(query);
  if (type === 'registration') return 'RegistrationIndividual';
  return type === 'login' ? 'Registration' : name;
}

/** Decides what an address opens for this visitor. */
export function readAddress(address: string, visitor: Start): Place {
  const [path = '/', ...rest] = address.split('?');
  const query = rest.join('?');
  const name = pageAt(path);
  return visitor.isSessionKept
    ? openSignedIn(name, visitor)
    : openSignedOut(path, name, query, visitor);
}

function openSignedIn(name: PageName | undefined, { isBusiness, isRevisit }: Start): Place {
  // A revisit may be the sign-out of an earlier session, still in the tab's history.
  if (name === 'Logout' && !isRevisit) return { side: 'SignedOutNavigator', name };
  const side = 'SignedInNavigator';
  if (!name || pageOf(name).side === 'signedOut') return { side, name: 'SendMoneyForRegUser' };
  return { side, name: name === 'MyProfile' && isBusiness ? 'MyProfileBusiness' : name };
}

function openSignedOut(
  path: string,
  name: PageName | undefined,
  query: string,
  { hasSignUpCode = false, isBusiness, location }: Start,
): Place {
  const side = 'SignedOutNavigator';
  const isRefused =
    !name ||
    needsSignIn(name) ||
    (pageOf(name).needs === 'signUpCode' && !hasSignUpCode) ||
    checkSignInRoute(path, false, location) ||
    checkSignUpRoute(path, hasSignUpCode);
  if (isRefused) return { side, name: 'Registration' };

  const shown = isPane(name) && query ? paneMeant(name, query) : name;
  const pane = panes.find((one) => one.name === shown);
  // If the address names no account type, a business stays a business.
  const params = pane && { cstType: isBusiness ? 'business' : 'individual', ...pane.params };
  const keepsQuery = query && (isPane(shown) || shown === 'HomePage');
  return {
    side,
    name: shown,
    ...(params && { params }),
    ...(keepsQuery && { path: `${pathOf(shown)}?${query}` }),
  };
}
