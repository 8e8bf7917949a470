/*
 * Checks how overlapping visitor searches share work, by counting the requests that create a
 * visitor and reading the one stored.
 */
import { configureBookings } from '~/src/testing/bookings';
import { accepted } from '~/src/testing/parking';
import { maria, signIn } from '~/src/testing/userAccounts';
import { wire } from '~/src/testing/wire';
import { appStore } from '@/store/appStore';
import { QUVAActions, QUVASelectors } from '@/store/quva/quvaSlice';

import { quvaThunks } from './quvaThunks';

const { dispatch, getState } = appStore;
const created = () => wire.requests('/create_visitor');

beforeEach(() => {
  configureBookings();
  signIn();
  dispatch(QUVAActions.setVisitor(null));
  // An empty list holds no uuid, so each search finds nobody and goes on to create the visitor if
  // allowed.
  wire.on('GET', /fetch_visitor/, accepted([]));
  wire.on('POST', '/create_visitor', accepted({ uuid: 'v1', email: maria.email }));
});

test('a visitor who is only looked up is not made known, but whoever needs them meanwhile gets them', async () => {
  await dispatch(quvaThunks.fetchVisitor(maria, false));
  expect(created()).toHaveLength(0);
  // Deliberately not awaited: the next call must not settle for this running search, which would
  // create nobody.
  const lookUp = dispatch(quvaThunks.fetchVisitor(maria, false));
  await dispatch(quvaThunks.fetchVisitor(maria));
  await lookUp;
  expect(QUVASelectors.visitor(getState())?.uuid).toBe('v1');
});

test('calls that meet make a new visitor known once', async () => {
  await Promise.all([dispatch(quvaThunks.fetchVisitor(maria)), dispatch(quvaThunks.fetchVisitor(maria))]);
  // Two separate searches would have sent two create requests.
  expect(created()).toHaveLength(1);
});
