import { operatorDetails } from '#/core/tables/operatorDetails';

export interface Contact {
  title: string;
  email: string;
  /** The phone numbers as displayed. */
  numbers: string;
  /** The number that the phone dials. */
  dialled: string;
  /** The lines of the postal address. */
  address: string[];
  note?: string;
}

const { contact, tollFreeNumber } = operatorDetails;
const address = [contact.branch, contact.street, contact.city];

export const indiaContact: Contact = {
  title: `${contact.legalName}, India related products & services`,
  email: contact.indiaEmail,
  numbers: `${contact.tollFreeLetters} / ${tollFreeNumber}`,
  dialled: tollFreeNumber,
  address,
  note: 'Documents to be sent to India, to be sent here.',
};

export const newYorkContact: Contact = {
  title: `${contact.legalName}, New York related products & services`,
  email: contact.newYorkEmail,
  numbers: contact.newYorkNumber,
  dialled: contact.newYorkNumber,
  address,
};
