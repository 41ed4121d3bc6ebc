/*
 * Lets the customer pick a citizenship from a list that the service supplies. The full list is
 * loaded on mounting and kept; typing asks the service for matches, which take the place of the
 * full list until a choice is made. The text itself belongs to the parent, which hears of typing
 * and choosing through separate callbacks.
 */
import { Component } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { askOrNothing } from '#/core/screen/ask';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { isSuccess } from '#/core/transport/request';
import { rowsOf } from '#/core/transport/rows';
import { SearchSelectField } from '#/ui/SearchSelectField';
import { type CitizenshipEntry, getUSState } from './profileRequests';

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall'> {
  value: string;
  error?: string;
  /** What is typed is no choice yet. */
  onType: (text: string) => void;
  onSelect: (country: CitizenshipEntry) => void;
  /** The list of countries did not come. It is asked for again when the customer opens it. */
  onLost?: () => void;
  style?: StyleProp<ViewStyle>;
}

interface State {
  countries: CitizenshipEntry[];
  /** Those that match what is typed. */
  matches?: CitizenshipEntry[];
  isLoading: boolean;
}

/** Takes a citizenship: typing finds it, a choice from the list sets it. */
export class CitizenshipField extends Component<Props, State> {
  override state: State = { countries: [], isLoading: false };

  searches = new LatestRequest(this.props.makeAPICall);

  override componentDidMount() {
    void this.loadCountries();
  }

  loadCountries = async () => {
    // Runs on mounting and again whenever the list is opened. An empty list after a failure lets
    // the next opening retry.
    if (this.state.isLoading || this.state.countries.length) return;
    this.setState({ isLoading: true });
    const answer = await askOrNothing(this.props.makeAPICall, getUSState({}), { isSilent: true });
    this.setState({ isLoading: false });
    if (!answer) this.props.onLost?.();
    else if (isSuccess(answer.status)) {
      this.setState({ countries: rowsOf(answer.result, ['COUNTRYDESC']) });
    }
  };

  onChangeText = async (text: string) => {
    // Text with digits or punctuation is dropped before the parent hears of it, so the field keeps
    // its old value. Empty text passes.
    if (!/^[a-zA-Z\s]*$/.test(text)) return;
    this.props.onType(text);
    const search = this.searches.ask(getUSState({ searchTerm: text }), { isSilent: true });
    // A failed search becomes undefined, which leaves the earlier matches in place.
    const answer = await search.catch(() => undefined);
    if (!isSuccess(answer?.status)) return;
    this.setState({ matches: rowsOf(answer?.result, ['COUNTRYDESC']) });
  };

  onSelect = (country: CitizenshipEntry) => {
    // Comes first so that a search still under way can't bring back matches after they are
    // cleared.
    this.searches.overtake();
    // Without matches, `render` falls back to the full list for the next opening.
    this.setState({ matches: undefined });
    this.props.onSelect(country);
  };

  override render() {
    const { countries, matches, isLoading } = this.state;
    return (
      <SearchSelectField
        placeholder="Citizenship"
        maxLength={50}
        value={this.props.value}
        error={this.props.error}
        choices={matches ?? countries}
        renderChoice={({ COUNTRYDESC }) => COUNTRYDESC}
        isLoading={isLoading}
        onOpen={this.loadCountries}
        onChangeText={this.onChangeText}
        onSelect={this.onSelect}
        style={this.props.style}
      />
    );
  }
}
