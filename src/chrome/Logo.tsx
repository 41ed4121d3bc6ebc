import { Image } from 'react-native';
import logo from '#/assets/images/europeLogo.png';

const RATIO = 1050 / 285;

/** The service's logo, as large as fits into this room. */
export function Logo({ width, height }: { width: number; height: number }) {
  const fitting = Math.min(width, height * RATIO);
  return <Image source={logo} style={{ width: fitting, height, resizeMode: 'contain' }} />;
}
