/*
 * Draws an image behind whatever it wraps; the content sets the height, and the image fills the
 * box.
 */
import type { ReactNode } from 'react';
import { ImageBackground, StyleSheet } from 'react-native';
import confetti from '#/assets/images/confetti.png';

/** Shows confetti behind its content. */
export const Confetti = ({ children }: { children: ReactNode }) => (
  <ImageBackground source={confetti} imageStyle={styles.picture}>
    {children}
  </ImageBackground>
);

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
