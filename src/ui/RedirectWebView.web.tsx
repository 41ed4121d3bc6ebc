import { useLayoutEffect } from 'react';
import { safeAddress } from '#/core/address';
import type { RedirectWebViewProps } from './RedirectWebView';

/** Hands the window over to a partner's page, which later leads back to an address of this app. */
export function RedirectWebView({ baseUrl = '', isTrustly, uri, visit }: RedirectWebViewProps) {
  const isPlain = Boolean(isTrustly || uri);
  useLayoutEffect(() => {
    const address = safeAddress(baseUrl);
    if (!address) return;
    if (isPlain) window.location.assign(address);
    else postForm(address);
    // The partner's page may be long in coming: who has gone elsewhere in the app is not called away from there.
    // Done before the next page asks for anything, as that would be stopped, too.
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
