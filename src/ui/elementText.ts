import { Children, isValidElement, type ReactNode } from 'react';

interface Shown {
  children?: ReactNode;
  placeholder?: string;
  value?: string;
  defaultValue?: string;
}

/**
 * The texts in a view, as far as its elements reveal them. Screen readers find no name in a control
 * that contains a text field, so it has to be given one.
 */
export function textOf(view: ReactNode): string {
  const texts = Children.toArray(view).map((child) => {
    if (!isValidElement<Shown>(child)) return String(child);
    const { placeholder, defaultValue, value = defaultValue, children } = child.props;
    return [placeholder, value, textOf(children)].filter(Boolean).join(' ');
  });
  return texts.join(' ').replace(/\s+/g, ' ').trim();
}

/** Enough of an accessible name for something that shows the whole text. */
export const firstSentence = (text: string) => /^.*?[.?!](?=\s+\p{Lu})/su.exec(text)?.[0] ?? text;
