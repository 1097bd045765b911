import { Text } from '../../../components/uiKit';
import type { Order } from '../../../types/orders';

/** Status 26: the quote of a compounded medicine waits for an answer. Holds the place of a page that isn't written yet. */
export const AwaitingConfirm = (_: { order: Order }) => <Text center>AwaitingConfirm</Text>;
