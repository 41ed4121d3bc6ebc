import { useLayoutEffect } from 'react';
import { safeUrl } from '#/core/url';
import type { RedirectWebViewProps } from './RedirectWebView';

/** Hands the window over to a partner's page, which later returns to an address of this app. */
export function RedirectWebView({ baseUrl = '', isTrustly, uri, visit }: RedirectWebViewProps) {
  const isPlain = Boolean(isTrustly || uri);
  useLayoutEffect(() => {
    const address = safeUrl(baseUrl);
    if (!address) return;
    if (isPlain) window.location.assign(address);
    else postForm(address);
    // The partner's page may load slowly, and must not pull away customers who have moved on in the
    // app. A layout effect stops it before the next page sends requests, which would be stopped
    // too.
    return () => window.stop();
  }, [baseUrl, isPlain, visit]);
  return null;
}

function postForm(address: string) {
  const form = document.createElement('form');
  form.id = 'myForm';
  form.name = 'myRedirectForm';
  form.method = 'post';
  form.action = address;
  const field = document.createElement('input');
  field.type = 'hidden';
  field.name = 'redirectReq';
  field.value = 'true';
  form.append(field);
  document.body.append(form);
  form.submit();
  form.remove();
}
