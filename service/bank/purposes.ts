export interface Purpose {
  id: string;
  name: string;
  /** The bank's shorter name, for receipts. */
  mainName: string;
  parts: string[];
  isForBusiness?: boolean;
  /** Set if the customer has to declare the purchase; the declaration contains this code. */
  declarationCode?: string;
}

export const purposes: Purpose[] = [
  {
    id: '1',
    name: 'Family maintenance and savings',
    mainName: 'Family maintenance',
    parts: ['Family living costs', 'Family savings'],
  },
  {
    id: '2',
    name: 'Transfer to own account',
    mainName: 'Own account',
    parts: ['Savings', 'Loan repayment'],
  },
  { id: '3', name: 'Education', mainName: 'Studies', parts: ['School fees', 'University fees'] },
  { id: '4', name: 'Medical treatment', mainName: 'Health', parts: ['Hospital', 'Medicine'] },
  {
    id: '5',
    name: 'Purchase of immovable property in India',
    mainName: 'Real estate',
    parts: ['House or flat', 'Office or shop'],
    declarationCode: 'S0005',
  },
  {
    id: '6',
    name: 'Payment for goods',
    mainName: 'Goods',
    parts: ['Advance payment', 'Invoice payment'],
    isForBusiness: true,
  },
  {
    id: '7',
    name: 'Payment for services',
    mainName: 'Services',
    parts: ['Software', 'Consulting'],
    isForBusiness: true,
  },
];

export const sourcesOfFunds = ['Salary', 'Savings', 'Business income', 'Sale of property', 'Other'];
