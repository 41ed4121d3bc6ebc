import { isValidElement, type ReactElement, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { TipMenu, TipContent } from './TipMenu';
import { isLongTip, tipStyles } from './tipBox';
import type { TipSide } from './TipPopover';

interface Props {
  /** The tip's text, or the view that it shows. */
  OptionsField?: string | ReactElement;
  /** The trigger; an info icon when absent. */
  children?: ReactNode;
  preferredPlacement?: TipSide;
  /** Keeps a long tip low and lets its text scroll. */
  scroll?: boolean;
  /** Replaces the look of the box. */
  styleInfoTip?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/** The info icon beside a field, which opens an explanation. */
export function InfoTooltip({ OptionsField, scroll, styleInfoTip, ...props }: Props) {
  const boxStyle =
    scroll && isLongTip(OptionsField) ? tipStyles.scrollingTooltip : tipStyles.tooltip;
  return (
    <TipMenu
      {...props}
      menuStyle={{ zIndex: 99999 }}
      boxStyle={styleInfoTip ?? boxStyle}
      hasControls={isValidElement(OptionsField)}
      content={<TipContent>{OptionsField}</TipContent>}
    />
  );
}
