import { LinearGradient as Gradient, type LinearGradientProps } from 'expo-linear-gradient';

export type GradientColors = LinearGradientProps['colors'];

/** A view filled with colours that run into each other, from `start` to `end`. */
export const LinearGradient = Gradient;
