import { restartApp } from './updates';

/** An iPhone's application can't close itself: it starts anew, as in a browser. */
export const closeApp = () => {
  restartApp().catch(() => undefined);
};
