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
  /** Replaces the usual header, which leads to login and sign-up. */
  header?: ReactNode;
  /** Shown above the header, and stays in view with it; browsers only. */
  banner?: ReactNode;
  /** Shows the news on phones. */
  hasTicker?: boolean;
  /** False hides the footer, which only browsers have. */
  hasFooter?: boolean;
  /** Adds the copyright line to the footer. */
  hasCopyright?: boolean;
}

/**
 * The layout of every page for visitors. Browsers show the header, the title and the content, with
 * the footer at its end; phones show the content.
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
