import { View } from 'react-native';
import { PageMeta } from './PageMeta';

/** The title of a page that bears none for the eye: for the browser's tab, and for those who hear the page. */
export const UnseenTitle = ({ title }: { title: string }) => (
  <>
    <PageMeta title={title} />
    <View role="heading" accessibilityLabel={title} />
  </>
);
