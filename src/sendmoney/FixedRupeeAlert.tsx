import { use, useEffect, useEffectEvent, useState } from 'react';
import { AppContext } from '#/core/AppContext';
import { NoopErrorPopup } from './NoopErrorPopup';
import { useIsInFront } from '#/core/screen/useIsInFront';

/** The alert of a page from which a transfer is repeated; `showNoopPopUp` in the app context opens it. */
export function FixedRupeeAlert() {
  const { showNoopPopUp = false, setContext } = use(AppContext);
  const [showClickHereContent, setShowClickHereContent] = useState(false);
  const isInFront = useIsInFront();
  const onPopupClose = () => {
    setContext({ showNoopPopUp: false });
    setShowClickHereContent(false);
  };
  // It speaks of a transfer on this page, and goes with the page.
  const onLeave = useEffectEvent(onPopupClose);
  useEffect(() => (isInFront ? () => onLeave() : undefined), [isInFront]);
  return (
    <NoopErrorPopup
      visible={isInFront && showNoopPopUp}
      showClickHereContent={showClickHereContent}
      onPopupClose={onPopupClose}
      onClickHereText={() => setShowClickHereContent(true)}
    />
  );
}
