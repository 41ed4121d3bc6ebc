import { readCustomer } from '#/core/customer';
import { tryAsk } from '#/core/screen/ask';
import type { MakeAPICall } from '#/core/transport/request';
import { rowsOf } from '#/core/transport/rows';
import { relationShipData } from './recipientRequests';

/** Returns the relationships to choose from; none if the response is lost. */
export async function fetchRelationships(makeAPICall: MakeAPICall): Promise<string[]> {
  const { custId } = await readCustomer();
  const reply = await tryAsk(makeAPICall, relationShipData(custId), { isSilent: true });
  const rows = rowsOf(reply?.result, ['RELATIONDESC']);
  return rows.flatMap(({ RELATIONDESC }) => RELATIONDESC ?? []);
}

interface RelationshipScreen {
  readonly props: { makeAPICall: MakeAPICall };
  readonly state: { relationships?: string[] };
  setState(change: { relationships?: string[] }): void;
}

/** Loads the options of a screen's relationship fields into its state. */
export function relationshipsOf(screen: RelationshipScreen) {
  const load = async () =>
    screen.setState({ relationships: await fetchRelationships(screen.props.makeAPICall) });
  return {
    load,
    /** Call when a field opens. Loads the list again if it was lost. */
    onOpen: () => {
      if (screen.state.relationships?.length !== 0) return;
      screen.setState({ relationships: undefined });
      void load();
    },
  };
}
