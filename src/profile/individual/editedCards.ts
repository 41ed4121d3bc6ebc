export type Card = 'profile' | 'address' | 'contact' | 'account' | 'marketing';

/** The cards that are being edited. All but the account's make room for each other. */
export type EditedCards = readonly Card[];

const account = (edited: EditedCards) => edited.filter((card) => card === 'account');
const withoutAccount = (edited: EditedCards) => edited.filter((card) => card !== 'account');

export function editCard(edited: EditedCards, card: Card): EditedCards {
  const staysWithOthers = card === 'profile' || card === 'account';
  return [...(staysWithOthers ? edited : account(edited)), card];
}

/** The customer leaves a card, whether its values are kept or put back. */
export const leaveCard = (edited: EditedCards, card: Card): EditedCards =>
  card === 'account' ? withoutAccount(edited) : account(edited);

/** A card closes as its values go out. The choice about news then opens after the person's, until they are saved. */
export function saveCard(edited: EditedCards, card: Card): EditedCards {
  const left = leaveCard(edited, card);
  return card === 'profile' && !edited.includes('marketing') ? [...left, 'marketing'] : left;
}
