/*
 * Joins the slices into one state and resets the user's data at sign-out. Each action passes
 * `rootReducer` first, which on SIGNED_OUT cuts the state down to the phone's part, and then the
 * combined reducers, which fill the gaps with their initial states.
 */
import { combineReducers, type Reducer, type UnknownAction } from 'redux';
import { SIGNED_OUT } from '../services/storeLink';
import apiErrors from './apiErrors';
import app, { appOfPhone } from './app';
import appointments from './appointments';
import balance from './balance';
import cart from './cart';
import chat from './chat';
import communityColaboration from './communityColaboration';
import communityComments from './communityComments';
import communityLikes from './communityLikes';
import communityRaking from './communityRaking';
import dosage from './dosage';
import evaluation from './evaluation';
import genericMedicines from './genericMedicines';
import location from './location';
import negotiation from './negotiation';
import persistedCart from './persistedCart';
import prescriptionDrafts from './prescriptionDrafts';
import presentation from './presentation';
import promotionsSearch from './promotionsSearch';
import qtdOrder from './qtdOrder';
import refund from './refund';
import saluClube from './saluClube';
import searchMedicines from './searchMedicines';
import store from './store';
import tutorial from './tutorial';
import user from './user';
import userMyPurchases from './userMyPurchases';

/**
 * Each key becomes the slice's name in the state, and `RootState` is derived from it, so a new
 * slice needs no other entry for its type.
 */
const slices = {
  app,
  user,
  location,
  store,
  promotionsSearch,
  cart,
  persistedCart,
  prescriptionDrafts,
  refund,
  balance,
  negotiation,
  qtdOrder,
  userMyPurchases,
  evaluation,
  chat,
  appointments,
  saluClube,
  tutorial,

  // No screen uses the following slices: medicine data, the price community, and the last error of a service.
  dosage,
  presentation,
  genericMedicines,
  searchMedicines,
  communityRaking,
  communityColaboration,
  communityComments,
  communityLikes,
  apiErrors,
};

export type RootState = { [Slice in keyof typeof slices]: ReturnType<(typeof slices)[Slice]> };

/**
 * The cast replaces the action types inferred from the slices with `UnknownAction`.
 */
const reducers = combineReducers(slices) as unknown as Reducer<RootState, UnknownAction>;

/** The state that belongs to the phone rather than the user. Everything else is reset when the user signs out. */
const ofPhone = ({ location, app }: RootState) => ({ location, app: appOfPhone(app) }) as RootState;

/**
 * `state` is undefined on the first call, hence the check before `ofPhone` reads it. A slice that
 * `ofPhone` leaves out reaches its reducer as undefined, and so its default applies: `refund`, for
 * example, returns to an empty list.
 */
export const rootReducer: typeof reducers = (state, action) =>
  reducers(state && action.type === SIGNED_OUT ? ofPhone(state) : state, action);
