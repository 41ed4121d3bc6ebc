import { type Printer, printAsync, printToFileAsync, selectPrinterAsync } from 'expo-print';
import { Component } from 'react';
import { Alert, Platform, StyleSheet, View } from 'react-native';
import { webPages } from '#/core/tables/links';
import { AppText } from '#/ui/AppText';
import { WhiteButton } from '#/ui/WhiteButton';
import { type PrintedReceipt, printedReceipt, sampleReceipt } from './printDocuments';

/** The device tells its customer itself why it does not print. */
const quietly = (printing: Promise<unknown>) => printing.then(() => {}).catch(() => {});

/** Opens the device's print dialog for the receipt of a transfer. */
export const printPDF = (receipt: PrintedReceipt) =>
  quietly(
    printToFileAsync({ html: printedReceipt(receipt) }).then(({ uri }) => printAsync({ uri })),
  );

/** Opens it for a receipt of nobody. */
export const printHTML = () => quietly(printAsync({ html: sampleReceipt() }));

interface State {
  selectedPrinter?: Printer;
}

/** Tries out the device's print service. No page leads here. */
export class ReceiptPrinter extends Component<object, State> {
  override state: State = {};

  selectPrinter = () =>
    quietly(selectPrinterAsync().then((selectedPrinter) => this.setState({ selectedPrinter })));

  silentPrint = () => {
    if (!this.state.selectedPrinter) Alert.alert('Must Select Printer First');
  };

  printRemotePDF = () => quietly(printAsync({ uri: webPages.samplePdf }));

  override render() {
    const { selectedPrinter } = this.state;
    return (
      <View style={styles.page}>
        {selectedPrinter && (
          <>
            <AppText>Selected Printer Name: {selectedPrinter.name}</AppText>
            <AppText>Selected Printer URI: {selectedPrinter.url}</AppText>
          </>
        )}
        {Platform.OS === 'ios' && (
          <>
            <WhiteButton onPress={this.selectPrinter}>Select Printer</WhiteButton>
            <WhiteButton onPress={this.silentPrint}>Silent Print</WhiteButton>
          </>
        )}
        <WhiteButton onPress={printHTML}>Print HTML</WhiteButton>
        <WhiteButton onPress={() => printPDF({ receipt: {} })}>Print PDF</WhiteButton>
        <WhiteButton onPress={this.printRemotePDF}>Print Remote PDF</WhiteButton>
        <AppText>hello</AppText>
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { gap: 16, padding: 24 } });
