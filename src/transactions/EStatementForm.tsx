/*
 * Lets the customer pick two dates and asks the service to email a statement for that range.
 * Picking a date updates the state and checks the order of the two; pressing the button runs the
 * full check and sends the request only if there is no objection. A reply ends in a toast, and the
 * dates are cleared only after a success, so a refused order can be sent again unchanged.
 */
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppContext } from '#/core/AppContext';
import { readCustomer } from '#/core/customer';
import { tryAsk } from '#/core/screen/ask';
import { errorToast } from '#/core/screen/failures';
import { isSuccess, type MakeAPICall } from '#/core/transport/request';
import { AppText } from '#/ui/AppText';
import { DateField } from '#/ui/DateField';
import { formatDate, today } from '#/ui/dateFormat';
import { FieldNote } from '#/ui/FieldFace';
import { Fields } from '#/ui/Fields';
import { StandaloneButton } from '#/ui/StandaloneButton';
import { OrangeButton } from '#/ui/OrangeButton';
import { fontSizes } from '#/ui/styles/palette';
import { SendEmail } from './historyRequests';
import { orderError, statementError, type StatementDates } from './statementDates';

const asText = (day?: string) => formatDate(day, 'DD/MM/YYYY');

/** Orders a statement of the transfers in a date range, which arrives by email. */
export function EStatementForm({ makeAPICall }: { makeAPICall: MakeAPICall }) {
  const { ShowToast } = use(AppContext);
  const [dates, setDates] = useState<StatementDates>({});
  const [error, setError] = useState<string>();
  const [isBusy, setBusy] = useState(false);

  const choose = (chosen: StatementDates) => {
    // Merges the picked end into the range, so choosing To keeps From. The check below gets next
    // because dates still holds the old values until the next render.
    const next = { ...dates, ...chosen };
    setDates(next);
    setError(orderError(next));
  };

  const order = async () => {
    const request = SendEmail(await readCustomer(), asText(dates.from), asText(dates.to));
    const reply = await tryAsk(makeAPICall, request, { outlivesPage: true });
    // Without a reply there is nothing to show here, and the dates stay for another attempt.
    if (!reply) return;
    // An empty message also falls back to description, which ?? would not do.
    const message = reply.message || reply.description;
    if (isSuccess(reply.status)) {
      ShowToast({ message: message || 'Your e-statement is on its way.' });
      setDates({});
    } else {
      ShowToast(errorToast(message));
    }
  };

  const onClickSendToEmail = async () => {
    const objection = statementError(dates);
    // Set even if there is no objection, which removes the error left by an earlier press.
    setError(objection);
    if (objection) return;
    // Disables the button until the reply has been handled, so that a second press doesn't order
    // the same statement again.
    setBusy(true);
    await order();
    setBusy(false);
  };

  return (
    <View style={styles.form}>
      <AppText role="heading" aria-level={2} style={styles.heading}>
        Receive an e-statement on your registered Email ID
      </AppText>
      <AppText style={styles.note}>
        Choose a date range you wish to receive an e-statement for. A request will be placed and you
        will receive the e-statement within 24 hours.
      </AppText>
      <Fields pairsFrom={640}>
        <DateField
          label="From"
          value={dates.from ?? ''}
          emptyText="dd/mm/yyyy"
          maximumDate={today()}
          onChange={(from) => choose({ from })}
        />
        <DateField
          label="To"
          value={dates.to ?? ''}
          emptyText="dd/mm/yyyy"
          maximumDate={today()}
          onChange={(to) => choose({ to })}
        />
      </Fields>
      <FieldNote error={error} />
      <StandaloneButton
        Button={OrangeButton}
        disabled={isBusy}
        onPress={() => void onClickSendToEmail()}
      >
        Send To Email
      </StandaloneButton>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
  heading: { fontSize: fontSizes.subtitle, fontWeight: 'bold' },
  note: { fontSize: fontSizes.information, lineHeight: 20 },
});
