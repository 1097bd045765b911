/*
 * Answers the request actions of the catalogue and community slices: each saga calls the price
 * community service and puts the result, or a failure, back into the slice that asked. Searches
 * that depend on the region first read the chosen delivery place from the state. Errors are caught
 * within each saga that calls the service, so a failed request ends in an action rather than in an
 * uncaught error. Only the category names are stored without any request.
 */
import { call, put, select } from 'redux-saga/effects';
import * as community from '../services/priceCommunity';
import type { DeliveryChoice } from '../types/delivery';
import { Creators as ColaborationActions } from './communityColaboration';
import { Creators as CommentsActions } from './communityComments';
import { Creators as LikesActions } from './communityLikes';
import { Creators as RakingActions } from './communityRaking';
import { Creators as DosageActions } from './dosage';
import { Creators as GenericsActions } from './genericMedicines';
import { Creators as PresentationActions } from './presentation';
import { Creators as SearchActions } from './promotionsSearch';
import { Creators as QtdOrderActions } from './qtdOrder';
import type { RootState } from './rootReducer';

const FAILED = 'Erro ao buscar dados da API';
/**
 * For a search that was answered with an empty list, as opposed to `FAILED`, which stands for a
 * request that went wrong.
 */
const NOT_FOUND =
  'Infelizmente não conseguimos encontrar informações do remédio que você pesquisou. No entanto, nossa equipe está trabalhando na identificação deste medicamento. Caso você seja um usuário cadastrado, logo lhe enviaremos informações sobre a inclusão deste remédio. Obrigado.';

/** A response of the main service; `dd` holds the results. */
interface Reply {
  dd: Record<string, unknown>[];
  [field: string]: unknown;
}

/**
 * Used as a selector inside the sagas' `try` blocks. If no place is chosen, the error is thrown at
 * their `yield select`, so they report `FAILED` without calling the service.
 */
const deliveryPlace = (state: RootState) => {
  if (!state.persistedCart.delivery) throw new Error('No delivery place is chosen');
  return state.persistedCart.delivery;
};

/**
 * Turns the list into an object that maps each id to its group name. If an id occurs twice, the
 * later name wins.
 */
export function* getCategories({ payload }: ReturnType<typeof SearchActions.getCategories>) {
  const names = payload.categories.map(({ id, no_category_group }) => [id, no_category_group]);
  yield put(SearchActions.setCategories(Object.fromEntries(names)));
}

export function* getDosage({ payload }: ReturnType<typeof DosageActions.getDosageRequest>) {
  try {
    const { uf }: DeliveryChoice = yield select(deliveryPlace);
    const reply: Reply = yield call(community.fetchDosages, uf, payload.term);
    // Results come without an id, so their position serves as one: the first strength gets 0. It
    // identifies a result only within this reply. If `dd` is missing, `map` throws and the search
    // ends with `FAILED`.
    const dd = reply.dd.map(({ cc }, id) => ({ id, cc }));
    yield put(
      dd.length
        ? DosageActions.getDosageSuccess({ ...reply, dd })
        : DosageActions.getDosageFailure(NOT_FOUND),
    );
  } catch {
    yield put(DosageActions.getDosageFailure(FAILED));
  }
}

export function* getPresentation({ payload }: ReturnType<typeof PresentationActions.getPresentationRequest>) {
  try {
    const { uf }: DeliveryChoice = yield select(deliveryPlace);
    const reply: Reply = yield call(community.fetchPresentations, uf, payload.nm, payload.cc);
    // Moves `forma` to `cc`, so that forms have the same shape as the strengths in `getDosage`;
    // `mp` is kept, and other fields of a result are dropped.
    const dd = reply.dd.map(({ forma, mp }, id) => ({ id, cc: forma, mp }));
    yield put(
      dd.length
        ? PresentationActions.getPresentationSuccess({ ...reply, dd })
        : PresentationActions.getPresentationFailure(NOT_FOUND),
    );
  } catch {
    yield put(PresentationActions.getPresentationFailure(FAILED));
  }
}

export function* getGenericMedicines({
  payload,
}: ReturnType<typeof GenericsActions.getGenericMedicinesRequest>) {
  try {
    const { uf }: DeliveryChoice = yield select(deliveryPlace);
    // `dd` may be missing here. Only a list that is present and empty means that there are no
    // generics; a reply without one is stored as a success, unchanged.
    const reply: Partial<Reply> = yield call(community.fetchGenerics, uf, payload.medicineId);
    yield put(
      reply.dd?.length === 0
        ? GenericsActions.getGenericMedicinesFailure('Este medicamento não possui genéricos.')
        : GenericsActions.getGenericMedicinesSuccess(reply),
    );
  } catch {
    yield put(GenericsActions.getGenericMedicinesFailure(FAILED));
  }
}

export function* getCommunityRaking() {
  try {
    // The inner `yield` runs first: its response becomes the argument of the success action, which
    // the outer one dispatches. If the call throws, no success is put.
    yield put(RakingActions.getSuccess(yield call(community.fetchRanking)));
  } catch {
    yield put(RakingActions.getFailure(FAILED));
  }
}

export function* getCommunityComments({ payload }: ReturnType<typeof CommentsActions.getRequest>) {
  try {
    yield put(CommentsActions.getSuccess(yield call(community.fetchComments, payload.item.idpav)));
  } catch {
    yield put(CommentsActions.getFailure(FAILED));
  }
}

export function* getCommunityColaboration() {
  try {
    const place: DeliveryChoice = yield select(deliveryPlace);
    // Passes the whole place, not just its `uf` as the medicine searches do.
    yield put(ColaborationActions.getSuccess(yield call(community.fetchReportedPrices, place)));
  } catch {
    yield put(ColaborationActions.getFailure(FAILED));
  }
}

export function* getCommunityLikes({ payload }: ReturnType<typeof LikesActions.getRequest>) {
  try {
    yield put(LikesActions.getSuccess(yield call(community.fetchLikes, payload.idpav)));
  } catch {
    yield put(LikesActions.getFailure(FAILED));
  }
}

export function* likeColaboration({ payload }: ReturnType<typeof ColaborationActions.likeGetRequest>) {
  try {
    yield call(community.likePrice, payload.item.idpav);
    // The success carries no data, and the reported prices aren't fetched again here.
    yield put(ColaborationActions.likeGetSuccess());
  } catch {
    yield put(ColaborationActions.likeGetFailure());
  }
}

export function* deslikeColaboration({ payload }: ReturnType<typeof ColaborationActions.deslikeGetRequest>) {
  try {
    yield call(community.unlikePrice, payload.item.idpav);
    // Taking a like back ends with the same two actions as giving one, so a reducer can't tell
    // from them which of the two was requested.
    yield put(ColaborationActions.likeGetSuccess());
  } catch {
    yield put(ColaborationActions.likeGetFailure());
  }
}

export function* newComment({ payload }: ReturnType<typeof CommentsActions.requestComment>) {
  try {
    // The service's answer isn't used. To show the new comment, the list has to be requested again
    // through `getCommunityComments`.
    yield call(community.postComment, payload.idUser, payload.idAvalicao, payload.comment);
    yield put(CommentsActions.successComment());
  } catch {
    yield put(CommentsActions.failureComment());
  }
}

export function* getQtdOrderSaga() {
  try {
    yield put(QtdOrderActions.setQtdOrder(yield call(community.fetchOrderCount)));
  } catch {
    // There is no failure action for the count: an error replaces an earlier number with 0, which
    // looks the same as having no orders.
    yield put(QtdOrderActions.setQtdOrder(0));
  }
}
