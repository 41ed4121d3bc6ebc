import { Platform, StyleSheet, View } from 'react-native';
import { IconButton } from './IconButton';
import { PlainTextInput, type PlainTextInputProps } from './PlainTextInput';
import { palette } from './styles/palette';

interface Props extends Pick<PlainTextInputProps, 'value' | 'placeholder'> {
  /** Called on each change, so that the rows are filtered while the customer types. */
  onChangeText: (text: string) => void;
  /** Called by the search button and the keyboard's submit key. */
  onSearch: () => void;
}

export const SearchField = ({ onSearch, ...input }: Props) => (
  <View style={styles.field}>
    <PlainTextInput
      {...input}
      // A long placeholder takes two lines on a narrow phone.
      multiline={Platform.OS !== 'web'}
      submitBehavior="blurAndSubmit"
      onSubmitEditing={onSearch}
      style={styles.input}
    />
    <View style={styles.button}>
      <IconButton name="search" accessibilityLabel="Search" onPress={onSearch} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  field: {
    justifyContent: 'center',
    minHeight: 44,
    borderWidth: 1,
    borderColor: palette.searchBorder,
    borderRadius: 4,
    backgroundColor: palette.field,
  },
  // Extends below the button, so that the focus ring surrounds the whole field.
  input: {
    minHeight: 42,
    paddingLeft: 12,
    paddingRight: 48,
    paddingVertical: 10,
    borderRadius: 4,
  },
  button: { position: 'absolute', right: 12 },
});
