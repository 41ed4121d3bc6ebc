import { Platform, StyleSheet, View } from 'react-native';
import { IconButton } from './IconButton';
import { PlainTextInput, type PlainTextInputProps } from './PlainTextInput';
import { palette } from './styles/palette';

interface Props extends Pick<PlainTextInputProps, 'value' | 'placeholder'> {
  /** Called at each change: the rows follow the typing. */
  onChangeText: (text: string) => void;
  /** Called by the search button and by the keyboard's submit key. */
  onSearch: () => void;
}

/** Where a customer types to find rows of a list. */
export const SearchField = ({ onSearch, ...input }: Props) => (
  <View style={styles.field}>
    <View style={styles.text}>
      <PlainTextInput
        {...input}
        // A long placeholder takes two lines of a narrow phone.
        multiline={Platform.OS !== 'web'}
        submitBehavior="blurAndSubmit"
        onSubmitEditing={onSearch}
        style={styles.input}
      />
    </View>
    <IconButton name="search" accessibilityLabel="Search" onPress={onSearch} />
  </View>
);

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingRight: 12,
    borderWidth: 1,
    borderColor: palette.searchBorder,
    borderRadius: 4,
    backgroundColor: palette.field,
  },
  text: { flex: 1 },
  input: { minHeight: 42, paddingHorizontal: 12, paddingVertical: 10 },
});
