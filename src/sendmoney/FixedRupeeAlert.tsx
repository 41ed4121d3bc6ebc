import { use, useEffect, useEffectEvent, useState } from 'react';
import { AppContext } from '#/core/AppContext';
import { NoopErrorPopup } from './NoopErrorPopup';
import { useIsInFront } from '#/core/screen/useIsInFront';

/**
 * Says that transfers of a fixed rupee amount aren't possible at the moment. Render this on pages
 * that have the service check a transfer; `showNoopPopUp` in the app context opens it.
 */
export function FixedRupeeAlert() {
  const { showNoopPopUp = false, setContext } = use(AppContext);
  const [showClickHereContent, setShowClickHereContent] = useState(false);
  const isInFront = useIsInFront();
  const onPopupClose = () => {
    setContext({ showNoopPopUp: false });
    setShowClickHereContent(false);
  };
  // The alert is about a transfer on this page, so it closes when the customer leaves.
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
