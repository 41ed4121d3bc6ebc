import { isValidElement, type ReactElement } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { TipMenu, TipText, type TipMenuProps } from './TipMenu';
import { isLongTip, tipStyles } from './tipBox';

interface Props extends TipMenuProps {
  /** The tip's text, or a view. */
  OptionsField?: string | ReactElement;
  headerTxt?: string;
  footerTxt?: string;
}

/** An info icon that opens a tip with a heading above its text and a line below it. */
export function CaptionedInfoTip({ OptionsField, headerTxt, footerTxt, ...props }: Props) {
  // In the browser only the text scrolls, on the phone the whole tip.
  const [Tip, Body] = Platform.OS === 'web' ? [View, ScrollView] : [ScrollView, View];
  const height = { maxHeight: 100 };
  return (
    <TipMenu
      {...props}
      boxStyle={isLongTip(OptionsField) ? tipStyles.long : tipStyles.short}
      hasControls={isValidElement(OptionsField)}
      content={
        <Tip style={Tip === ScrollView && height}>
          {headerTxt ? <TipText>{headerTxt}</TipText> : null}
          <Body style={Body === ScrollView && height}>
            <TipText>{OptionsField}</TipText>
          </Body>
          {footerTxt ? (
            <View style={styles.footer}>
              <TipText>{footerTxt}</TipText>
            </View>
          ) : null}
        </Tip>
      }
    />
  );
}

const styles = StyleSheet.create({ footer: { marginTop: 5 } });
