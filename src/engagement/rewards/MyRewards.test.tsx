/*
 * Takes the rewards page through a series of visits against a test service, from a refused request
 * and a retry to changing tiers and failures.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { openScreen } from '#/app/screenForTests';
import { serviceForTests, signInAsha } from '../../../service/serviceForTests';
import MyRewards from './MyRewards';

const service = serviceForTests();
const path = '/rewards/rewardsApi';

test("loads the customer's current tier on every visit", async () => {
  signInAsha(service());
  const { tell } = await openScreen((props) => <MyRewards {...props} />);
  // Overrides the usual answer for one request only, so it must be set before the focus event that
  // triggers the request.
  const visit = async (answer: object) => {
    service().answer(path, (usual) => ({ ...usual, ...answer }), { times: 1 });
    await tell('focus');
  };
  service().refuse(path, 500, { times: 1 });
  await tell('focus');
  await userEvent.press(await screen.findByText('Try again'));
  await screen.findByText('You are a Gold Tier Member');

  await visit({ status: 'fail', message: '', description: 'Not today.' });
  await screen.findByText('Not today.');
  await visit({ current_class: 'Complimit' });
  await screen.findByText('Benefits');
  await visit({ status: 'fail' });
  await visit({ current_class: 'None' });
  await screen.findByText('You are just 2 transaction away from reaching the Blue tier.');
  // One refused request, one retry and four visits make six; opening the screen adds none.
  expect(service().requests).toHaveLength(6);
});
