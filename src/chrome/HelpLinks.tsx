import { View } from 'react-native';
import { webPages } from '#/core/tables/links';
import { HeaderMenuRow } from './HeaderMenu';

interface Props {
  /** The name of the current page. */
  page: string;
  /** Gives the links ids, by which their presses are counted. */
  isCounted?: boolean;
}

/** The help links in wide headers. They lead to the public website. */
export const HelpLinks = ({ page, isCounted }: Props) => (
  <View>
    <HeaderMenuRow
      label="Contact Us"
      nativeID={isCounted ? 'hoverable_contact' : undefined}
      labelID={isCounted ? 'landing_contact' : undefined}
      href={webPages.contact}
      isCurrent={page === 'ContactUs'}
    />
    <HeaderMenuRow
      label="FAQ"
      nativeID={isCounted ? 'hoverable_faq' : undefined}
      labelID={isCounted ? 'faq' : undefined}
      href={webPages.faq}
    />
  </View>
);
