import { StyleSheet } from 'react-native';
import { LinearGradient } from '#/ui/LinearGradient';

/** The background of the left column in wide windows. */
export const Globe = () => (
  <LinearGradient
    colors={['#f3f6fc', '#dbe4f4']}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 1 }}
    style={StyleSheet.absoluteFill}
  />
);
