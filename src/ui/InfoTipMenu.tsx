import { Component, isValidElement, type ReactElement } from 'react';
import { TipContent, TipMenu, TipScroll, type TipMenuProps } from './TipMenu';
import { isLongTip, tipStyles } from './tipBox';

interface Props extends TipMenuProps {
  /** The content of the tip or menu. */
  OptionsField?: string | ReactElement;
  /** Makes it a menu, as in headers and list rows: a box without a fixed size. */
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
