/*
 * Renders the occupation, the income and up to five details from the `questions` entry of the
 * form. While that entry is undefined, a placeholder or a retry notice takes the place of the
 * fields; `noQuestions` leaves only the occupation; loaded questions add the income and the
 * details that have a caption. Loading is left to the parent through the callbacks, and so is a
 * chosen occupation, while the other answers go straight into the form.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Occupation } from '#/profile/profileRequests';
import { Fields } from '#/ui/Fields';
import { InputField } from '#/ui/InputField';
import { Skeleton } from '#/ui/Skeleton';
import { RetryNotice } from '#/ui/RetryNotice';
import { SelectField } from '#/ui/SelectField';
import { choicesOf, detailNames, noQuestions, type OccupationForm } from './occupation';

interface Props extends Pick<ComponentProps<typeof Fields>, 'pairsFrom'> {
  form: OccupationForm;
  /** Undefined while loading. */
  occupations?: Occupation[];
  /** The questions about the occupation failed to load. */
  isStuck: boolean;
  /** Puts the income before the details, in the order in which the profile shows them. */
  isIncomeFirst?: boolean;
  /** The maximum length of a typed detail; unlimited by default. */
  detailLength?: number;
  onOpen: () => void;
  onChoose: (occupation: Occupation) => void;
  onRetry: () => void;
}

/** Asks for the occupation and the income, and the details that the occupation calls for. */
export const OccupationFields = ({
  form: { field, set },
  occupations,
  isStuck,
  isIncomeFirst,
  detailLength,
  pairsFrom,
  onOpen,
  onChoose,
  onRetry,
}: Props) => {
  const questions = field('questions').value;
  // Compared by identity: `noQuestions` is an object and therefore truthy, so without the second
  // test an income field without choices would appear. A copy of it would not be recognised.
  const income = questions && questions !== noQuestions && (
    <SelectField
      label="Annual Income"
      value={field('annualIncome').value}
      error={field('annualIncome').error}
      choices={questions.incomes}
      renderChoice={({ INCOMEDESC }) => INCOMEDESC}
      onSelect={({ INCOMEDESC = '', INCOMEID = '' }) =>
        set({ annualIncome: INCOMEDESC, incomeID: INCOMEID })
      }
    />
  );
  return (
    <Fields pairsFrom={pairsFrom}>
      <SelectField
        label="Occupation"
        value={field('occupation').value}
        error={field('occupation').error}
        choices={occupations ?? []}
        isLoading={!occupations}
        renderChoice={({ OCCUPNAME }) => OCCUPNAME}
        onSelect={onChoose}
        onOpen={onOpen}
      />
      {!questions && (
        <View style={styles.waiting}>
          {isStuck ? <RetryNotice onPress={onRetry} /> : <Skeleton style={styles.pending} />}
        </View>
      )}
      {isIncomeFirst && income}
      {questions &&
        detailNames.map((name, index) => {
          // Captions and names are matched by index: the caption at index 1 labels `paramName2`. A
          // detail without a caption is skipped but keeps its place, so the later ones stay
          // matched. Of the details shown, the second offers spans of years, the third and fourth
          // offer the income bands, and the first and fifth are typed.
          const caption = questions.captions[index];
          const choices = choicesOf(name, questions);
          if (!caption) return null;
          return choices ? (
            <SelectField
              key={name}
              label={caption}
              value={field(name).value}
              error={field(name).error}
              choices={choices}
              renderChoice={(choice) => choice}
              onSelect={(choice) => set({ [name]: choice })}
            />
          ) : (
            <InputField
              key={name}
              {...field(name)}
              placeholder={caption}
              maxLength={detailLength}
            />
          );
        })}
      {!isIncomeFirst && income}
    </Fields>
  );
};

const styles = StyleSheet.create({
  waiting: { justifyContent: 'center', minHeight: 88 },
  pending: { height: 20, width: '60%' },
});
