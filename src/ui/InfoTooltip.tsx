import { isValidElement, type ReactElement, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { TipMenu, TipContent } from './TipMenu';
import { isLongTip, tipStyles } from './tipBox';
import type { TipSide } from './TipPopover';

interface Props {
  /** The content of the tip. */
  OptionsField?: string | ReactElement;
  /** The trigger; by default, an info icon. */
  children?: ReactNode;
  preferredPlacement?: TipSide;
  /** Limits the height of a long tip and makes its text scroll. */
  scroll?: boolean;
  /** Replaces the style of the box. */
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
