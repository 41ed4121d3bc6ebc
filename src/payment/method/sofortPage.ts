import { joinUrl } from '#/core/url';
import { settings } from '#/core/settings';
import { escapeHtml } from '#/core/html';
import type { GatewayVisit } from './sendTransfer';

/** Options for Sofort's script: the countries of the banks that Sofort works with. */
export const widgetOptions = {
  sofortCountries: {
    AT: 'Austria',
    BE: 'Belgium',
    FR: 'France',
    DE: 'Germany',
    IT: 'Italy',
    NL: 'Netherlands',
    ES: 'Spain',
  },
};

/** The address to which Sofort redirects the customer. */
export const returnAddress = () => joinUrl(settings.homePage, 'thankYouPage');

/** The page that Sofort's script fills in the phone apps. */
export const sofortPage = ({ paymentURL, redirectValue }: GatewayVisit) => `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<script>var wpwlOptions = ${JSON.stringify(widgetOptions)}</script>
<script src="${escapeHtml(paymentURL)}" crossorigin="anonymous"></script>
<form class="paymentWidgets" action="${escapeHtml(returnAddress())}">${escapeHtml(redirectValue)}</form>`;
