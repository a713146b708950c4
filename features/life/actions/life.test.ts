/*
 * Runs the life actions through the real store against the sample backend, which stands in for the
 * network within the same process. The tests steer that backend with `control`, dispatch an action
 * and compare what the two life slices hold afterwards. The store is one for the whole run, so a
 * test has to set up the state that it compares.
 */
import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import { getInusranceList, riderList, similarPlanList } from './catalogue';
import * as proposals from './proposals';
import { lifeVideoList, videoServerInstrustion, videpVerification } from './video';

// Jest lifts this call above the imports, so the factory loads the backend itself instead of using
// the imported name.
jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));

const { control, signIn } = backend;
const life = () => store.getState().app.life;
const catalogue = () => store.getState().app.lifeJounery;

beforeEach(() => {
  control.reset();
  const session = signIn();
  store.dispatch({ type: 'user:loginSuccess', payload: { data: session } });
  store.dispatch({ type: 'user:setToken', payload: { token: session.token } });
});

test('the catalogue keeps each kind of reply in its place', async () => {
  const insurers = await store.dispatch(getInusranceList());
  const riders = await store.dispatch(riderList(101));
  const similar = await store.dispatch(similarPlanList(101, 1));
  expect(insurers?.detail?.insurers?.length).toBeGreaterThan(1);
  expect(catalogue()).toMatchObject({
    type: 'LIFE_SIMILAR_PLAN_SUCCESS',
    isRequesting: false,
    allInsurancer: insurers,
    riderPlan: riders,
    similarPlan: similar,
  });
  // The insurers' call comes first and is skipped. Ids passed as numbers reach the backend as
  // text.
  expect(control.calls.slice(1).map(({ params }) => params)).toEqual([
    expect.objectContaining({ id: '101' }),
    expect.objectContaining({ id: '101', type: '1' }),
  ]);
  // A failed reload resolves to undefined and leaves the riders of plan 101 in place, although 102
  // was asked for.
  control.fail('riderFeatures');
  expect(await store.dispatch(riderList(102))).toBeUndefined();
  expect(catalogue()).toMatchObject({ isRequesting: false, riderPlan: riders });
});

test('a found document is kept for the recording, an unknown one is not', async () => {
  await store.dispatch(videpVerification(2, 'ABCPK1234F', 'video-2'));
  expect(life()).toMatchObject({
    videoRegest: { ok: 1 },
    document_type: 2,
    document_number: 'ABCPK1234F',
    document_UUID: 'video-2',
  });
  // Null stands for an answer that found nothing, false further down for a request that failed;
  // the document is dropped in both cases.
  await store.dispatch(videpVerification(3, 'LA10'));
  expect(life()).toMatchObject({ videoRegest: null, document_UUID: '', isRequesting: false });
  control.fail('lifeVedioSearch');
  await store.dispatch(videpVerification(3, 'LA11'));
  expect(life()).toMatchObject({ videoRegest: false, document_number: '', isRequesting: false });
});

test('the late answer to an earlier search changes nothing', async () => {
  // Holds back the answer to the first search until `release`, so that the second one overtakes
  // it.
  const release = control.hold('lifeVedioSearch');
  const first = store.dispatch(videpVerification(3, 'LA1'));
  await store.dispatch(videpVerification(3, 'LA2'));
  release();
  expect(await first).toBeUndefined();
  expect(life().document_number).toBe('LA2');
});

// Of four entries the null is dropped, and the times add up as 3 + 7 + 0: a text counts as its
// number, a missing time as 0.
test.each([
  [{ question_list: [{ arriving_time: 3 }, { arriving_time: '7' }, null, { title: 'Hi' }] }, 3, 10],
  [{}, 0, 0],
])('the prompts of %j', async (reply, count, seconds) => {
  // With status 200 this is no failure but a way to put in a reply of one's own.
  control.fail('lifeVideoQuestion', 200, reply);
  await store.dispatch(videoServerInstrustion());
  expect(life().videoInstrustion).toHaveLength(count);
  expect(life()).toMatchObject({ totalVideoTiming: seconds, isRequesting: false });
});

test('a new list of requests takes the place of the last one at once', async () => {
  await store.dispatch(lifeVideoList());
  expect(life().videoList.length).toBeGreaterThan(2);
  control.fail('lifeVideoList');
  // Not awaited yet, so that the next line sees the list already emptied while the request is
  // under way.
  const reload = store.dispatch(lifeVideoList());
  expect(life()).toMatchObject({ videoList: [], isListRequesting: true });
  await reload;
  expect(life()).toMatchObject({ videoList: [], isListRequesting: false });
});

test('a proposal leaves its quote behind', async () => {
  // The stored link loses its dashes, `a-b-c` becoming `abc`, while the id `proposal-41` keeps its
  // own.
  control.fail('lifeSavingCreateProposal', 200, {
    response: { url: 'https://life.example/a-b-c', uuid: 'x' },
  });
  await store.dispatch(proposals.createSavingProposal({}));
  await store.dispatch(proposals.createProtectionProposal({}));
  expect(life()).toMatchObject({
    proposalSaving: { quotes_url: 'https://life.example/abc', uuid: 'x' },
    proposalProtection: { uuid: 'proposal-41', id: 41 },
    isRequesting: false,
  });
  store.dispatch(proposals.resetSavingProposal());
  expect(life().proposalSaving).toBeNull();
});
