import type { ReactNode } from 'react';
import type { MakeAPICall } from '#/core/transport/request';
import { CopyrightFooter } from './CopyrightFooter';
import { Footer } from './Footer';
import { LandingHeader, type LandingHeaderProps } from './LandingHeader';
import { PageFrame, type PageFrameProps } from './PageFrame';
import { Ticker } from './Ticker';

interface Props
  extends LandingHeaderProps, Pick<PageFrameProps, 'title' | 'hasOwnScroll' | 'children' | 'ref'> {
  makeAPICall: MakeAPICall;
  /** Takes the place of the header that leads to login and sign-up. */
  header?: ReactNode;
  /** Stands over the header and stays in sight with it; only in the browser. */
  banner?: ReactNode;
  /** Shows the phone's line of news. */
  hasTicker?: boolean;
  /** False leaves out what stands at the foot of the browser's page. */
  hasFooter?: boolean;
  /** Closes the browser's page with the copyright line. */
  hasCopyright?: boolean;
}

/**
 * What stands around the pages of a visitor. In the browser: the header, the title, the scrolling page
 * with the footer at its end. On the phone: the scrolling content.
 */
export function SignedOutPage({
  title,
  hasOwnScroll,
  children,
  ref,
  makeAPICall,
  header,
  banner,
  hasTicker = false,
  hasFooter = true,
  hasCopyright = false,
  ...landing
}: Props) {
  return (
    <PageFrame
      ref={ref}
      title={title}
      header={
        <>
          {banner}
          {header ?? <LandingHeader {...landing} />}
        </>
      }
      footer={
        hasFooter && (
          <>
            <Footer signedIn={false} />
            {hasCopyright && <CopyrightFooter />}
          </>
        )
      }
      ticker={hasTicker && <Ticker makeAPICall={makeAPICall} />}
      hasOwnScroll={hasOwnScroll}
    >
      {children}
    </PageFrame>
  );
}
