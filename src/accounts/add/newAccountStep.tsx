import { Component, type ComponentType } from 'react';
import { readOpenVisit } from '#/accounts/proof/handOff';
import type { AppScreenProps } from '#/core/navigation/types';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { type NewAccount, readNewAccount } from './newAccount';

const steps = ['NewAddAccount', 'AccountDetails', 'SenderReceipt'] as const;

type Props = AppScreenProps<(typeof steps)[number]> & ScreenWrapperProps;

/** The account is as it was when the step opened. */
export type NewAccountStepProps = Props & { account: NewAccount };

/**
 * Wraps a step of adding an account. A step that is opened too early, by its address, redirects to
 * the first incomplete one. After the registration, the first step is ready for another account,
 * and the others redirect to the list of accounts.
 */
export function newAccountStep(
  name: (typeof steps)[number],
  Step: ComponentType<NewAccountStepProps>,
) {
  class NewAccountStep extends Component<Props, { account?: NewAccount }> {
    override state: { account?: NewAccount } = {};

    override async componentDidMount() {
      const account = await readNewAccount();
      const { stepsDone = 0, isRegistered } = account;
      if (stepsDone >= steps.indexOf(name)) {
        this.setState({ account });
        return;
      }
      // The browser's Back also leads here from the partner's pages, after the registration.
      const isDone = isRegistered || (await readOpenVisit());
      this.props.navigation.replace(isDone ? 'ManageMyAccounts' : (steps[stepsDone] ?? name));
    }

    override render() {
      const { account } = this.state;
      return account && <Step {...this.props} account={account} />;
    }
  }
  return hocComponentFetcherWithLoader()(NewAccountStep);
}
