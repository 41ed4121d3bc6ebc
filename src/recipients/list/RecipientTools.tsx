import { StyleSheet, View } from 'react-native';
import { AppText } from '#/ui/AppText';
import { OrangeButton } from '#/ui/OrangeButton';
import { SearchField } from '#/ui/SearchField';
import { fontSizes, palette } from '#/ui/styles/palette';

interface Props {
  searched: string;
  /** Tells the customer what is missing for the recipients. */
  warning?: string;
  onSearch: (text: string) => void;
  onAdd: () => void;
}

/** The search, and the button for a new recipient, above the list. */
export const RecipientTools = ({ searched, warning, onSearch, onAdd }: Props) => (
  <View style={styles.above}>
    <View style={styles.tools}>
      <View style={styles.search}>
        <SearchField
          placeholder="Search"
          value={searched}
          onChangeText={onSearch}
          onSearch={() => onSearch(searched)}
        />
      </View>
      <OrangeButton nativeID="recipient_add" containerStyle={styles.add} onPress={onAdd}>
        Add
      </OrangeButton>
    </View>
    {warning && <AppText style={styles.warning}>{warning}</AppText>}
  </View>
);

const styles = StyleSheet.create({
  above: { gap: 12 },
  tools: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  search: { flex: 1 },
  // Matches the height of the search field.
  add: { minWidth: 96, minHeight: 44 },
  warning: { color: palette.orange, fontWeight: 'bold', fontSize: fontSizes.information },
});
