import { Platform } from 'react-native';
import { messages } from '#/core/tables/messages';
import { InputField, type InputFieldProps } from '../InputField';

/** The toolkit's types know only what phones call it. */
const cityEntry = 'postal-address-locality';
const browserEntry = 'address-level2' as typeof cityEntry;

type Props = Pick<InputFieldProps, 'value' | 'error' | 'onChangeText'>;

/** Takes the city in which the customer lives. */
export const CityField = (props: Props) => (
  <InputField
    {...props}
    placeholder={messages.CITY}
    maxLength={50}
    autoComplete={Platform.OS === 'web' ? browserEntry : cityEntry}
  />
);
