/*
 * Keeps the number of the user's orders, which starts at 0 and is replaced when GET_QTD delivers a
 * new one.
 */
import type { ActionOf } from './actions';

export const Types = { GET_REQUEST: 'qtdOrder/GET_REQUEST', GET_QTD: 'qtdOrder/GET_QTD' } as const;

export interface QtdOrderState {
  /** How many orders the user has. */
  qtd: number;
}

const initialState: QtdOrderState = { qtd: 0 };

export const Creators = {
  getQtdRequest: (qtd?: number) => ({ type: Types.GET_REQUEST, payload: { qtd } }),
  setQtdOrder: (qtd: number) => ({ type: Types.GET_QTD, payload: { qtd } }),
};

export default function qtdOrder(
  state: QtdOrderState = initialState,
  action: ActionOf<typeof Creators>,
): QtdOrderState {
  // GET_REQUEST changes nothing here, even when it carries a `qtd`: the old number stays until
  // `setQtdOrder`.
  return action.type === Types.GET_QTD ? { ...state, qtd: action.payload.qtd } : state;
}
