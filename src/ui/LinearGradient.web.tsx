/*
 * Draws the gradient as a CSS background image on a plain view, turning its start and end points
 * into an angle.
 */
import { View } from 'react-native';
import type { LinearGradientProps } from 'expo-linear-gradient';

export function LinearGradient({ colors, start, end, style, ...props }: LinearGradientProps) {
  const [x1, y1] = pointOf(start, [0.5, 0]);
  const [x2, y2] = pointOf(end, [0.5, 1]);
  // CSS counts degrees clockwise from the top while y grows downwards, hence `y1 - y2`. The
  // default points give atan2(0, -1), so 180deg: top to bottom.
  const angle = (Math.atan2(x2 - x1, y1 - y2) * 180) / Math.PI;
  const ground: object = {
    backgroundImage: `linear-gradient(${angle}deg, ${colors.map(String).join(', ')})`,
  };
  return <View {...props} style={[style, ground]} />;
}

type Point = LinearGradientProps['start'];

const pointOf = (point: Point, byDefault: [number, number]): [number, number] => {
  if (!point) return byDefault;
  return Array.isArray(point) ? [point[0], point[1]] : [point.x, point.y];
};
