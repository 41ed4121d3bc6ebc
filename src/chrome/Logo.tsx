import { Image } from 'react-native';
import logo from '#/assets/images/europeLogo.png';

const RATIO = 1050 / 285;

/** The Tarvelo logo, as large as fits into the given size. */
export function Logo({ width, height }: { width: number; height: number }) {
  const fitting = Math.min(width, height * RATIO);
  return <Image source={logo} style={{ width: fitting, height, resizeMode: 'contain' }} />;
}
