/*
 * Runs the catalogue and community requests through the real store against local services, from
 * the dispatched action to the state of the slice. A helper dispatches and polls until the slice
 * has settled. The tests share one store, so data loaded by an earlier test is still there in a
 * later one. Faults are added to the local services to make single paths fail.
 */
import { setItem } from '../platform/keyValueStore';
import { store } from '../store';
import { localServices } from '../testing/localServices';
import { Creators as ColaborationActions } from './communityColaboration';
import { Creators as CommentsActions } from './communityComments';
import { Creators as LikesActions } from './communityLikes';
import { Creators as DosageActions } from './dosage';
import { Creators as GenericsActions } from './genericMedicines';
import { Creators as PlaceActions } from './persistedCart';
import { Creators as PresentationActions } from './presentation';
import { Creators as QtdOrderActions } from './qtdOrder';
import type { RootState } from './rootReducer';

const services = localServices();

// Without a delivery place, the requests for strengths, forms, generics and reported prices would
// end as failures before they reach the service.
beforeAll(async () => {
  await setItem('@Saluvia: user_id', '101');
  store.dispatch(PlaceActions.setDelivery({ address_id: 3001, uf: 'SP', lat: -23.5, lng: -46.6, pid: 1 }));
});

/** Dispatches an action, waits for its response, and returns the slice's state. */
async function ask<Slice extends keyof RootState>(slice: Slice, action: { type: string }) {
  // Read before the dispatch, because a reducer runs synchronously and may already have replaced
  // the slice when `dispatch` returns.
  const before = store.getState()[slice];
  store.dispatch(action as never);
  const isAnswered = () => {
    const now = store.getState()[slice] as RootState[Slice] & { loading?: boolean };
    // A changed slice isn't enough, because the request itself may only have set `loading`. A
    // slice without that flag counts as answered at its first change.
    return now !== before && !now.loading;
  };
  // Waits about two seconds at most, in steps of 20 ms; the check after the loop then fails the
  // test instead of letting it hang.
  for (let turn = 0; turn < 100 && !isAnswered(); turn++) await new Promise(next => setTimeout(next, 20));
  expect(isAnswered()).toBe(true);
  return store.getState()[slice];
}

const item = { idpav: 10010 };

test('strengths, forms and generics of a medicine are found by its name, accents and blanks included', async () => {
  const strengths = await ask('dosage', DosageActions.getDosageRequest('Losartana potássica'));
  expect(strengths.data).toMatchObject({ dd: [{ id: 0, cc: '50 mg' }] });
  const forms = PresentationActions.getPresentationRequest({ nm: 'Losartana potássica', cc: '50 mg' });
  // The ids are positions in the list, and `cc` holds the form here, not the strength as in the
  // request.
  expect((await ask('presentation', forms)).data).toMatchObject({
    dd: [{ id: 0, cc: 'Comprimido' }, { id: 1 }, { id: 2 }],
  });
  const generics = await ask('genericMedicines', GenericsActions.getGenericMedicinesRequest(1019));
  expect(generics.data).toMatchObject({
    dd: expect.arrayContaining([expect.objectContaining({ id: 1010 })]),
  });
});

test('an unknown medicine, and one without generics, set an error text and keep the previous data', async () => {
  // Whatever the slice holds by now has to survive the failure, so it is read before the request.
  const { data } = store.getState().dosage;
  const unknown = await ask('dosage', DosageActions.getDosageRequest('Xyz'));
  expect(unknown).toEqual({
    data,
    loading: false,
    error: expect.stringContaining('não conseguimos encontrar'),
  });
  const generics = await ask('genericMedicines', GenericsActions.getGenericMedicinesRequest(1025));
  expect(generics.error).toBe('Este medicamento não possui genéricos.');
});

test('a reported price can be liked and commented on', async () => {
  await ask('communityColaboration', ColaborationActions.likeGetRequest(item));
  await ask('communityComments', CommentsActions.requestComment(101, item.idpav, 'Ainda vale'));
  // Posting doesn't return the list, so the comments are requested again to see the new one.
  const comments = await ask('communityComments', CommentsActions.getRequest(item));
  expect(comments.data).toMatchObject({ dd: [{ ds: 'Ainda vale' }] });
});

test.each([
  ['communityColaboration', ColaborationActions.getRequest(), 'beneficio/precoaoredor'],
  ['communityColaboration', ColaborationActions.deslikeGetRequest(item), 'comunidade/curtir-preco'],
  ['communityLikes', LikesActions.getRequest(item.idpav), 'comunidade/curtidas-preco'],
  ['communityComments', CommentsActions.requestComment(101, item.idpav, ''), 'comunidade/comentario-preco'],
] as const)('%s stops loading when the service fails', async (slice, action, path) => {
  services.current.addFault({ service: 'api', path, status: 500 });
  // The check is inside `ask`, which fails if the slice is still loading at the end.
  await ask(slice, action);
});

test('the number of orders is 0 if the service fails', async () => {
  expect(await ask('qtdOrder', QtdOrderActions.getQtdRequest())).toEqual({ qtd: expect.any(Number) });
  // Makes sure that the count isn't 0 beforehand; otherwise the 0 after the fault would prove
  // nothing.
  expect(store.getState().qtdOrder.qtd).toBeGreaterThan(0);
  services.current.addFault({ service: 'api', path: 'user/qtd-order', status: 500 });
  expect(await ask('qtdOrder', QtdOrderActions.getQtdRequest())).toEqual({ qtd: 0 });
});
