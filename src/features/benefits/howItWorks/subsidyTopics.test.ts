/*
 * Checks which topics a user reads for each combination of the two services, and in which order.
 */
import { subsidyTopics } from './subsidyTopics';

test.each([
  [{}, [1, 5], undefined],
  [{ st_refund_service: 1 }, [1, 3, 4, 5], ['reembolso', 2]],
  [{ st_buy_in_store: 1 }, [1, 2, 4, 5], ['PIX', 4]],
  [{ st_buy_in_store: 1, st_refund_service: 1 }, [1, 2, 3, 4, 5], ['PIX e reembolso', 4]],
] as const)('a user with %j reads the topics %j', (user, ids, important) => {
  const topics = subsidyTopics(user);
  expect(topics.map(({ id }) => id)).toEqual(ids);
  const items = topics.find(({ id }) => id === 4)?.items;
  // Removing the fixed beginning of the second item leaves the services' names. The length shows
  // whether the two PIX warnings are present: 4 items with them, 2 without.
  expect(
    items && [items[1].replace('O envio da nota fiscal é obrigatório para compras com ', ''), items.length],
  ).toEqual(important);
});
