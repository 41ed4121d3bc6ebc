/*
 * Picks the one question that the home page puts to the customer, and passes on the answer. The
 * choice is worked out on each render from the context, the standing and `isRated`, so settling
 * one question brings up the next. Answers change the standing through onAnswer, and the parent
 * has to hand the changed standing back. While another page is in front, nothing shows.
 */
import { use, useState } from 'react';
import { Platform } from 'react-native';
import { AppContext } from '#/core/AppContext';
import type { ScreenWrapperProps } from '#/core/screen/hoc';
import { useIsInFront } from '#/core/screen/useIsInFront';
import { acceptTerms, rateRisk } from './customerAnswers';
import type { CustomerStanding } from './homeEntry';
import { RiskRatingPopup } from './RiskRatingPopup';
import { TermsUpdatePopup, TermsUpdatePopupWeb } from './TermsUpdatePopup';
import { TouchIdOffer } from './TouchIdOffer';

/**
 * The flags point in opposite directions: the terms are due when `termsFlags` is false, the rating
 * when `riskRatingFlag` is true.
 */
type Due = Pick<CustomerStanding, 'termsFlags' | 'riskRatingFlag'>;

interface Props extends Pick<ScreenWrapperProps, 'makeAPICall' | 'measure'> {
  /** What the service still needs from the customer. */
  standing?: Due;
  /** Called when a question is settled. This holds until the service's next response. */
  onAnswer: (change: Partial<Due>) => void;
}

const TermsPopup = Platform.OS === 'web' ? TermsUpdatePopupWeb : TermsUpdatePopup;

/** Shows the questions that the home page asks by itself, one at a time. */
export function CustomerQuestions({ standing, onAnswer, makeAPICall, measure }: Props) {
  const context = use(AppContext);
  const isInFront = useIsInFront();
  // Kept here and not in the popup, so the tick is still there if the question returns.
  const [checkButton, setCheckButton] = useState(false);
  // Once true, it holds back the risk question even if a later response says that the rating is
  // due.
  const [isRated, setRated] = useState(false);

  const hideTearmsPopup = () => {
    if (!checkButton) return;
    // Not awaited, so the popup closes at once. If saving fails, the next response that still
    // lacks the acceptance brings it back.
    void acceptTerms(makeAPICall);
    onAnswer({ termsFlags: true });
  };

  // Has to stay below the hooks, which React needs in the same order on each render.
  if (!isInFront) return null;
  switch (questionOf(standing, { showTouchId: context.showTouchId, isRated })) {
    case 'touchId':
      return <TouchIdOffer makeAPICall={makeAPICall} />;
    case 'terms':
      return (
        <TermsPopup
          description="Please note that our terms and conditions have been updated. We encourage you to review the updated terms and conditions applicable to you carefully. You can access the updated terms and conditions below:"
          measureWidth={measure}
          checkButton={checkButton}
          toggleCheck={() => setCheckButton(!checkButton)}
          onSubmit={hideTearmsPopup}
        />
      );
    case 'risk':
      return (
        <RiskRatingPopup
          visible
          measure={measure}
          onPressClose={onAnswer}
          accountVerify={async ({ riskRateValue }) =>
            setRated(await rateRisk(makeAPICall, context, riskRateValue))
          }
        />
      );
    default:
      return null;
  }
}

/**
 * The order of the checks is the order of the questions: with `termsFlags` false and
 * `riskRatingFlag` true the result is "terms", and "risk" follows once the terms are settled.
 * Without a standing only the biometric offer can show.
 */
function questionOf(standing: Due | undefined, known: { showTouchId?: boolean; isRated: boolean }) {
  if (Platform.OS !== 'web' && known.showTouchId) return 'touchId';
  if (standing && !standing.termsFlags) return 'terms';
  return standing?.riskRatingFlag && !known.isRated && 'risk';
}
