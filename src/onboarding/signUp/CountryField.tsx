import { Image, StyleSheet, View } from 'react-native';
import type { CountryOption } from '#/core/tables/countryFlags';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import type { InputFieldProps } from '#/ui/InputField';
import { SearchSelectField } from '#/ui/SearchSelectField';
import { fontSizes, palette } from '#/ui/styles/palette';

interface Props extends Pick<InputFieldProps, 'myRef'> {
  /** Undefined while loading. */
  countries?: readonly CountryOption[];
  /** The country that was last chosen from the list. */
  country: CountryOption;
  value: string;
  error?: string;
  onChangeText: (text: string) => void;
  onSelect: (country: CountryOption) => void;
  onOpen: () => void;
}

/** Asks for the country of residence, which has to be chosen from the list. */
export const CountryField = ({ countries, country, ...field }: Props) => (
  <SearchSelectField
    {...field}
    placeholder={messages.SENDING_MONEY_FROM}
    maxLength={50}
    characters={/^[A-Za-z ]*$/}
    flag={field.value === country.value ? country.image_source : undefined}
    choices={countries ?? []}
    isLoading={!countries}
    emptyText="No country found"
    nameOf={({ value }) => value}
    renderChoice={(choice) => <CountryRow country={choice} isLast={choice === countries?.at(-1)} />}
  />
);

const CountryRow = ({ country, isLast }: { country: CountryOption; isLast: boolean }) => (
  <View style={[styles.row, !isLast && styles.ruled]}>
    <Image source={country.image_source} style={styles.flag} />
    <AppText style={styles.name}>{country.value}</AppText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  ruled: { borderBottomWidth: 1, borderBottomColor: palette.optionBorder },
  flag: { width: 24, height: 16 },
  name: { flexShrink: 1, fontSize: fontSizes.body },
});
