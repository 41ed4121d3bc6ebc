import { Platform } from 'react-native';
import { messages } from '#/core/tables/messages';
import { InputField, type InputFieldProps } from '../InputField';

/** React Native's types know only the name used on phones. */
const cityEntry = 'postal-address-locality';
const browserEntry = 'address-level2' as typeof cityEntry;

type Props = Pick<InputFieldProps, 'value' | 'error' | 'onChangeText'>;

/** The city where the customer lives, which autofill knows. */
export const CityField = (props: Props) => (
  <InputField
    {...props}
    placeholder={messages.CITY}
    maxLength={50}
    autoComplete={Platform.OS === 'web' ? browserEntry : cityEntry}
  />
);
