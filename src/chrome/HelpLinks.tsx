import { View } from 'react-native';
import { webPages } from '#/core/tables/links';
import { HeaderMenuRow } from './HeaderMenu';

interface Props {
  /** The name of the page that shows. */
  page: string;
  /** Counts the presses. */
  isCounted?: boolean;
}

/** The help behind the wide headers, on the public web site. */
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
