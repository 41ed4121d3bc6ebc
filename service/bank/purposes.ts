/** What a transfer can be for. */
export interface Purpose {
  id: string;
  name: string;
  parts: string[];
  isForBusiness?: boolean;
  /** The customer has to declare what is bought; the code goes into the declaration. */
  declarationCode?: string;
}

export const purposes: Purpose[] = [
  {
    id: '1',
    name: 'Family maintenance and savings',
    parts: ['Living costs of the family', 'Savings of the family'],
  },
  {
    id: '2',
    name: 'Transfer to own account',
    parts: ['Savings', 'Repayment of a loan'],
  },
  { id: '3', name: 'Education', parts: ['School fees', 'University fees'] },
  { id: '4', name: 'Medical treatment', parts: ['Hospital', 'Medicine'] },
  {
    id: '5',
    name: 'Purchase of immovable property in India',
    parts: ['House or flat', 'Office or shop'],
    declarationCode: 'S0005',
  },
  {
    id: '6',
    name: 'Payment for goods',
    parts: ['Advance payment', 'Payment of an invoice'],
    isForBusiness: true,
  },
  { id: '7', name: 'Payment for services', parts: ['Software', 'Consulting'], isForBusiness: true },
];

export const sourcesOfFunds = ['Salary', 'Savings', 'Business income', 'Sale of property', 'Other'];
