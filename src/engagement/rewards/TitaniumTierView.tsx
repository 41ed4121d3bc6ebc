/*
 * Draws the page for members of the Titanium tier: a welcome inside confetti, the benefits, and a
 * comparison with four other tiers. Its texts and pictures are constants, and the measure is its
 * only input. Two lists are mapped to tiles, and both kinds of tile use the same picture-and-text
 * row. The small helper components and the styles are declared below the view, which works because
 * they are first read when it renders, after the module has been evaluated.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import arrows from '#/assets/images/arrows.png';
import gift from '#/assets/images/gift.png';
import laptop from '#/assets/images/laptop.png';
import pin from '#/assets/images/pin.png';
import titanium from '#/assets/images/Titanium.png';
import type { Measure } from '#/core/measure';
import { AppText } from '#/ui/AppText';
import { contentStyles } from '#/ui/styles/contentStyles';
import { fontSizes, palette } from '#/ui/styles/palette';
import { isSmall, responsive } from '#/ui/styles/responsive';
import { Confetti } from './Confetti';
import { medals } from './medals';

/**
 * The text serves as the React key, so two benefits must not share one. Each tile is 260 wide with
 * a gap of 24 in a box of at most 600: two take 260 + 24 + 260 = 544, while a third would need
 * 828, so the four benefits wrap into two lines of two, or into single tiles where less than 544
 * is available.
 */
const benefits = [
  { picture: gift, text: 'Get additional 50 paise/dollar' },
  { picture: laptop, text: 'Completely online money transfers' },
  { picture: pin, text: 'Online tracking of transfer requests' },
  { picture: arrows, text: 'Any bank to any bank transfers' },
];

/**
 * The name is the key here because offers repeat: Blue and Silver have the same one. The offers
 * are fixed texts and don't follow the paise figures in the rewards summary, so a change of terms
 * has to be made here as well.
 */
const otherTiers = [
  { name: 'Blue', picture: medals.Blue, offer: 'Get additional 10 paise' },
  { name: 'Silver', picture: medals.Silver, offer: 'Get additional 10 paise' },
  { name: 'Gold', picture: medals.Gold, offer: 'Get additional 20 paise' },
  { name: 'Platinium', picture: medals.Platinum, offer: 'Get additional 30 paise' },
];

/** Shows the benefits of the highest class, and how the other tiers compare. */
export const TitaniumTierView = ({ measure }: { measure: Measure }) => (
  <>
    <Confetti>
      <View style={styles.welcome}>
        <Image source={titanium} resizeMode="contain" style={styles.medal} />
        <AppText role="heading" aria-level={2} style={styles.congratulations}>
          Congratulations! You are a Titanium tier member
        </AppText>
        <AppText style={styles.best}>
          You are amongest the few privilleged customers to get the best we have to offer.
        </AppText>
      </View>
    </Confetti>
    <View style={responsive(contentStyles, 'page', measure)}>
      <Heading>Benefits</Heading>
      <View style={styles.benefits}>
        {benefits.map(({ picture, text }) => (
          <View key={text} style={styles.benefit}>
            <Fact picture={picture} text={text} />
          </View>
        ))}
      </View>
      <Heading>How you compare to the other tiers</Heading>
      <View style={isSmall(measure) ? styles.column : styles.tiers}>
        {otherTiers.map(({ name, picture, offer }) => (
          <View key={name} style={[styles.tier, !isSmall(measure) && styles.quarter]}>
            <Image source={picture} resizeMode="contain" style={styles.smallMedal} />
            <AppText style={styles.name}>{name}</AppText>
            <Fact picture={gift} text={offer} />
          </View>
        ))}
      </View>
    </View>
  </>
);

/**
 * Takes a single string, not nested elements. It has the same level as the welcome text, so the
 * page's three headings are siblings to a screen reader.
 */
const Heading = ({ children }: { children: string }) => (
  <AppText role="heading" aria-level={2} style={styles.heading}>
    {children}
  </AppText>
);

/**
 * Sets no width of its own; the surrounding tile does. The glyph and the gap take 20 + 8 = 28 of
 * it.
 */
const Fact = ({ picture, text }: { picture: ImageSourcePropType; text: string }) => (
  <View style={styles.fact}>
    <Image source={picture} style={styles.glyph} />
    <AppText style={styles.factText}>{text}</AppText>
  </View>
);

/**
 * Quarters share the row equally up to 240 each, so four of them with three gaps of 16 fill at
 * most 1008, and the row is centred beyond that. The small medal narrows with its tile while its
 * height stays 100; the "contain" mode keeps its proportions then.
 */
const styles = StyleSheet.create({
  welcome: { alignItems: 'center', gap: 12, paddingVertical: 20, paddingHorizontal: 16 },
  medal: { width: 160, height: 160 },
  congratulations: { fontSize: fontSizes.title, fontWeight: 'bold', textAlign: 'center' },
  best: { fontSize: fontSizes.body, textAlign: 'center' },
  heading: {
    paddingVertical: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: palette.fieldBorder,
    fontSize: fontSizes.body,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  benefits: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignSelf: 'center',
    gap: 24,
    maxWidth: 600,
  },
  benefit: { width: 260 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  glyph: { width: 20, height: 20 },
  factText: { fontSize: fontSizes.information },
  column: { gap: 24 },
  tiers: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  tier: { alignItems: 'center', gap: 8 },
  quarter: { flex: 1, maxWidth: 240 },
  smallMedal: { width: '100%', maxWidth: 100, height: 100 },
  name: { fontSize: fontSizes.subtitle, fontWeight: 'bold' },
});
