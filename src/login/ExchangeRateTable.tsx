/*
 * Shows public exchange rates that it keeps in the app's context, not in its own state. On
 * mounting it requests them unless the context already has them; `keepRates` splits the answer
 * into two parallel arrays, and `render` joins them again by index. The rates thus outlast the
 * component, and a later mount can reuse them.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { INSTANCE_ID_EUROPE } from '#/core/tables/appConstants';
import { visitorServiceNames } from '#/core/tables/visitorServiceNames';
import { type ApiResponse, type Request, postOpenly } from '#/core/transport/request';
import { AppText } from '#/ui/AppText';
import { fontSizes, palette } from '#/ui/styles/palette';

/**
 * Displayed as received, with no rounding or conversion.
 */
type Rate = string | number;

/**
 * Adds the two fields to the type of the shared context. They are optional because they are absent
 * until the first answer; an index must mean the same unit in both.
 */
declare module '#/core/AppContext' {
  interface AppContextValue {
    /** The units of the public exchange rates; `INRPricingArray` has the rupees for one of each. */
    SlabRangeArray?: string[];
    INRPricingArray?: Rate[];
  }
}

/** Every field that isn't part of `ApiResponse` is a rate. */
interface ExchangeRates extends ApiResponse {
  /**
   * Includes undefined because the index signature must also admit optional fields.
   */
  [unit: string]: Rate | undefined;
}

export const getExchangeRates = (): Request<ExchangeRates> =>
  postOpenly(
    '/commons/getExchangeRates',
    { instanceId: INSTANCE_ID_EUROPE },
    visitorServiceNames.SLAB_RATE,
  );

/** A table of the public exchange rates. No page uses it. */
export class ExchangeRateTable extends Component<Pick<ScreenWrapperProps, 'makeAPICall'>> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  /**
   * Both arrays must be present to skip the request, as one without the other can't fill the
   * table.
   */
  override componentDidMount() {
    const { SlabRangeArray, INRPricingArray } = this.context;
    if (!SlabRangeArray || !INRPricingArray) {
      this.props.makeAPICall(getExchangeRates(), this.keepRates);
    }
  }

  /**
   * Takes the fields of the reply itself out by name, so what remains are the rates. For example,
   * `{ status: 'success', USD: 83, GBP: 105 }` gives the units `USD`, `GBP` and the rates 83, 105.
   */
  keepRates = ({ status: _status, message: _message, tag: _tag, ...rates }: ExchangeRates) => {
    // Filters whole pairs before they are split; filtering the arrays separately could shift a
    // rate to another unit.
    const rows = Object.entries(rates).filter((row): row is [string, Rate] => row[1] !== undefined);
    this.context.setContext({
      SlabRangeArray: rows.map(([unit]) => unit),
      INRPricingArray: rows.map(([, rate]) => rate),
    });
  };

  override render() {
    const { SlabRangeArray = [], INRPricingArray = [] } = this.context;
    // Covers the time before the answer as well as an answer without rates, so the headings don't
    // stand alone.
    if (SlabRangeArray.length === 0) return null;
    return (
      <View>
        <View style={styles.row}>
          <AppText style={styles.title}>Currency</AppText>
          <AppText style={styles.title}>Exchange Rate</AppText>
        </View>
        {SlabRangeArray.map((unit, index) => (
          <View key={unit} style={[styles.row, index % 2 === 0 && styles.tinted]}>
            <AppText style={styles.text}>{`1 ${unit}`}</AppText>
            <AppText style={styles.text}>{INRPricingArray[index]}</AppText>
          </View>
        ))}
        <AppText style={styles.note}>
          *Applicable for fixed rate transfers. Login to initiate a transaction.
        </AppText>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', padding: 12 },
  tinted: { backgroundColor: '#fdf1e7' },
  title: { fontSize: fontSizes.information, fontWeight: 'bold' },
  text: { fontSize: fontSizes.information },
  note: { marginTop: 8, fontSize: fontSizes.note, color: palette.text },
});
