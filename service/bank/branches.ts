/** A branch of an Indian bank, with the service's ids of bank, branch and city. */
export interface Branch {
  ifsc: string;
  bank: string;
  name: string;
  city: string;
  bankId: number;
  branchId: number;
  cityId: number;
}

const branch = (
  ifsc: string,
  bank: string,
  name: string,
  city: string,
  [bankId, branchId, cityId]: [number, number, number],
): Branch => ({ ifsc, bank, name, city, bankId, branchId, cityId });

/**
 * Ids must agree between rows: both State Bank of India rows use bank id 11, and both Mumbai rows
 * use city id 502.
 */
const branches = [
  branch('SBIN0000691', 'State Bank of India', 'New Delhi Main', 'DELHI', [11, 1101, 501]),
  branch('SBIN0000300', 'State Bank of India', 'Mumbai Main', 'MUMBAI', [11, 1102, 502]),
  branch('HDFC0000001', 'HDFC Bank', 'Sandoz House', 'MUMBAI', [12, 1201, 502]),
  branch('UTIB0000009', 'Axis Bank', 'Jubilee Hills', 'HYDERABAD', [13, 1301, 503]),
];

/**
 * Only the argument is upper-cased, so the codes above must be in capitals; `hdfc0000001` finds
 * Sandoz House, an unknown code gives undefined.
 */
export const findBranch = (ifsc: string) =>
  branches.find((branch) => branch.ifsc === ifsc.toUpperCase());
