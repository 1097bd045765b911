import { MyCards as CardList } from './shared/MyCards';

/** The account's cards. Checkouts open the same list in a window. */
export const MyCards = () => <CardList />;
