/*
 * Turns a country id into a flag and a name inside a read-only field. It has no state and no
 * change callback, so a form around it has nothing to collect from it.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { ServiceId } from '#/core/store/deviceStore';
import { residenceOf } from '#/core/tables/countryFlags';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { ReadOnlyField } from '#/ui/ReadOnlyField';
import { fontSizes } from '#/ui/styles/palette';

interface Props {
  countryId?: ServiceId;
}

/** Shows the country of residence in an address form, where it can't be changed. */
export function ResidenceField({ countryId }: Props) {
  // When the lookup finds no country, `residence && …` hands that empty result on as the field's
  // value, and neither the flag nor the name is rendered.
  const residence = residenceOf(countryId);
  return (
    <ReadOnlyField
      label={messages.COUNTRY}
      value={
        residence && (
          <View style={styles.country}>
            <Image source={residence.image_source} style={styles.flag} />
            <AppText style={styles.name}>{residence.value}</AppText>
          </View>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  country: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  flag: { width: 24, height: 16 },
  name: { fontSize: fontSizes.body },
});
