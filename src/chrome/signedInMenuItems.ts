import { isSet } from '#/core/store/deviceStore';
import { menuItem, profileItems } from './menuItems';
import { touchIdName } from './touchId';

/** The stored values that decide which rows the drawer shows. */
export interface MenuFacts {
  /** The current page. */
  route?: string;
  /** The service's message about the customer's MPIN. */
  mpinStatus?: string;
  hasMpin?: boolean;
  /** An MPIN was set on this device. */
  isMpinSetHere?: boolean;
  isTouchIdOn: boolean;
}

/** The phone's Profile group, which also has the MPIN and the biometric login. */
export function drawerProfileItems({ route, isTouchIdOn, ...mpin }: MenuFacts, iphoneX: boolean) {
  const biometry = touchIdName(iphoneX);
  return [
    ...profileItems(route),
    canChangeMpin(mpin)
      ? menuItem('ChangeMpin', 'Change MPIN', route)
      : menuItem('SetMpin', 'Set MPIN', route),
    isTouchIdOn
      ? menuItem('DisableTouchId', `Disable ${biometry}`)
      : menuItem('EnableTouchId', `Enable ${biometry}`),
  ];
}

function canChangeMpin({ mpinStatus, hasMpin, isMpinSetHere }: Partial<MenuFacts>) {
  const isKnown =
    isSet(mpinStatus) &&
    mpinStatus?.toUpperCase() !== 'MPIN DOES NOT EXIST' &&
    isSet(isMpinSetHere);
  return isKnown || (hasMpin === true && isMpinSetHere === true);
}
