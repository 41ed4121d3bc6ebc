import { act } from '@testing-library/react-native';
import { FakeService } from '#/core/transport/fakeServiceForTests';
import { post } from '#/core/transport/request';
import { sendChange } from './changes';
import { PageVisits } from './PageVisits';

/** Simulates a change by another page that was left before the response came. */
export async function invalidateFromLeftPage() {
  const visits = new PageVisits();
  visits.leave();
  const { makeAPICall } = new FakeService({ change: { status: 'success' } });
  await act(() => sendChange(Object.assign(makeAPICall, { visits }), post('change', {})));
}
