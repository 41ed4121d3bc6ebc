/*
 * Takes uploads of identity and business documents and records what they settle for the customer.
 * Each upload passes through one wrapper, which reads the uploadDetails text, checks its fields
 * and owner, tests the file sizes, and only then calls the handler for that path. The handlers
 * match the files against the names in the details, and three of them can set identityCheck to
 * 'passed'. Files are examined by name, size and number; their content is not read here.
 */
import { businessDocuments, type Customer } from '../bank/customer';
import { checkFields, encoded, filled, id, is, number, text, type Fields } from '../fields';
import { checkOwner, signedIn, type Operations } from '../operation';
import { Payload } from '../payload';
import { Refusal } from '../refusal';

const MEGABYTE = 1024 * 1024;
/**
 * Has to equal the entry in businessDocuments letter for letter, because it is compared with it
 * below.
 */
const BENEFICIAL_OWNERS = 'Beneficial Ownership Details';

/** Uploads of documents, and what the bank still needs. */
export const documentOperations: Operations = {
  '/profile/uploadDocuments': upload({ srNumber: text }, ({ files, namesAfter }) => {
    // Matches keys such as doc1 and doc1Text. Only the number of names is compared with the files,
    // not the names themselves.
    const names = namesAfter(/^doc\d+(Text)?$/);
    if (names.length !== files.length) throw new Refusal(400, 'Each file needs a name.');
    return thanks;
  }),

  '/signup/ActLnKycUploadService': upload({ srNumber: text }, ({ files, namesAfter, customer }) => {
    // Throws on a mismatch, so the identity check below is passed only if the names agree.
    compareNames(namesAfter(/^file\d+$/), files);
    customer.identityCheck = 'passed';
    return thanks;
  }),

  '/signup/BusLNSuccessCheckSubLater': signedIn({ customerId: id }, () => ({
    status: 'success',
    BENEFIOWNERSFLAG: 'N',
    KYCSTATUS_BUS: 'ACTIVE',
  })),

  '/signup/lnSuccessKYC': upload(
    { flag: is('now', 'later') },
    ({ files, namesAfter, customer }) => {
      // Keeps the empty names, because the position of a name tells which document it stands for.
      const names = namesAfter(/^file\d+$/);
      // An empty name stands for a document without a file, so it is left out of this comparison.
      compareNames(names.filter(Boolean), files);
      // One name fewer than the full list is allowed, for the document about owners. If the list
      // had seven documents, six or seven names would do and five would be refused.
      if (names.length < businessDocuments.length - 1) {
        throw new Refusal(400, 'The request has to name every document, with or without a file.');
      }
      // If nobody owns a large part of the business, the app leaves out the document about owners.
      const asked = businessDocuments.filter(
        (document) => names.length === businessDocuments.length || document !== BENEFICIAL_OWNERS,
      );
      // A document stays due if its name is empty. With the names 'a.pdf' and '' at the first two
      // positions, the first document is settled and the second remains. The document about owners
      // is dropped from the list in either case, even if its name is empty.
      customer.documentsDue = customer.documentsDue?.filter(
        (document) => document !== BENEFICIAL_OWNERS && !names[asked.indexOf(document)],
      );
      // True for an empty list and also if the customer never had one.
      if (!customer.documentsDue?.length) customer.identityCheck = 'passed';
      return thanks;
    },
  ),

  '/signup/BusLNFailureFileCheck': signedIn({ customerId: number }, () => ({
    status: 'success',
    ...{ FILE11: 'true', FILE12: 'true', FILE13: 'true', FILE3: 'false' },
    ...{ FILE41: 'true', FILE42: 'true', FILE5: 'false' },
  })),

  '/signup/lnFailureKYC': upload({}, ({ files, namesAfter, customer }) => {
    compareNames(namesAfter(/^file\d+$/), files);
    customer.identityCheck = 'passed';
    return thanks;
  }),

  '/profile/uploadTidalDocuments': upload({ file1: filled }, ({ files, namesAfter }) => {
    compareNames(namesAfter(/^file\d+$/), files);
    return thanks;
  }),
};

const thanks = { status: 'success', message: 'We have received your documents.' };

/**
 * What a handler receives once the wrapper's checks have passed.
 */
interface Upload {
  files: File[];
  customer: Customer;
  /** The names sent with the files, from the fields whose key matches. */
  namesAfter: (key: RegExp) => string[];
}

/** An operation that takes files, along with a record of what they are and whose. */
function upload(fields: Fields, answer: (upload: Upload) => object) {
  return signedIn({ uploadDetails: filled }, (payload, { customer }) => {
    const { files } = payload;
    // The details arrive as JSON inside a text field, so they need their own payload and field
    // check. Spreading makes an empty record of a parsed null, which the field check then judges.
    const details = new Payload({ ...JSON.parse(payload.text('uploadDetails')) });
    checkFields({ login: encoded, custId: id, ...fields }, details.fields);
    checkOwner(details, customer);
    // The login in the details can be the email address or the user ID, but it must belong to the
    // customer who is signed in.
    if (![customer.email, customer.userId].includes(details.decoded('login'))) {
      throw new Refusal(403, 'These documents belong to another customer.');
    }
    // The limit itself is too much: 5 MB is 5,242,880 bytes, so a file of 5,242,879 bytes passes
    // and one byte more fails. An upload without files passes this test and is left to the
    // handler.
    if (files.some(({ size }) => size === 0 || size >= 5 * MEGABYTE)) {
      return { status: 'fail', message: 'Each file must be below 5 MB and not empty.' };
    }
    // Returns the values in the order of the fields in the details, not sorted by the number in
    // the key. compareNames depends on that order.
    const namesAfter = (key: RegExp) =>
      Object.entries(details.fields)
        .filter(([name]) => key.test(name))
        .map(([, value]) => String(value));
    return answer({ files, customer, namesAfter });
  });
}

function compareNames(names: string[], files: File[]) {
  // Number and order count as well as the names. The separator keeps 'a' and 'b' from matching a
  // single file called 'ab', and two empty lists match.
  if (names.join('/') !== files.map(({ name }) => name).join('/')) {
    throw new Refusal(400, 'The files are not those that the request names.');
  }
}
