import { Component, type ReactNode } from 'react';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import { type Customer, readCustomer } from '#/core/customer';
import type { AskOptions } from '#/core/screen/ask';
import { silentReload, subscribeToInvalidation } from '#/core/screen/changes';
import { errorToast } from '#/core/screen/failures';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { PageLeftError } from '#/core/screen/PageVisits';
import { type ApiResponse, isSuccess, type Request } from '#/core/transport/request';
import { RetryNotice } from '#/ui/RetryNotice';

interface Props<Profile extends ApiResponse> extends Pick<ScreenWrapperProps, 'makeAPICall'> {
  request: (customer: Customer) => Request<Profile>;
  /** Renders the loaded profile. `reload` fetches it again. */
  children: (profile: Profile, customer: Customer, reload: () => void) => ReactNode;
}

interface State<Profile> {
  customer?: Customer;
  profile?: Profile;
  isLost: boolean;
}

/** Loads the customer's profile, and renders it only then, so that an empty one is never saved. */
export class LoadedProfile<Profile extends ApiResponse> extends Component<
  Props<Profile>,
  State<Profile>
> {
  static override contextType = AppContext;
  declare context: AppContextValue;

  override state: State<Profile> = { isLost: false };
  stopChanges?: () => void;
  profiles = new LatestRequest(this.props.makeAPICall);

  override componentDidMount() {
    // A save sends the whole profile, so a stale copy would undo changes from an earlier visit or
    // another tab.
    this.stopChanges = subscribeToInvalidation(() => void this.load(silentReload));
    void this.load();
  }

  override componentWillUnmount() {
    this.stopChanges?.();
  }

  load = async (options?: AskOptions) => {
    this.setState({ isLost: false });
    const customer = await readCustomer();
    try {
      const profile = await this.profiles.ask(this.props.request(customer), options);
      if (!profile) return;
      if (isSuccess(profile.status)) this.setState({ customer, profile });
      else this.offerRetry('something went wrong', options);
    } catch (failure) {
      // The customer left the page before the response came, and is now back.
      if (failure instanceof PageLeftError) void this.load(options);
      else this.offerRetry('Not able to load Profile Details', options);
    }
  };

  offerRetry(message: string, options?: AskOptions) {
    if (!options?.hidesConnectionError) this.context.ShowToast(errorToast(message));
    this.setState({ isLost: true });
  }

  override render() {
    const { customer, profile, isLost } = this.state;
    if (customer && profile) return this.props.children(profile, customer, () => void this.load());
    return isLost && <RetryNotice onPress={() => void this.load()} />;
  }
}
