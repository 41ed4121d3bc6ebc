/** The phone's own window for a dialog; see `DialogWindow.ios.tsx`. */
export { Modal as DialogWindow } from 'react-native';
