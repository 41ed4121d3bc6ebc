import { Component, type ComponentType } from 'react';
import { readOpenVisit } from '#/accounts/proof/handOff';
import type { AppScreenProps } from '#/core/navigation/types';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { type NewAccount, readNewAccount } from './newAccount';

const steps = ['NewAddAccount', 'AccountDetails', 'SenderReceipt'] as const;

type Props = AppScreenProps<(typeof steps)[number]> & ScreenWrapperProps;

/** What a step works with: the account as it was when the step opened. */
export type NewAccountStepProps = Props & { account: NewAccount };

/**
 * Wraps a step of adding an account. Who comes to it too early, by its address or after the account was
 * registered, finds the first step that is left to do in its place.
 */
export function newAccountStep(
  name: (typeof steps)[number],
  Step: ComponentType<NewAccountStepProps>,
) {
  class NewAccountStep extends Component<Props, { account?: NewAccount }> {
    override state: { account?: NewAccount } = {};

    override async componentDidMount() {
      const account = await readNewAccount();
      const { stepsDone = 0 } = account;
      if (stepsDone >= steps.indexOf(name)) {
        this.setState({ account });
        return;
      }
      // The browser's Back from the partner's pages leads here; the account is registered by then.
      const isAtPartner = await readOpenVisit();
      this.props.navigation.leadOn(isAtPartner ? 'ManageMyAccounts' : (steps[stepsDone] ?? name));
    }

    override render() {
      const { account } = this.state;
      return account && <Step {...this.props} account={account} />;
    }
  }
  return hocComponentFetcherWithLoader()(NewAccountStep);
}
