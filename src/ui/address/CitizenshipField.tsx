/*
 * Turns PlaceField into a citizenship search: callers pass the other props, and the three set here
 * win because they follow the spread.
 */
import type { ComponentProps } from 'react';
import { messages } from '#/core/tables/messages';
import { PlaceField } from './PlaceField';
import { getUSState } from './placeRequests';

type Props = Omit<ComponentProps<typeof PlaceField>, 'kind' | 'placeholder' | 'find'>;

export const CitizenshipField = (props: Props) => (
  <PlaceField
    {...props}
    kind="country"
    placeholder={messages.CITIZENSHIP}
    find={(searchTerm) => getUSState({ searchTerm })}
  />
);
