import { Question } from '#/ui/Question';

/** Tells what the customer has to complete before money can be sent. */
export const MissingDetailsNotice = ({ onClose }: { onClose: () => void }) => (
  <Question
    text="Kindly update the Occupation and Beneficiary relationship details before proceeding with Transaction"
    onClose={onClose}
  />
);
