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

interface RelationshipScreen {
  readonly props: { makeAPICall: MakeAPICall };
  readonly state: { relationships?: string[] };
  setState(change: { relationships?: string[] }): void;
}

/** The choices of a screen's relationship fields, which its state holds. */
export function relationshipsOf(screen: RelationshipScreen) {
  const load = async () =>
    screen.setState({ relationships: await askRelationships(screen.props.makeAPICall) });
  return {
    load,
    /** A field opens: a list that got lost is asked for again. */
    onOpen: () => {
      if (screen.state.relationships?.length !== 0) return;
      screen.setState({ relationships: undefined });
      void load();
    },
  };
}
