import { MyCards as CardList } from './shared/MyCards';

/** The screen with the user's cards. Checkouts show the same list in a window. */
export const MyCards = () => <CardList />;
