import type { ComponentType } from 'react';
import type { AppScreenProps, PageName } from '#/core/navigation/types';
import Placeholder from '../Placeholder';

/** What stands in for a page until it is built. */
export const placeholderOf = <Name extends PageName>(
  name: Name,
): ComponentType<AppScreenProps<Name>> =>
  function Unbuilt({ navigation }) {
    return <Placeholder name={name} navigation={navigation} />;
  };
