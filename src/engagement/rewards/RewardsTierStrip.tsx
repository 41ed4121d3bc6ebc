/*
 * Draws the membership tiers as a row of cards over a progress bar, and scrolls to the customer's
 * own card if the window is too narrow for the row. `tierCards` turns the summary into the cards,
 * and the position of the active one sets the scroll offset, the height of the medals and the card
 * that gets the note on the next tier. `Card` draws a single tier from those values and holds no
 * state.
 */
import { useEffect, useRef } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import gift from '#/assets/images/gift.png';
import inactive from '#/assets/images/Inactive.png';
import { AppText } from '#/ui/AppText';
import { LinearGradient } from '#/ui/LinearGradient';
import { fontSizes, palette } from '#/ui/styles/palette';
import { medals } from './medals';
import type { RewardsSummary } from './rewardsRequests';
import { nextTierNote, tierCards, type TierCard } from './tiers';

interface Props {
  summary: RewardsSummary;
}

/** The four tiers side by side, joined by a bar that shows the customer's progress. */
export function RewardsTierStrip({ summary }: Props) {
  const cards = tierCards(summary);
  // Is -1 for a customer without a tier. The note on the next tier then lands on the first card,
  // as `current + 1` is 0, and the scroll offset turns negative and is raised to 0.
  const current = cards.findIndex(({ status }) => status === 'active');
  const scroll = useRef<ScrollView>(null);
  const { width } = useWindowDimensions();
  // Below 800 the row keeps its minimum width, so cards are 200 wide and the offset is exact. For
  // the third card in a window of 400, it is 2.5 * 200 - 200 = 300.
  const isScrolled = width < ALL_CARDS;
  // Centres the customer's own card once all cards are laid out.
  const start = useRef((current + 0.5) * CARD_WIDTH - width / 2);
  // Runs on mount only, so a new summary or a resized window doesn't pull the strip away from
  // where the customer scrolled it. The short delay lets the layout finish first.
  useEffect(() => {
    const timer = setTimeout(
      () => scroll.current?.scrollTo({ x: Math.max(0, start.current), animated: false }),
      10,
    );
    // Keeps the timer from firing after the strip is gone.
    return () => clearTimeout(timer);
  }, []);

  // Each card reserves this same height, so small medals stay level with the large one. The top of
  // the bar derives from it too: 100 + 75 - 4 = 171 with a current tier, 100 + 45 - 4 = 141
  // without. The bar has a segment for each card but the first, coloured by the card at its right
  // end.
  const medalHeight = current < 0 ? SMALL : LARGE;
  return (
    <ScrollView
      ref={scroll}
      horizontal
      role="group"
      accessibilityLabel="Membership tiers"
      // Lets the strip take the focus, so that the arrow keys scroll it.
      tabIndex={isScrolled ? 0 : undefined}
      contentContainerStyle={styles.content}
    >
      <View role="list" style={styles.cards}>
        <View style={[styles.bar, { top: NOTE_HEIGHT + medalHeight / 2 - BAR_HEIGHT / 2 }]}>
          {cards.slice(1).map(({ name, isReached, status }) => (
            <LinearGradient
              key={name}
              colors={isReached ? done : status === 'pending' ? underWay : ahead}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={styles.segment}
            />
          ))}
        </View>
        {cards.map((card, index) => (
          <Card
            key={card.name}
            {...card}
            medalHeight={medalHeight}
            note={index === current + 1 ? nextTierNote(summary, card.name) : undefined}
          />
        ))}
      </View>
    </ScrollView>
  );
}

interface CardProps extends TierCard {
  medalHeight: number;
  /**
   * Given only to the card after the current one, so the last tier leaves every card without it.
   */
  note?: string;
}

/**
 * The area for notes has a fixed height with its text at the bottom, so cards with and without a
 * note have their medals in line. A tier that was reached but isn't current keeps its coloured
 * medal, though small and with faint texts.
 */
function Card({ name, status, isReached, transactions, benefit, medalHeight, note }: CardProps) {
  const isActive = status === 'active';
  const size = isActive ? LARGE : SMALL;
  return (
    <View role="listitem" style={styles.card}>
      <View style={styles.note}>
        {isActive && (
          <>
            <AppText style={[styles.noteText, styles.bold]}>Congratulations!</AppText>
            <AppText style={[styles.noteText, styles.bold]}>You are a {name} Tier Member</AppText>
          </>
        )}
        {note && <AppText style={styles.noteText}>{note}</AppText>}
      </View>
      <View style={[styles.medal, { height: medalHeight }]}>
        <Image
          source={isReached ? medals[name] : inactive}
          resizeMode="contain"
          style={{ width: size, height: size }}
        />
      </View>
      <View style={[styles.texts, !isActive && styles.faint]}>
        <AppText role="heading" aria-level={2} style={styles.name}>
          {name}
        </AppText>
        <AppText style={styles.transactions}>{transactions}</AppText>
        {name !== 'Blue' && <Image source={gift} style={styles.gift} />}
        <AppText style={[styles.benefit, isActive && styles.bold]}>{benefit}</AppText>
      </View>
    </View>
  );
}

const CARD_WIDTH = 200;
/**
 * Both the minimum width of the row and the limit below which it scrolls. The factor has to match
 * the number of cards from `tierCards`, as do the 12.5% insets of the bar, which are half a card.
 */
const ALL_CARDS = 4 * CARD_WIDTH;
const NOTE_HEIGHT = 100;
const LARGE = 150;
const SMALL = 90;
const BAR_HEIGHT = 8;

const blue = '#0a429e';
const grey = '#F1F1F1';
const done = [blue, blue] as const;
/**
 * Naming each colour twice keeps the ends solid: with evenly spaced stops, the first third is
 * blue, the last is grey, and only the middle blends. The plain segments repeat one colour because
 * they are drawn as gradients too.
 */
const underWay = [blue, blue, grey, grey] as const;
const ahead = [grey, grey] as const;

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center' },
  cards: {
    flexDirection: 'row',
    flexGrow: 1,
    maxWidth: 1080,
    minWidth: ALL_CARDS,
    paddingVertical: 16,
  },
  // From the middle of the first card to that of the last.
  bar: { position: 'absolute', left: '12.5%', right: '12.5%', flexDirection: 'row' },
  segment: { flex: 1, height: BAR_HEIGHT },
  card: { flex: 1, alignItems: 'center' },
  note: { height: NOTE_HEIGHT, width: 180, justifyContent: 'flex-end', paddingBottom: 12 },
  noteText: {
    fontSize: fontSizes.information,
    lineHeight: 20,
    color: palette.orange,
    textAlign: 'center',
  },
  bold: { fontWeight: 'bold' },
  medal: { justifyContent: 'center' },
  texts: { alignItems: 'center', gap: 8, width: 170, marginTop: 8 },
  faint: { opacity: 0.6 },
  name: { fontSize: fontSizes.heading, fontWeight: 'bold', color: palette.darkBlue },
  transactions: {
    alignSelf: 'stretch',
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: palette.fieldBorder,
    fontSize: fontSizes.body,
    textAlign: 'center',
  },
  gift: { width: 30, height: 30 },
  benefit: { fontSize: fontSizes.body, textAlign: 'center' },
});
