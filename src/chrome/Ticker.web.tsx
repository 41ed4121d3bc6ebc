import type { TickerProps } from './Ticker';

/** The web header brings the news itself. */
export const Ticker = (_props: TickerProps) => null;
