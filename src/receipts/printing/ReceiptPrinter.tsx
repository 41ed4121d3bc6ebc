/*
 * Sends receipts to the device's print dialog and offers a small screen for trying this out. A
 * real receipt is first written to a PDF file, whose address is then printed, while the sample
 * goes to the dialog as HTML. Both helpers swallow failures, so their promise tells a caller that
 * printing has ended but not whether it succeeded.
 */
import { type Printer, printAsync, printToFileAsync, selectPrinterAsync } from 'expo-print';
import { Component } from 'react';
import { Alert, Platform, StyleSheet, View } from 'react-native';
import { webPages } from '#/core/tables/links';
import { AppText } from '#/ui/AppText';
import { WhiteButton } from '#/ui/WhiteButton';
import { type PrintedReceipt, printedReceipt, sampleReceipt } from './printDocuments';

/** Ignores failures, as the device itself tells the customer why it can't print. */
const quietly = (printing: Promise<unknown>) => printing.then(() => {}).catch(() => {});

/** Opens the device's print dialog for a transfer's receipt. */
export const printPDF = (receipt: PrintedReceipt) =>
  quietly(
    printToFileAsync({ html: printedReceipt(receipt) }).then(({ uri }) => printAsync({ uri })),
  );

/** Opens the device's print dialog for a sample receipt. */
export const printHTML = () => quietly(printAsync({ html: sampleReceipt() }));

interface State {
  /**
   * Undefined until a printer has been chosen, which also keeps its details off the screen.
   */
  selectedPrinter?: Printer;
}

/** For trying out the device's print service. Not used by any page. */
export class ReceiptPrinter extends Component<object, State> {
  override state: State = {};

  /**
   * If choosing fails, the state is not touched and an earlier choice stays. Like the other
   * handlers it is an arrow function, so it keeps `this` when passed to a button.
   */
  selectPrinter = () =>
    quietly(selectPrinterAsync().then((selectedPrinter) => this.setState({ selectedPrinter })));

  silentPrint = () => {
    if (!this.state.selectedPrinter) Alert.alert('Must Select Printer First');
  };

  /**
   * Hands over an address instead of HTML, so no receipt is built here.
   */
  printRemotePDF = () => quietly(printAsync({ uri: webPages.samplePdf }));

  override render() {
    // The printer's name and address appear as soon as `selectPrinter` has stored a choice. Its
    // button is offered on iOS only.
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
