import { Platform, View } from 'react-native';
import type { Measure } from '#/core/measure';
import { AppText } from './AppText';
import { pageTitleStyles } from './styles/pageTitleStyles';
import { responsive } from './styles/responsive';

interface Props {
  title: string;
  measure?: Measure;
}

/** The title bar in the browser; on phones the header shows the title. */
export function PageTitle({ title, measure }: Props) {
  if (Platform.OS !== 'web') return <View />;
  return (
    <View style={pageTitleStyles.box_style}>
      <AppText role="heading" style={responsive(pageTitleStyles, 'content_style', measure)}>
        {title}
      </AppText>
    </View>
  );
}
