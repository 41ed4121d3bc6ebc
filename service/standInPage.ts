import type { Reply } from './reply';

interface Content {
  title: string;
  /** What the page stands in for, and what it is about. */
  lines: string[];
  /** The text of each link, by its address. */
  choices: Record<string, string>;
}

/** A simple substitute for another company's page, with a link for each outcome of a visit. */
export const standInPage = ({ title, lines, choices }: Content): Reply => ({
  status: 200,
  headers: { 'Content-Type': 'text/html; charset=utf-8' },
  body: `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title} for the local service</title>
<style>
  body { font: 18px sans-serif; max-width: 24em; margin: 10vh auto; padding: 0 1em }
  a { display: block; margin: 1em 0; padding: 0.8em; border: 1px solid; text-align: center }
</style>
<main>
  <h1>${title}</h1>
  ${lines.map((line) => `<p>${line}</p>`).join('\n  ')}
  ${Object.entries(choices)
    .map(([address, text]) => `<a href="${address}">${text}</a>`)
    .join('\n  ')}
</main>`,
});
