/** iOS needs more than this; see `DialogWindow.ios.tsx`. */
export { Modal as DialogWindow } from 'react-native';
