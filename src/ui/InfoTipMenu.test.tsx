/*
 * Checks how large a tip's box is and where it is placed. The first table opens each kind of tip
 * by pressing its icon inside a MenuHost and searches the rendered styles for the box; the second
 * gives TipPopover ready-made measurements and skips the press.
 */
import { StyleSheet, View } from 'react-native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { CaptionedInfoTip } from './CaptionedInfoTip';
import { InfoTipMenu } from './InfoTipMenu';
import { InfoTooltip } from './InfoTooltip';
import { MenuHost } from './MenuHost';
import { TipPopover } from './TipPopover';

/**
 * These two lengths lie on either side of the limit from which a text counts as long.
 */
const short = 'x'.repeat(149);
const long = 'x'.repeat(150);
const view = <View />;

const shortBox = { width: 200, maxHeight: 100 };
const longBox = { width: 300, maxHeight: 300 };
/**
 * A tooltip keeps this size unless it has `scroll` and its content is long. A view counts as long.
 */
const tooltip = { maxWidth: 200, minHeight: 40 };
const scrolling = { maxWidth: 200, maxHeight: 100 };

/** Opens a tip and returns the styles of everything it renders. */
async function openTip(tip: React.ReactElement) {
  await render(<MenuHost>{tip}</MenuHost>);
  const layout = { x: 0, y: 0, width: 390, height: 800 };
  // No real layout happens in a test, so the window's size is reported by hand before the press.
  if (screen.root) await fireEvent(screen.root, 'layout', { nativeEvent: { layout } });
  await fireEvent.press(screen.getByRole('button', { name: 'More information' }));
  const all = screen.root?.queryAll(() => true) ?? [];
  return all.map(({ props }) => StyleSheet.flatten(props.style) ?? {});
}

it.each([
  ['a short text', <InfoTipMenu OptionsField={short} />, shortBox],
  ['a long text', <InfoTipMenu OptionsField={long} />, longBox],
  ['a view', <InfoTipMenu OptionsField={view} />, longBox],
  ['a short text with captions', <CaptionedInfoTip OptionsField={short} />, shortBox],
  ['a long text with captions', <CaptionedInfoTip OptionsField={long} headerTxt="Why" />, longBox],
  ['a short tooltip', <InfoTooltip scroll OptionsField={short} />, tooltip],
  ['a long tooltip', <InfoTooltip OptionsField={long} />, tooltip],
  ['a long tooltip that scrolls', <InfoTooltip scroll OptionsField={long} />, scrolling],
  ['a view that scrolls', <InfoTooltip scroll OptionsField={view} />, scrolling],
])('opens %s in a box of the right size', async (_case, tip, box) => {
  // The box is recognised by its black background, and may have more styles than the expected
  // ones.
  const boxes = (await openTip(tip)).filter((style) => style.backgroundColor === '#000000');
  expect(boxes).toContainEqual(expect.objectContaining(box));
});

// An icon at 400 leaves room above: 400 - 80 for the box - 14 for its margins = 306. For an icon
// at 20 the same sum is -74, outside the window, so the box goes below.
it.each([
  ['above its icon', 400, { top: 306 }],
  ['below an icon at the top', 20, { top: 25 }],
])('opens %s, within the window', async (_case, y, place) => {
  const layouts = {
    windowLayout: { x: 0, y: 0, width: 390, height: 800 },
    triggerLayout: { x: 300, y, width: 20, height: 20 },
    optionsLayout: { x: 0, y: 0, width: 300, height: 80 },
  };
  await render(<TipPopover layouts={layouts} />);
  // With a margin of 7 points on each side, it touches the window's right edge.
  expect(screen.root?.children[0]).toHaveStyle({ ...place, left: 390 - 300 - 14 });
});
