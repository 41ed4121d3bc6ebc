import { AlertDialog } from '#/ui/AlertDialog';

/** Says which details the customer has to complete before sending money. */
export const MissingDetailsNotice = ({ onClose }: { onClose: () => void }) => (
  <AlertDialog
    text="Kindly update the Occupation and Beneficiary relationship details before proceeding with Transaction"
    onClose={onClose}
  />
);
