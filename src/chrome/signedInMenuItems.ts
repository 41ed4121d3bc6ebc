import { isSet } from '#/core/store/deviceStore';
import type { ChildItem } from './headerRules';
import { touchIdName } from './touchId';

/** What a press on a row inside a group does: opens a page, or the action of that name. */
export type MenuTarget =
  | 'ContactUs'
  | 'Faq'
  | 'MyProfile'
  | 'ChangePassword'
  | 'SetMpin'
  | 'ChangeMpin'
  | 'enableTouchId'
  | 'disableTouchId';

export interface MenuItem extends ChildItem {
  target: MenuTarget;
}

/** What the rows depend on, as the device store has it. */
export interface MenuFacts {
  /** The page that shows. */
  route?: string;
  /** What the service says of the customer's MPIN. */
  mpinStatus?: string;
  hasMpin?: boolean;
  /** An MPIN was set on this device. */
  isMpinSetHere?: boolean;
  isTouchIdOn: boolean;
}

const item = (route: string | undefined, target: MenuTarget, label: string): MenuItem => ({
  label,
  value: label,
  isSelected: route === target,
  target,
});

export const helpItems = (route?: string) => [
  item(route, 'ContactUs', 'Contact Us'),
  item(route, 'Faq', 'FAQ'),
];

export function profileItems({ route, isTouchIdOn, ...mpin }: MenuFacts, iphoneX: boolean) {
  const biometry = touchIdName(iphoneX);
  return [
    item(route, 'MyProfile', 'My Profile'),
    item(route, 'ChangePassword', 'Change Password'),
    canChangeMpin(mpin)
      ? item(route, 'ChangeMpin', 'Change MPIN')
      : item(route, 'SetMpin', 'Set MPIN'),
    isTouchIdOn
      ? item(route, 'disableTouchId', `Disable ${biometry}`)
      : item(route, 'enableTouchId', `Enable ${biometry}`),
  ];
}

function canChangeMpin({ mpinStatus, hasMpin, isMpinSetHere }: Partial<MenuFacts>) {
  const isKnown =
    isSet(mpinStatus) &&
    mpinStatus?.toUpperCase() !== 'MPIN DOES NOT EXIST' &&
    isSet(isMpinSetHere);
  return isKnown || (hasMpin === true && isMpinSetHere === true);
}
