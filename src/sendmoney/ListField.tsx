/*
 * Adapts SelectField to choices of any type, using one textOf function both for the closed field
 * and for the rows of the open list.
 */
import { StyleSheet } from 'react-native';
import { AppText } from '#/ui/AppText';
import { fontSizes } from '#/ui/styles/palette';
import { SelectField } from './SelectField';

interface Props<Choice> {
  label: string;
  choices: readonly Choice[];
  /**
   * An empty string or undefined means nothing is chosen; textOf is then not called for the value.
   */
  chosen?: Choice | '';
  textOf: (choice: Choice) => string | undefined;
  error?: string;
  onSelect: (choice: Choice) => void;
  onOpen?: () => void;
}

/** A field whose value is one of a list of texts. */
export const ListField = <Choice,>({ chosen, textOf, ...field }: Props<Choice>) => (
  <SelectField
    {...field}
    value={chosen ? textOf(chosen) : undefined}
    listHeight={220}
    renderChoice={(choice) => <AppText style={styles.choice}>{textOf(choice)}</AppText>}
  />
);

const styles = StyleSheet.create({ choice: { padding: 12, fontSize: fontSizes.body } });
