import { Children } from 'react';
import type { LoginTabPagesProps } from './LoginTabPages';

/** The page of the chosen tab; in the browser only a press changes it. */
export const LoginTabPages = ({ selected, children }: LoginTabPagesProps) =>
  Children.toArray(children)[selected];
