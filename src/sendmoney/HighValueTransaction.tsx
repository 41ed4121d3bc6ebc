import { hocComponent, type MeasureProps } from '#/core/screen/hoc';
import { AppText } from '#/ui/AppText';
import { OrangeGradientButton } from '#/ui/OrangeGradientButton';
import { AlertDialog } from '#/ui/AlertDialog';
import { commonStyles } from '#/ui/styles/commonStyles';
import { highValueMessage, type HighValueLimit } from './highValueNotice';

interface Props extends HighValueLimit, MeasureProps {
  /** Called when the customer presses the close button. */
  onClickCancel: () => void;
  onClickSubmit: () => void;
}

/**
 * The notice for an amount above the limit; individuals can go on to the offline transfer. It's
 * open while mounted.
 */
export const HighValueTransaction = hocComponent(function HighValueTransaction({
  onClickCancel,
  onClickSubmit,
  measure,
  ...limit
}: Props) {
  const isBusiness = limit.accountType === 'BUSINESS';
  return (
    <AlertDialog
      measure={measure}
      title="Offline (Tidal) transfer"
      text={
        <>
          <AppText style={commonStyles.textStyle}>{highValueMessage(limit)}</AppText>
          {!isBusiness && (
            <AppText style={commonStyles.textStyle}>Do you wish to continue?</AppText>
          )}
        </>
      }
      onClose={onClickCancel}
    >
      <OrangeGradientButton onPress={onClickSubmit}>
        {isBusiness ? 'Ok' : 'Continue'}
      </OrangeGradientButton>
    </AlertDialog>
  );
});
