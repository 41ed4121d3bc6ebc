/*
 * Checks receipts from the raw record to the facts, notes and printed documents made from it. Most
 * tests vary one shared record by spreading it into a copy, so they don't affect each other.
 * Between them they cover missing, wrongly typed and markup-laden values, as well as a failing
 * favourite request and the bullets of the note texts.
 */
import type { MakeAPICall } from '#/core/transport/request';
import { quickwireDocument } from './documents/quickwireDocument';
import { receiptDocument } from './documents/receiptDocument';
import { changeFavourite } from './favourite';
import { KindlyNoteTexts } from './kindlyNoteTexts';
import { factsOf } from './receiptFacts';
import { HOLIDAY_LINK, notesOf, SUBHEADING } from './receiptNotes';
import type { ReceiptData } from './receiptRequests';

/**
 * The two payments differ on purpose: the delivery date has to come from the first, and the fee,
 * rate and received amount from the last. The name holds markup for the escaping test, and the
 * account contains "null", which has to be shown as "Not Available".
 */
const receipt: ReceiptData = {
  productId: '100013',
  transDate: '2024-05-30 10:15:00',
  estiDays: '03-Jun-2024',
  remitAmount: '250.00',
  txnAmount: '250.00',
  currCode: 'SEK',
  receName: 'Asha <b>&"',
  remiAccountDesc: 'null 1234',
  BANKACCNUM: '1234567890',
  product: { trackNo: 'G2N1', beneamount: '900.5' },
  rsPaymentDetails: [
    { DELIVEREDDATE: '2024-06-02', MARGIN_LATEST: '9', CARDRATENEW: '1' },
    {
      MARGIN_LATEST: '2.50',
      CARDRATENEW: '84.12345',
      BENEAMOUNT: '900.5',
      PROMOTIONAMTINRNET: '20.25',
    },
  ],
  rsPurposePayment: [],
};

test('reads the facts of a receipt from its first and last payment', () => {
  // The amounts follow from the last payment: 250 - 2.50 gives 247.500 with three decimals, and
  // 900.5 - 20.25 gives 880.25. The credit date is two days after 30 May, across the end of the
  // month.
  expect(factsOf(receipt, 'ONMATCHING')).toMatchObject({
    initiated: '30 May 2024',
    deliveryLabel: 'Delivery Date:',
    delivery: '02 Jun 2024',
    purpose: 'NA',
    senderAccount: 'Not Available',
    transferAmount: '250 SEK',
    amountToConvert: '247.500 SEK',
    converted: '880.25 INR',
    creditDate: '01 Jun 2024',
  });
  expect(factsOf(receipt, 'ONCANCEL').delivery).toBe('Not Applicable');
  // Without payments, the date comes from `estiDays`, which counts as a date because it contains
  // more than digits.
  expect(factsOf({ ...receipt, rsPaymentDetails: null }).delivery).toBe('03 Jun 2024');
  // This product gets a fixed sentence, even though the record has a delivery date.
  expect(factsOf({ ...receipt, productId: '100001' }).delivery).toMatch(/^Post funding/);
});

test('shows the converted amount of a receipt without a benefit, on screen and in print', () => {
  // A missing benefit counts as 0, so the full 900.5 remains.
  const plain = { ...receipt, rsPaymentDetails: [{ BENEAMOUNT: '900.5' }] };
  expect(factsOf(plain).converted).toBe('900.50 INR');
  expect(receiptDocument(plain, '').html).toContain('900.50 INR');
});

test('embeds the pictures in printed documents', () => {
  // Five characters after the quote are just enough to tell a `data:` address from one that has to
  // be loaded.
  const picturesOf = ({ html }: { html: string }) => html.match(/<img src="[^"]{5}/g);
  const inside = '<img src="data:';
  expect(picturesOf(receiptDocument(receipt, ''))).toEqual([inside]);
  expect(picturesOf(quickwireDocument(receipt, 'SEK'))).toEqual([inside, inside, inside]);
});

