import { Component } from 'react';
import { SignedOutPage } from '#/chrome/SignedOutPage';
import type { AppScreenProps } from '#/core/navigation/types';
import { hocComponentFetcherWithLoader, type ScreenWrapperProps } from '#/core/screen/hoc';
import { Login } from './Login';
import type { RegistrationPanes } from './registrationPanes';

type Props = AppScreenProps<'Registration'> & ScreenWrapperProps;

/** Where a visitor signs in or signs up. */
class Registration extends Component<Props, Partial<RegistrationPanes>> {
  override state: Partial<RegistrationPanes> = {};

  updateState = (panes: Partial<RegistrationPanes>) => this.setState(panes);

  override render() {
    const { navigation, makeAPICall, measure } = this.props;
    return (
      <SignedOutPage navigation={navigation} makeAPICall={makeAPICall} hasTicker hasCopyright>
        <Login makeAPICall={makeAPICall} measure={measure} updateParentState={this.updateState} />
      </SignedOutPage>
    );
  }
}

export default hocComponentFetcherWithLoader()(Registration);
