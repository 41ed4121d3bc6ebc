import { Keyboard } from 'react-native';

/** Makes room for what a form leads to, once it is sent. */
export const hideKeyboard = () => Keyboard.dismiss();

/** On the phone the return key leaves a field by itself. */
export const leaveForMoment = (_field: unknown) => {};

export const leavesFocus = {};

export const tabKeys = {};

export const PageFocus = () => null;

/** A closed dialog of the phone leaves the screen reader where it was. */
export const DialogFocus = () => null;

/** On the phone a button that is disabled or goes drops nothing. */
export const useSteadyFocus = (_isDisabled?: boolean | null) => undefined;

/** On the phone a form that opens has the screen for itself. */
export const isFocusFree = () => true;
