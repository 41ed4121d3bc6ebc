import { Component, isValidElement, type ReactElement } from 'react';
import { TipContent, TipMenu, TipScroll, type TipMenuProps } from './TipMenu';
import { isLongTip, tipStyles } from './tipBox';

interface Props extends TipMenuProps {
  /** The tip's text, or the view that the menu shows. */
  OptionsField?: string | ReactElement;
  /** Makes it a menu, such as those of the headers and of list rows: a box without a size of its own. */
  isHeader?: boolean;
}

/** An info icon that opens a tip, or any trigger that opens a small menu. */
export class InfoTipMenu extends Component<Props> {
  override render() {
    const { OptionsField, isHeader, ...props } = this.props;
    const tipStyle = isLongTip(OptionsField) ? tipStyles.long : tipStyles.short;
    return (
      <TipMenu
        {...props}
        boxStyle={isHeader ? tipStyles.menu : tipStyle}
        contentStyle={isHeader && { padding: 0 }}
        hasControls={isValidElement(OptionsField)}
        content={
          isHeader ? (
            <TipScroll hasControls>{OptionsField}</TipScroll>
          ) : (
            <TipContent>{OptionsField}</TipContent>
          )
        }
      />
    );
  }
}
