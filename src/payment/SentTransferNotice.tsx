import { useEffect, useState } from 'react';
import { useIsInFront } from '#/core/screen/useIsInFront';
import { TransferStandingNotice } from './TransferStandingNotice';
import { subscribeToSentTransfers, readSentTransfers, type SentTransfer } from './sentTransfers';

interface Props {
  /** Reports the transfers that the reminder is about; none while it's hidden. */
  onShow: (transfers: SentTransfer[]) => void;
  onPressTransactions: () => void;
}

/**
 * Shown where customers start a transfer. Reminds them of earlier ones whose outcome they haven't
 * seen, so that they don't send the same transfer twice by mistake.
 */
export function SentTransferNotice({ onShow, onPressTransactions }: Props) {
  const isInFront = useIsInFront();
  const [transfers, setTransfers] = useState<SentTransfer[]>([]);
  useEffect(() => {
    if (!isInFront) return undefined;
    const readAgain = () => void readSentTransfers().then(setTransfers);
    readAgain();
    return subscribeToSentTransfers(readAgain);
  }, [isInFront]);
  useEffect(() => onShow(transfers), [transfers, onShow]);
  if (!transfers.length) return null;
  const isKnown = transfers.every(({ trackNo }) => trackNo !== undefined);
  return (
    <TransferStandingNotice
      standing={isKnown ? 'registeredBefore' : 'unknownBefore'}
      onPressTransactions={onPressTransactions}
    />
  );
}
