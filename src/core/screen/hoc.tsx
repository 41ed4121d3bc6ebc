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
  /** The measure class of the window. */
  measure: Measure;
}

interface FetcherState {
  isLoading: boolean;
  /** The last answer that no callback took. */
  data?: ApiResponse;
  /** The last failure that no callback took. */
  error?: ApiError;
}

/** What a wrapped screen receives beside its own properties. */
export interface ScreenWrapperProps extends FetcherState, MeasureProps {
  makeAPICall: MakeAPICall;
  showLoader(): void;
  hideLoader(): void;
}

/** A wrapped component as others draw it: what the wrapper gives may be left out or replaced. */
type Wrapped<Props, Given> = ComponentType<Omit<Props, keyof Given> & Partial<Given>>;

/** TypeScript cannot see that a type without some members, and those members, make the type again. */
const complete = <Props,>(props: object) => props as Props;

/** Gives a component the measure class of the window, and draws it anew when the class changes. */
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

/** A page that another one covers stays mounted on the phone; only its navigation tells of it. */
function followPage(props: object, enter: () => void, leave: () => void): () => void {
  if (!('navigation' in props) || !isPage(props.navigation)) return () => {};
  const { addListener } = props.navigation;
  const stops = [addListener('focus', enter), addListener('blur', leave)];
  return () => stops.forEach((stop) => stop());
}

/**
 * The usual wrapper of a screen: `makeAPICall`, the control of the app-wide loader, and the measure.
 * `isLoading` replaces what the requests say of the loader.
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

      /** React also "unmounts" what it only hides for a while. */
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

      /** What this page still waits for does not keep the customer from the next one. */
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

/** As `hocComponentFetcherWithLoader`, with another component in the screen's place while `isOther` holds. */
export function hocComponentWithFetcher(isOther?: Predicate, Other?: ComponentType) {
  return <Props extends ScreenWrapperProps>(Screen: ComponentType<Props>) =>
    hocComponentFetcherWithLoader()<Props>(
      isOther && Other ? (props) => (isOther(props) ? <Other /> : <Screen {...props} />) : Screen,
    );
}
