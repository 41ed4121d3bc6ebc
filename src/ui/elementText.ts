import { Children, isValidElement, type ReactNode } from 'react';

interface Shown {
  children?: ReactNode;
  placeholder?: string;
  value?: string;
  defaultValue?: string;
}

/**
 * The texts that a view shows, as far as its elements tell them. Screen readers find no name in a
 * control that holds a text field, so it has to be given one.
 */
export function textOf(view: ReactNode): string {
  const texts = Children.toArray(view).map((child) => {
    if (!isValidElement<Shown>(child)) return String(child);
    const { placeholder, defaultValue, value = defaultValue, children } = child.props;
    return [placeholder, value, textOf(children)].filter(Boolean).join(' ');
  });
  return texts.join(' ').replace(/\s+/g, ' ').trim();
}

/** The first sentence of a text, which is enough of a name for what shows all of it. */
export const firstSentence = (text: string) => /^.*?[.?!](?=\s+\p{Lu})/su.exec(text)?.[0] ?? text;
