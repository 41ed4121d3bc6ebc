import type { Component } from 'react';
import { whileOnPage } from './ask';
import type { ScreenWrapperProps } from './hoc';

type Screen = Pick<
  Component<Pick<ScreenWrapperProps, 'makeAPICall' | 'showLoader' | 'hideLoader'>>,
  'props' | 'setState'
>;

/**
 * Waits for what a field has asked by itself, when a press needs the answer: from the press on the loader
 * shows, and nothing more can be changed. Afterwards the screen's state holds what the answer has led to.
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
