import { useEffect, useState } from 'react';
import { useIsInFront } from '#/core/screen/useIsInFront';
import { OutcomeNotice } from './OutcomeNotice';
import { followSentTransfers, readSentTransfers, type SentTransfer } from './sentTransfers';

interface Props {
  /** The customer sees the reminder of these. */
  onShow: (transfers: SentTransfer[]) => void;
  onPressTransactions: () => void;
}

/**
 * Reminds a customer who begins a transfer of an earlier one that was sent and then lost from sight, so that
 * it is not sent a second time unawares.
 */
export function SentTransferNotice({ onShow, onPressTransactions }: Props) {
  const isInFront = useIsInFront();
  const [transfers, setTransfers] = useState<SentTransfer[]>([]);
  useEffect(() => {
    if (!isInFront) return undefined;
    const readAgain = () => void readSentTransfers().then(setTransfers);
    readAgain();
    return followSentTransfers(readAgain);
  }, [isInFront]);
  useEffect(() => onShow(transfers), [transfers, onShow]);
  if (!transfers.length) return null;
  const isKnown = transfers.every(({ trackNo }) => trackNo !== undefined);
  return (
    <OutcomeNotice
      standing={isKnown ? 'registeredBefore' : 'unknownBefore'}
      onPressTransactions={onPressTransactions}
    />
  );
}
