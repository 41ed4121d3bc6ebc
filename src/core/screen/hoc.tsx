import { Component, type ComponentProps, type ComponentType } from 'react';
import { AppContext, type AppContextValue } from '#/core/AppContext';
import type { Measure } from '#/core/measure';
import { navigate } from '#/core/navigation/NavigationService';
import type { ScreenNavigation } from '#/core/navigation/types';
import type { ApiError, ApiResponse, MakeAPICall } from '#/core/transport/request';
import { PageVisits } from './PageVisits';
import { RequestRunner } from './requestRunner';
import { useMeasure } from './useMeasure';

export interface MeasureProps {
  /** The size class of the window. */
  measure: Measure;
}

interface FetcherState {
  isLoading: boolean;
  /** The last response to a request without `onSuccess`. */
  data?: ApiResponse;
  /** The last failure of a request without `onError`. */
  error?: ApiError;
}

/** The props that the wrapper adds to those of the screen. */
export interface ScreenWrapperProps extends FetcherState, MeasureProps {
  makeAPICall: MakeAPICall;
  showLoader(): void;
  hideLoader(): void;
}

/** A wrapped component as others use it: the props that the wrapper supplies are optional. */
type Wrapped<Props, Given> = ComponentType<Omit<Props, keyof Given> & Partial<Given>>;

/** TypeScript can't see that `Omit<Props, Keys>` and the omitted props make up `Props` again. */
const complete = <Props,>(props: object) => props as Props;

/** Passes the window's size class to a component, which re-renders when the class changes. */
export function hocComponent<Props extends MeasureProps>(
  Inner: ComponentType<Props>,
): Wrapped<Props, MeasureProps> {
  return function WithMeasure(props) {
    const measure = useMeasure();
    return <Inner {...complete<Props>({ measure, ...props })} />;
  };
}

type Predicate = (state: FetcherState) => boolean;

const isPage = (value: unknown): value is Pick<ScreenNavigation, 'addListener'> =>
  typeof value === 'object' && value !== null && 'addListener' in value;

/** On a phone a covered page stays mounted; only its navigation events say that it is covered. */
function followPage(props: object, enter: () => void, leave: () => void): () => void {
  if (!('navigation' in props) || !isPage(props.navigation)) return () => {};
  const { addListener } = props.navigation;
  const stops = [addListener('focus', enter), addListener('blur', leave)];
  return () => stops.forEach((stop) => stop());
}

/**
 * The usual wrapper of a screen: provides `makeAPICall`, control of the app-wide loader, and the
 * size class. `isLoading` overrides the prop of that name.
 */
export function hocComponentFetcherWithLoader(isLoading?: Predicate) {
  return <Props extends ScreenWrapperProps>(
    Screen: ComponentType<Props>,
  ): Wrapped<Props, ScreenWrapperProps> => {
    const Measured = hocComponent(Screen);

    return class WithFetcher extends Component<
      Omit<Props, keyof ScreenWrapperProps> & Partial<ScreenWrapperProps>,
      FetcherState
    > {
      static override contextType = AppContext;
      declare context: AppContextValue;

      override state: FetcherState = { isLoading: false };
      isGone = false;
      requestsUnderWay = 0;
      visits = new PageVisits();
      stopVisits = () => {};

      requests = new RequestRunner({
        setLoading: (loading) => {
          this.requestsUnderWay += loading ? 1 : -1;
          this.setLoading(this.requestsUnderWay > 0);
        },
        keep: (outcome) => {
          if (!this.isGone) this.setState(outcome);
        },
        ShowToast: (toast) => this.context.ShowToast(toast),
        isLeft: () => this.visits.isAway,
        signOut: () => {
          this.hideLoader();
          navigate('Logout');
        },
      });

      /** React also unmounts what it only hides for a while, and mounts it again. */
      override componentDidMount() {
        this.isGone = false;
        this.visits.enter();
        this.stopVisits = followPage(this.props, this.visits.enter, this.leave);
      }

      override componentWillUnmount() {
        this.context.ShowLoader({ isLoading: false, owner: this });
        this.isGone = true;
        this.stopVisits();
        this.visits.leave();
      }

      /** Requests that this page still waits for must not cover the next one with the loader. */
      leave = () => {
        this.visits.leave();
        this.context.ShowLoader({ isLoading: false, owner: this });
      };

      setLoading(loading: boolean) {
        if (this.isGone) return;
        this.context.ShowLoader({ isLoading: loading && !this.visits.isAway, owner: this });
        this.setState({ isLoading: loading });
      }

      makeAPICall: MakeAPICall = Object.assign<MakeAPICall, Pick<MakeAPICall, 'visits'>>(
        (request, onSuccess, onError, onLoading, onSignedOut) => {
          void this.requests.run(request, { onSuccess, onError, onLoading, onSignedOut });
        },
        { visits: this.visits },
      );

      showLoader = () => this.setLoading(true);

      hideLoader = () => this.setLoading(false);

      override render() {
        const { makeAPICall, showLoader, hideLoader, props, state } = this;
        const all = { makeAPICall, showLoader, hideLoader, ...props, ...state };
        if (isLoading) all.isLoading = isLoading(state);
        return <Measured {...complete<ComponentProps<typeof Measured>>(all)} />;
      }
    };
  };
}

/** Like `hocComponentFetcherWithLoader`, but shows `Other` while `isOther` holds. */
export function hocComponentWithFetcher(isOther?: Predicate, Other?: ComponentType) {
  return <Props extends ScreenWrapperProps>(Screen: ComponentType<Props>) =>
    hocComponentFetcherWithLoader()<Props>(
      isOther && Other ? (props) => (isOther(props) ? <Other /> : <Screen {...props} />) : Screen,
    );
}
