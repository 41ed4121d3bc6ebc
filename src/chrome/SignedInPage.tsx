import { Footer } from './Footer';
import { Header, type HeaderProps } from './Header';
import { PageFrame, type PageFrameProps } from './PageFrame';
import { Ticker } from './Ticker';

interface Props
  extends
    HeaderProps,
    Pick<PageFrameProps, 'title' | 'hasOwnScroll' | 'detail' | 'children' | 'ref'> {
  /** False hides the news on phones. */
  hasTicker?: boolean;
}

/**
 * The layout of every page for signed-in customers. Browsers show the header, the title, the
 * content and the footer; phones show the news and the content.
 */
export function SignedInPage({
  title,
  hasOwnScroll,
  detail,
  children,
  ref,
  hasTicker = true,
  ...header
}: Props) {
  return (
    <PageFrame
      ref={ref}
      title={title}
      header={<Header {...header} />}
      footer={<Footer />}
      isFooterPinned
      ticker={hasTicker && <Ticker makeAPICall={header.makeAPICall} />}
      hasOwnScroll={hasOwnScroll}
      detail={detail}
    >
      {children}
    </PageFrame>
  );
}
