/*
 * Passes on Expo's gradient unchanged, along with the type of its colours.
 */
import { LinearGradient as Gradient, type LinearGradientProps } from 'expo-linear-gradient';

export type GradientColors = LinearGradientProps['colors'];

export const LinearGradient = Gradient;
