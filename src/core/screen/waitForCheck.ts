import type { Component } from 'react';
import { whileOnPage } from './ask';
import type { ScreenWrapperProps } from './hoc';

type Screen = Pick<
  Component<Pick<ScreenWrapperProps, 'makeAPICall' | 'showLoader' | 'hideLoader'>>,
  'props' | 'setState'
>;

/**
 * Waits for a field's background check when a press needs its result. The loader blocks further
 * changes meanwhile. Afterwards the screen's state includes the result.
 */
export async function waitForCheck<Value>(
  screen: Screen,
  check?: Promise<Value>,
): Promise<Value | undefined> {
  const { makeAPICall, showLoader, hideLoader } = screen.props;
  showLoader();
  try {
    return check && (await whileOnPage(makeAPICall, check));
  } finally {
    hideLoader();
    await new Promise<void>((done) => screen.setState(null, done));
  }
}
