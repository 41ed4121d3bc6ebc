import { Keyboard } from 'react-native';

/** Makes room for what follows a submitted form. */
export const hideKeyboard = () => Keyboard.dismiss();

/** On phones, the return key blurs the field by itself. */
export const leaveForMoment = (_field: unknown) => {};

export const leavesFocus = {};

export const tabKeys = {};

export const PageFocus = () => null;

/** On phones, the screen reader keeps its place when a dialog closes. */
export const DialogFocus = () => null;

/** On phones, a button that is disabled or removed doesn't lose the focus. */
export const useSteadyFocus = (_isDisabled?: boolean | null) => undefined;

/** On phones, a form that opens has the screen to itself. */
export const isFocusFree = () => true;
