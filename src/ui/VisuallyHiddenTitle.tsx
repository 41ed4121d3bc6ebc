import { View } from 'react-native';
import { PageMeta } from './PageMeta';

/** The title of a page that doesn't show one, for the browser's tab and screen readers. */
export const VisuallyHiddenTitle = ({ title }: { title: string }) => (
  <>
    <PageMeta title={title} />
    <View role="heading" accessibilityLabel={title} />
  </>
);
