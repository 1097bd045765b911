/*
 * Keeps each user's viewed products and favorites as two lists in the state, the latest entry
 * first. The user comes from the authorization token and not from the query or body. Adding an
 * entry first drops the user's older one for the same product, so a product appears once per user.
 * `entry` looks up names in the catalogue at reading time, as the lists store ids.
 */
import { findProduct } from './catalogue';
import { tokenUser } from './credentials';
import { done, failure, type Handler, success } from './routes';
import { nextId, type SavedProduct, type State } from './state';

const ownedBy = (list: SavedProduct[], userId: number) => list.filter(({ user_id }) => user_id === userId);

/**
 * A product that the catalogue doesn't know still gives a complete entry, with "-1" texts in place
 * of presentation and form.
 */
const entry = ({ id, ia, pid, created, lat, lng }: SavedProduct) => {
  const product = findProduct(ia);
  return {
    ...{ id, ia, pid, lat, lng },
    dt: created.toLocaleDateString('pt-BR'),
    nm: product?.name ?? '',
    fab: product?.maker ?? '',
    cc: product?.presentation ?? '-1',
    fm: product?.form ?? '-1 -1',
  };
};

const viewedBy = (state: State, userId: number) => done(ownedBy(state.viewed, userId).map(entry));

export const listViewed: Handler = (state, { authorization }) => viewedBy(state, tokenUser(authorization));

/** A product looked at again moves to the top. */
export const addViewed: Handler = (state, { query, authorization }) => {
  const user_id = tokenUser(authorization);
  const ia = Number(query.ia);
  // Viewing without a user or a known product is ignored and still answered as done, whereas
  // `switchFavorite` reports a failure.
  if (!user_id || !findProduct(ia)) return done();
  const others = state.viewed.filter(each => each.user_id !== user_id || each.ia !== ia);
  const view = { id: nextId(state), user_id, ia, pid: Number(query.pid) || 0, created: new Date() };
  state.viewed = [view, ...others];
  return done();
};

export const deleteViewed: Handler = (state, { query, body, authorization }) => {
  const userId = tokenUser(authorization);
  // The id may come in the query or the body. Without one it is `NaN`, which equals no id, so
  // nothing is deleted.
  const id = Number(query.idHistorico ?? body?.idHistorico);
  // Drops an entry when both id and user match, so an id from another user's list changes nothing.
  state.viewed = state.viewed.filter(each => each.id !== id || each.user_id !== userId);
  return viewedBy(state, userId);
};

export const listFavorites: Handler = (state, { authorization }) => {
  const favorites = ownedBy(state.favorites, tokenUser(authorization)).map(entry);
  return success({ favorites: favorites.map(({ id: _, ...favorite }) => favorite) });
};

export const switchFavorite: Handler = (state, { body, authorization }) => {
  const user_id = tokenUser(authorization);
  const ia = Number(body.id_apresentacao);
  if (!user_id || !findProduct(ia)) return failure('Não encontramos este produto.');
  const others = state.favorites.filter(each => each.user_id !== user_id || each.ia !== ia);
  const position = { lat: Number(body.lat) || 0, lng: Number(body.lng) || 0 };
  const favorite = { id: nextId(state), user_id, ia, pid: Number(body.pid) || 0, created: new Date() };
  // `st_ativo` gives the wanted state and doesn't toggle: 1 or "1" puts the product on top, 0 or
  // "0" leaves it removed.
  state.favorites = Number(body.st_ativo) ? [{ ...favorite, ...position }, ...others] : others;
  return success();
};