test('keeps the star unchanged and shows a toast if a favourite cannot be added', async () => {
  const ShowToast = jest.fn();
  // Fails at once, without a request. `changeFavourite` then has to resolve to the flag it was
  // given, here false.
  const makeAPICall: MakeAPICall = (_request, _onSuccess, onError) => onError?.({ code: 9999 });
  expect(await changeFavourite(makeAPICall, { ShowToast }, 'G2N1', false)).toBe(false);
  expect(ShowToast).toHaveBeenCalledWith(
    expect.objectContaining({ message: 'Not able to add to Favourite' }),
  );
});

test('leaves missing values of a receipt blank, on screen and in print', () => {
  // `JSON.stringify` drops undefined fields, so this looks only at the values that are present.
  // The document below needs a tracking number, as it throws without one.
  const texts = JSON.stringify(factsOf({}));
  const { html } = receiptDocument({ product: { trackNo: 'G2N1' } }, '');
  for (const text of [texts, html]) expect(text).not.toMatch(/NaN|undefined|null|Invalid/);
});

test('accepts numbers instead of strings, and ignores invalid rows', () => {
  // Parsing JSON lets wrong types past the compiler: numbers for strings, a null row, and an
  // object in place of a list.
  const damaged: ReceiptData = JSON.parse(
    '{"remiAccountDesc":12,"BANKACCNUM":1234567890,"transDate":5,"rsPaymentDetails":[null],"rsPurposePayment":{},"product":{"trackNo":77}}',
  );
  expect(factsOf(damaged)).toMatchObject({ senderAccount: '12', purpose: 'NA' });
  expect(receiptDocument(damaged, '')).toMatchObject({
    name: '77',
    html: expect.stringContaining('A/c No. 1234567890'),
  });
});

test('escapes typed text in print, and removes slashes from file names', () => {
  const { html } = receiptDocument(receipt, '<script>');
  expect(html).not.toMatch(/<script>|<b>&/);
  expect(html).toContain('1.00 SEK = 84.12345 INR');
  // The slashes go but the dots stay, so '../G2N/1' becomes '..G2N1'.
  const order = quickwireDocument({ ...receipt, product: { trackNo: '../G2N/1' } }, 'SEK');
  expect(order.name).toBe('..G2N1');
  expect(order.html).not.toContain('<b>&');
  expect(() => receiptDocument({}, '')).toThrow('no tracking number');
});

// The last column counts the symbols among the notes: a link and a subheading for single
// transfers, only a link for recurring or wired ones, and none for a product without notes.
test.each([
  ['100002', false, 2],
  ['100013', false, 2],
  ['100002', true, 1],
  ['100001', true, 1],
  ['100026', false, 0],
])('selects the notes for product %s (recurring: %s)', (productId, isRecurring, marks) => {
  const product = { ...receipt, productId };
  const pieces = notesOf(product, factsOf(product), isRecurring);
  expect(pieces.filter((piece) => piece === HOLIDAY_LINK || piece === SUBHEADING)).toHaveLength(
    marks,
  );
  // Without the symbols, only text is left to search. The amount keeps its two decimals here
  // because `wireAmount` uses `txnAmount` as it came.
  const text = pieces.filter((piece) => typeof piece === 'string').join('');
  expect(text.includes('250.00 SEK on or before 01 Jun 2024')).toBe(productId === '100001');
});

test('adds a bullet to the notes for other countries only where a point begins', () => {
  const { POINT1_A, POINT1_B, POINT4_AT_A, POINT4_NEFT_B } =
    KindlyNoteTexts.KN_RECEIPT_UK_QUICKWIRE_REG;
  // Three characters show whether a text begins a point with a bullet, perhaps on a new line, or
  // carries on the sentence before it.
  expect([POINT1_A, POINT1_B, POINT4_AT_A, POINT4_NEFT_B].map((text) => text.slice(0, 3))).toEqual([
    '• P',
    ' in',
    '\n• ',
    ' wo',
  ]);
  expect(KindlyNoteTexts.KN_CANADA_ETRANS_NEFT.POINT5_4).toMatch(/^\n {2}• We need/);
  expect(KindlyNoteTexts.KN_CANADA_EXPRESS_REG.POINT1_NEFT).toMatch(/^• /);
});
