/*
 * Places its children in a card within a page container, both styled for what `useMeasure`
 * reports. The caller's `style` comes last, so it overrides the card's own values.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useMeasure } from '#/core/screen/useMeasure';
import { contentStyles } from './styles/contentStyles';
import { formStyles } from './styles/formStyles';
import { responsive } from './styles/responsive';

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function FormCard({ style, children }: Props) {
  const measure = useMeasure();
  return (
    <View style={responsive(contentStyles, 'page', measure)}>
      <View style={[contentStyles.card, responsive(formStyles, 'card', measure), style]}>
        {children}
      </View>
    </View>
  );
}
