import { isValidElement, type ReactElement } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { TipMenu, TipScroll, TipText, type TipMenuProps } from './TipMenu';
import { isLongTip, tipStyles } from './tipBox';

interface Props extends TipMenuProps {
  /** The content of the tip. */
  OptionsField?: string | ReactElement;
  headerTxt?: string;
  footerTxt?: string;
}

/** An info icon that opens a tip with a heading and a footer. */
export function CaptionedInfoTip({ OptionsField, headerTxt, footerTxt, ...props }: Props) {
  const header = headerTxt ? <TipText>{headerTxt}</TipText> : null;
  const body = <TipText>{OptionsField}</TipText>;
  const footer = footerTxt ? (
    <View style={styles.footer}>
      <TipText>{footerTxt}</TipText>
    </View>
  ) : null;
  return (
    <TipMenu
      {...props}
      boxStyle={isLongTip(OptionsField) ? tipStyles.long : tipStyles.short}
      hasControls={isValidElement(OptionsField)}
      content={
        // In the browser only the text scrolls, on phones the whole tip.
        Platform.OS === 'web' ? (
          <View>
            {header}
            <TipScroll maxHeight={100}>{body}</TipScroll>
            {footer}
          </View>
        ) : (
          <TipScroll maxHeight={100}>
            {header}
            {body}
            {footer}
          </TipScroll>
        )
      }
    />
  );
}

const styles = StyleSheet.create({ footer: { marginTop: 5 } });
