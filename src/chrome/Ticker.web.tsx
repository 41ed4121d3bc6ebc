import type { TickerProps } from './Ticker';

/** The web header shows the news itself. */
export const Ticker = (_props: TickerProps) => null;
