import { escapeHtml } from '#/core/html';
import pictures from './pictures.json';

/** Returns a safe file name made from the tracking number; throws if there is none. */
export function fileNameOf(trackingNumber?: number | string): string {
  const name = String(trackingNumber ?? '').replace(/[^\w.-]/g, '');
  if (!/[^.]/.test(name)) throw new Error('The receipt has no tracking number.');
  return name;
}

const cells = (label: string, value?: string | number | null, note = '') =>
  `<th>${escapeHtml(label)}${note && `<small>${escapeHtml(note)}</small>`}</th><td>${escapeHtml(value)}</td>`;

/** A label, its value and an optional note, which is printed small below the label. */
export type Fact = Parameters<typeof cells>;

/** A table row with one fact. */
export const line = (...fact: Fact) => `<tr>${cells(...fact)}</tr>`;

/** A table row with several facts. */
export const lineOf = (facts: readonly Fact[]) =>
  `<tr>${facts.map((fact) => cells(...fact)).join('')}</tr>`;

/** A table row that sums up those above it. */
export const total = (label: string, value: string) =>
  `<tr class="total">${cells(label, value)}</tr>`;

export const table = (...lines: string[]) => `<table>${lines.join('')}</table>`;

/** Returns a page for printing. `content` must be HTML, with its texts escaped. */
export const documentPage = (title: string, content: string) => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<title>${escapeHtml(title)}</title>
<style>
  @page { margin: 16mm; }
  body { margin: 0; color: #4a4a4a; font: 12pt/1.4 Mulish, Helvetica, Arial, sans-serif; print-color-adjust: exact; -webkit-print-color-adjust: exact; }
  header { padding-bottom: 10px; border-bottom: 2px solid #e77817; }
  h1, h2 { margin: 20px 0 6px; color: #e77817; font-size: 15pt; }
  table { width: 100%; border-collapse: collapse; }
  th, td { padding: 4px 12px 4px 0; text-align: left; vertical-align: top; font-weight: 400; }
  td { font-weight: 700; }
  th small { display: block; font-size: 8pt; }
  .columns { display: flex; gap: 32px; margin-top: 16px; }
  .columns > * { flex: 1; }
  .total th, .total td { padding-top: 8px; border-top: 1px solid #9b9b9b; color: #e77817; font-weight: 700; }
  .steps h1, .steps h2 { font-size: 18pt; }
  .step { display: flex; align-items: center; gap: 12px; margin-top: 20px; }
  .step h2 { margin: 0; }
  .band { margin: 20px 0; padding: 12px; text-align: center; background: #f9e9df; }
  .note { color: #6d6d6d; font-size: 10pt; }
  .steps + .note { color: #9b9b9b; font-size: 9pt; }
  .steps + .note b { color: #4a4a4a; font-size: 10.5pt; }
</style>
</head>
<body>
<header><img src="${pictures.logo}" alt="Tarvelo, Quorlan Bank" width="256" height="54"></header>
${content}
</body>
</html>`;
