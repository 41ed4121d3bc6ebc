import { isSet } from '#/core/store/deviceStore';
import { menuItem, profileItems } from './menuItems';
import { touchIdName } from './touchId';

/** What the rows of the drawer depend on, as the device store has it. */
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

/** The Profile group of the phone, where the customer can also log in by MPIN and by biometry. */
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
