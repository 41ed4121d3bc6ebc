/*
 * Draws the part of a transfer form that asks for a single payment or a recurring series, with the
 * dates that go with it. The schedule passed in decides which fields are visible, and presses and
 * entries go straight to callbacks. The component therefore holds no state: a choice becomes
 * visible when the parent passes a changed schedule. A recurring transfer shows frequency, method,
 * start date and the kind of end that the method calls for, while a single one shows a start date
 * only if it is sent later.
 */
import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import { messages } from '#/core/tables/messages';
import type { ListEntry } from '#/sendmoney/sendMoneyContext';
import { ChoiceButtons } from '#/ui/ChoiceButtons';
import { DateField } from '#/ui/DateField';
import { today } from '#/ui/dateFormat';
import { InputField } from '#/ui/InputField';
import { SelectField } from '#/ui/SelectField';
import { NotedField } from './NotedField';
import {
  endsAfterCount,
  endsOnDate,
  firstEndDate,
  frequencies,
  methods,
  type Schedule,
  type ScheduleErrors,
} from './schedule';

interface Props {
  measure: Measure;
  schedule: Schedule;
  errors: ScheduleErrors;
  /** False if the transfer can only be sent once, and immediately. */
  canWait: boolean;
  /**
   * The four toggle callbacks each belong to one button and get no value, so the parent learns the
   * choice from which one is called.
   */
  toggleOneTimeState: () => void;
  toggleTabState: () => void;
  toggleTabSendNowMoneyTransState: () => void;
  toggleTabMoneyTransState: () => void;
  onSelectFrequency: (frequency: ListEntry) => void;
  onSelectMethod: (method: ListEntry) => void;
  updateStartDate: (day: string) => void;
  updateEndDate: (day: string) => void;
  /**
   * Gets the text as typed. The field allows two characters, so 99 is the highest count, but the
   * number pad is only a keyboard and doesn't check what is pasted.
   */
  onChangeNoOfTrans: (text: string) => void;
  /** Called by the return key in the last field. */
  onSubmit: () => void;
}

/**
 * The empty string stands for no choice and becomes undefined, so that the field has no value. The
 * same function names the entries of the open list, which keeps the list and the chosen text
 * alike.
 */
const textOf = (entry: ListEntry | '') => (entry ? entry.value : undefined);

/** The fields for when, and how often, the money is sent. */
export function ScheduleFields({ measure, schedule, errors, canWait, ...on }: Props) {
  const { selectedRecurringTab, selectedSendLaterTab, startDate, endDate } = schedule;
  // Shared by both branches below, which show it after the method or under Send Later and so edit
  // the same startDate. The earliest day offered is worked out again at each render.
  const startField = (
    <DateField
      label="Start Date"
      value={startDate}
      error={errors.startDate}
      minimumDate={today()}
      onChange={on.updateStartDate}
    />
  );
  // Where canWait is false, slice keeps only index 0 of each pair of buttons: One Time and Send
  // Now. The order in both arrays therefore matters.
  return (
    <View style={styles.fields}>
      <ChoiceButtons
        question={messages.FREQUENCY_OF_TRANSFER}
        choices={[
          {
            label: messages.ONE_TIME,
            isChosen: !selectedRecurringTab,
            onChoose: on.toggleOneTimeState,
          },
          {
            label: messages.RECURRING,
            isChosen: selectedRecurringTab,
            onChoose: on.toggleTabState,
          },
        ].slice(0, canWait ? 2 : 1)}
      />
      {selectedRecurringTab ? (
        <NotedField measure={measure}>
          <SelectField
            label="Select Frequency"
            choices={frequencies}
            value={textOf(schedule.selectedFrequency)}
            renderChoice={textOf}
            error={errors.frequency}
            onSelect={on.onSelectFrequency}
          />
          <SelectField
            label="Select Method"
            choices={methods}
            value={textOf(schedule.selectedMethod)}
            renderChoice={textOf}
            error={errors.method}
            onSelect={on.onSelectMethod}
          />
          {startField}
          {endsOnDate(schedule) && (
            <DateField
              label="End Date"
              value={endDate}
              error={errors.endDate}
              minimumDate={firstEndDate(schedule)}
              onChange={on.updateEndDate}
            />
          )}
          {endsAfterCount(schedule) && (
            <InputField
              placeholder="Number of transactions"
              value={schedule.noOfTrans}
              error={errors.noOfTrans}
              keyboardType="number-pad"
              maxLength={2}
              onChangeText={on.onChangeNoOfTrans}
              onSubmitEditing={on.onSubmit}
            />
          )}
        </NotedField>
      ) : (
        <>
          <ChoiceButtons
            question={messages.MAKE_TRANSACTION}
            choices={[
              {
                label: messages.SEND_NOW,
                isChosen: !selectedSendLaterTab,
                onChoose: on.toggleTabSendNowMoneyTransState,
              },
              {
                label: messages.SEND_LATER,
                isChosen: selectedSendLaterTab,
                onChoose: on.toggleTabMoneyTransState,
              },
            ].slice(0, canWait ? 2 : 1)}
          />
          {selectedSendLaterTab && <NotedField measure={measure}>{startField}</NotedField>}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: 24, marginVertical: 12 } });
