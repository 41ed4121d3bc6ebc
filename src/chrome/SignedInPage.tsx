import { Footer } from './Footer';
import { Header, type HeaderProps } from './Header';
import { PageFrame, type PageFrameProps } from './PageFrame';
import { Ticker } from './Ticker';

interface Props
  extends
    HeaderProps,
    Pick<PageFrameProps, 'title' | 'hasOwnScroll' | 'detail' | 'children' | 'ref'> {
  /** False leaves out the phone's line of news. */
  hasTicker?: boolean;
}

/**
 * What stands around every page of a signed-in customer. In the browser: the header, the title, the
 * scrolling page and the footer. On the phone: the news and the scrolling content.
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
