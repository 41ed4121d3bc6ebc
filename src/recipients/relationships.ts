import { readCustomer } from '#/core/customer';
import { askOrNothing } from '#/core/screen/ask';
import type { MakeAPICall } from '#/core/transport/request';
import { rowsOf } from '#/core/transport/rows';
import { relationShipData } from './recipientRequests';

/** What a recipient can be to the customer; none when the service does not say. */
export async function askRelationships(makeAPICall: MakeAPICall): Promise<string[]> {
  const { custId } = await readCustomer();
  const reply = await askOrNothing(makeAPICall, relationShipData(custId), { isSilent: true });
  const rows = rowsOf(reply?.result, ['RELATIONDESC']);
  return rows.flatMap(({ RELATIONDESC }) => RELATIONDESC ?? []);
}
