export type Card = 'profile' | 'address' | 'contact' | 'account' | 'marketing';

/**
 * The cards being edited. The profile and account cards open beside others; any other card closes
 * all but the account card.
 */
export type EditedCards = readonly Card[];

const account = (edited: EditedCards) => edited.filter((card) => card === 'account');
const withoutAccount = (edited: EditedCards) => edited.filter((card) => card !== 'account');

export function editCard(edited: EditedCards, card: Card): EditedCards {
  const staysWithOthers = card === 'profile' || card === 'account';
  return [...(staysWithOthers ? edited : account(edited)), card];
}

/**
 * Leaving the account card closes only that one; leaving any other card closes all but the account
 * card.
 */
export const leaveCard = (edited: EditedCards, card: Card): EditedCards =>
  card === 'account' ? withoutAccount(edited) : account(edited);

/** Call when a save begins. Saving the profile card opens the marketing card until it succeeds. */
export function saveCard(edited: EditedCards, card: Card): EditedCards {
  const left = leaveCard(edited, card);
  return card === 'profile' && !edited.includes('marketing') ? [...left, 'marketing'] : left;
}
