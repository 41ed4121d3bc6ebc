import { useEffect } from 'react';
import { safeAddress } from '#/core/address';
import type { RedirectWebViewProps } from './RedirectWebView';

/** Hands the window over to a partner's page, which later leads back to an address of this app. */
export function RedirectWebView({ baseUrl = '', isTrustly, uri, visit }: RedirectWebViewProps) {
  const isPlain = Boolean(isTrustly || uri);
  useEffect(() => {
    const address = safeAddress(baseUrl);
    if (!address) return;
    if (isPlain) window.location.assign(address);
    else postForm(address);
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
