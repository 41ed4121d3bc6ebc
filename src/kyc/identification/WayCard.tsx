/*
 * Draws one identification method as a card with a picture, a title and a description, the whole
 * of which can be pressed. It knows nothing of the method itself; the parent supplies the content
 * and the action.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { AnalyticsTouchable } from '#/ui/AnalyticsTouchable';
import { AppText } from '#/ui/AppText';
import { LinearGradient } from '#/ui/LinearGradient';
import { fontSizes, palette } from '#/ui/styles/palette';

interface Props {
  title: string;
  description: string;
  picture: ImageSourcePropType;
  onPress: () => void;
}

/** A method of identification to choose. */
export const WayCard = ({ title, description, picture, onPress }: Props) => (
  <AnalyticsTouchable style={styles.card} onPress={onPress}>
    <LinearGradient colors={['#ffffff', '#f1f1f1']} style={styles.ground}>
      <Image source={picture} style={styles.picture} />
      <View style={styles.texts}>
        <AppText style={styles.title}>{title}</AppText>
        <AppText style={styles.description}>{description}</AppText>
      </View>
    </LinearGradient>
  </AnalyticsTouchable>
);

/**
 * `card` and `ground` repeat the radius of 12 because the shadow and the gradient are drawn by
 * different views; change both together. `texts` takes the width beside the picture, so long
 * descriptions wrap.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 12, boxShadow: '0 4px 24px rgba(24, 35, 64, 0.12)' },
  ground: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    padding: 24,
    borderRadius: 12,
  },
  picture: { width: 40, height: 40 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: fontSizes.subtitle, fontWeight: 'bold', color: palette.orange },
  description: { fontSize: fontSizes.information, lineHeight: 20 },
});
