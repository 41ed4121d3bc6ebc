import { Component } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { LatestRequest } from '#/core/screen/LatestRequest';
import { PageLeftError } from '#/core/screen/PageVisits';
import type { ServiceId } from '#/core/store/deviceStore';
import { type ApiResponse, isSuccess, type Request } from '#/core/transport/request';
import { rowsOf } from '#/core/transport/rows';
import { SearchSelectField } from '../SearchSelectField';
import type { CitizenshipEntry, CityEntry } from './placeRequests';

/** A country, a state or a city. */
export interface Place {
  id?: ServiceId;
  name: string;
}

type Row = CitizenshipEntry & CityEntry;

type Kind = 'country' | 'state' | 'city';

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall'> {
  /** Decides how to read a row of the service, which can name both a country and a state. */
  kind: Kind;
  placeholder: string;
  value: string;
  error?: string;
  /** Requests all places, or those that match a text; undefined if there is nothing to request. */
  find: (searchTerm?: string) => Request<ApiResponse & { result?: Row[] }> | undefined;
  /** What the list depends on, such as the state for cities. The list reloads when this changes. */
  within?: ServiceId;
  /** The minimum length of a search; for shorter texts the whole list is shown. */
  searchLength?: number;
  emptyText?: string;
  onLoad?: (places: Place[]) => void;
  /** There was no response. The list is requested again when the customer opens it. */
  onLost?: (wish: 'list' | 'search') => void;
  /** Typed text isn't a choice yet. */
  onType: (text: string) => void;
  onSelect: (place: Place) => void;
  style?: StyleProp<ViewStyle>;
}

interface State {
  places?: Place[];
  /** The places that match the typed text. */
  matches?: Place[];
  isLoading: boolean;
}

/** Takes a place by its name: typing searches for it, choosing it from the list sets it. */
export class PlaceField extends Component<Props, State> {
  override state: State = { isLoading: false };

  lists = new LatestRequest(this.props.makeAPICall);
  searches = new LatestRequest(this.props.makeAPICall);

  override componentDidMount() {
    void this.load();
  }

  override componentDidUpdate({ within }: Props) {
    if (within !== this.props.within) void this.load();
  }

  override componentWillUnmount() {
    this.lists.discardPending();
    this.searches.discardPending();
  }

  /** Resolves to undefined if there is no usable response. */
  async ask(requests: LatestRequest, searchTerm?: string): Promise<Place[] | undefined> {
    const request = this.props.find(searchTerm);
    if (!request) return [];
    try {
      const answer = await requests.ask(request, { isSilent: true });
      return isSuccess(answer?.status) ? placesOf(this.props.kind, answer?.result) : undefined;
    } catch (failure) {
      if (!(failure instanceof PageLeftError)) {
        this.props.onLost?.(searchTerm === undefined ? 'list' : 'search');
      }
      return undefined;
    }
  }

  async load() {
    const { within } = this.props;
    this.searches.discardPending();
    this.setState({ places: undefined, matches: undefined, isLoading: true });
    const places = await this.ask(this.lists);
    if (within !== this.props.within) return;
    this.setState({ places, isLoading: false });
    if (places) this.props.onLoad?.(places);
  }

  onOpen = (isFresh: boolean) => {
    if (isFresh) {
      this.searches.discardPending();
      this.setState({ matches: undefined });
    }
    if (!this.state.places && !this.state.isLoading) void this.load();
  };

  onChangeText = async (typed: string) => {
    this.props.onType(typed);
    const text = typed.trim();
    if (text.length < (this.props.searchLength ?? 0)) {
      this.searches.discardPending();
      this.setState({ matches: undefined });
      return;
    }
    // Show known places at once, as the service may take a while to find more.
    const isMeant = ({ name }: Place) => name.toLowerCase().startsWith(text.toLowerCase());
    const known = this.state.places?.filter(isMeant);
    if (known?.length) this.setState({ matches: known });
    const matches = await this.ask(this.searches, text);
    if (matches) this.setState({ matches });
  };

  onSelect = (place: Place) => {
    this.searches.discardPending();
    this.setState({ matches: undefined });
    this.props.onSelect(place);
  };

  override render() {
    const { placeholder, value, error, emptyText, style } = this.props;
    const { places = [], matches, isLoading } = this.state;
    return (
      <SearchSelectField
        placeholder={placeholder}
        maxLength={50}
        characters={/^[a-zA-Z\s]*$/}
        value={value}
        error={error}
        choices={matches ?? places}
        renderChoice={({ name }) => name}
        isLoading={isLoading}
        emptyText={emptyText}
        onOpen={this.onOpen}
        onChangeText={this.onChangeText}
        onSelect={this.onSelect}
        style={style}
      />
    );
  }
}

/**
 * Reads the places of a response. If a list of countries names no country, it falls back to the
 * state, and vice versa.
 */
const placesOf = (kind: Kind, rows?: Row[]): Place[] =>
  rowsOf(rows, ['CITYDESC', 'STATEDESC', 'COUNTRYDESC']).flatMap((row) => {
    const city = { id: row.CITYID, name: row.CITYDESC ?? '' };
    const state = { id: row.STATEID, name: row.STATEDESC ?? '' };
    const country = { id: row.COUNTRYID, name: row.COUNTRYDESC ?? '' };
    const readings = { city: [city], state: [state, country], country: [country, state] };
    return readings[kind].filter(({ name }) => name).slice(0, 1);
  });
