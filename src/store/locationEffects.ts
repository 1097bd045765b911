import { call, put } from 'redux-saga/effects';
import { geoLocation, offerPosition } from '../services/position';
import type { Position } from '../types/user';
import { Creators as LocationActions } from './location';

/** Reads the phone's position. If the user has refused the permission, reading it fails. */
export function* getUserLocation() {
  try {
    yield call(() => offerPosition().catch(() => undefined));
    const position: Position = yield call(geoLocation);
    yield put(
      position.lat
        ? LocationActions.onSuccessUserLocation(position)
        : LocationActions.onErrorUserLocation('Ocorreu um erro ao pegar localização'),
    );
  } catch (cause) {
    yield put(LocationActions.onErrorUserLocation((cause as Error).message));
  }
}
