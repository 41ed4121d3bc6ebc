/*
 * Presents the transfer purposes through SelectField with a fixed label and list height, showing
 * each purpose by its value text.
 */
import { StyleSheet } from 'react-native';
import { AppText } from '#/ui/AppText';
import { fontSizes } from '#/ui/styles/palette';
import { SelectField } from './SelectField';
import type { PurposeSelection } from './sendMoneyContext';

interface Props {
  purposes: readonly PurposeSelection[];
  /**
   * The text shown in the closed field, passed on unchanged; the parent derives it from the chosen
   * purpose.
   */
  value?: string;
  error?: string;
  onSelect: (purpose: PurposeSelection) => void;
  onOpen: () => void;
}

export const PurposeField = ({ purposes, ...field }: Props) => (
  <SelectField
    {...field}
    label="Purpose For Transfer"
    listHeight={160}
    choices={purposes}
    renderChoice={({ value }) => <AppText style={styles.purpose}>{value}</AppText>}
  />
);

const styles = StyleSheet.create({ purpose: { padding: 12, fontSize: fontSizes.body } });
