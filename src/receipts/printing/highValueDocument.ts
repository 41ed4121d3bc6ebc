/*
 * Builds a document of fixed wire instructions filled with sample data. The requested kind selects
 * an entry in a lookup table, which supplies one of two HTML bodies and a quiet flag, and
 * `documentPage` wraps that body together with the tracking number. Both bodies are put together
 * once, when the module loads, so repeated calls for a kind use the same text.
 */
import type { AppDocument } from '#/core/platform/documents';
import { messages } from '#/core/tables/messages';
import { documentPage, line, table } from '#/receipts/documents/documentPage';

/**
 * Used in the payment reference sentence and again for the page itself, so the two agree. It has
 * to stand above `branchSteps`, whose template reads it while the module loads.
 */
const TRACKING_NUMBER = 'SAMPLE00000';

/** How to wire a large amount at a local branch. */
const branchSteps = `
<h1>Follow the steps below to complete your transfer</h1>
<h2>Step 1</h2>
<p>Print this PDF. It holds a pre-filled wire transfer form.</p>
<h2>Step 2</h2>
<p>Take the print-out to your local branch and wire the funds to Quorlan Bank’s correspondent bank account.</p>
<p class="band"><b>Please Note</b><br>Mention the tracking number ${TRACKING_NUMBER} in the payment reference field, so that Arun Sample gets the money.</p>
<p class="note"><b>Kindly Note:</b></p>
<ul class="note">
<li>The recipient’s account is credited after the funds have been received.</li>
<li>Your bank may charge a fee for the wire transfer.</li>
</ul>`;

/** How to make the transfer in the customer's own online banking. */
const onlineSteps = `
<h1>Follow the steps below to complete your transfer to Arun Sample</h1>
<h2>Step 1</h2>
<p>Login to your bank’s internet banking and go to funds transfer.</p>
<h2>Step 2</h2>
<p>Initiate a transfer by entering below mandatory details:</p>
${table(
  line('Transfer Amount:', '100.00 EUR'),
  line('Account Name:', 'Sample Account'),
  line('Bank Code:', '000000000'),
  line('Account Number:', '0000000000'),
)}
<p class="band">Post receipt of funds, Arun Sample’s account will be credited within 1 working day</p>
<p class="note"><b>Kindly Note:</b><br>${messages.KINDLY_NOTE_VAD1}</p>`;

/**
 * Each key is also the name of the resulting document and part of the parameter type of
 * `highValueDocument`, so renaming a key changes both.
 */
const kinds = {
  highValueViewReciept: { steps: branchSteps, isQuiet: false },
  highValueReciept: { steps: branchSteps, isQuiet: true },
  highValueRecieptConfirm: { steps: branchSteps, isQuiet: false },
  quickwire: { steps: onlineSteps, isQuiet: true },
  confirmQuickwire: { steps: onlineSteps, isQuiet: false },
};

/** Returns sample instructions, with made-up data. */
export function highValueDocument(kind: keyof typeof kinds): AppDocument {
  // For example, 'quickwire' gives the online banking steps with `isQuiet` true, and
  // 'confirmQuickwire' the same steps with false.
  const { steps, isQuiet } = kinds[kind];
  return { name: kind, html: documentPage(TRACKING_NUMBER, steps), isQuiet };
}
