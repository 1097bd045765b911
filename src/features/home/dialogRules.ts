import type { HomeConfig } from '../../types/home';
import { isOn } from '../../utils/amounts';

/** Dialogs that stay due until they are closed. */
export type DueDialog = 'rating' | 'popup' | 'partnerLogin' | 'orderReview' | 'phone';
export type HomeDialog = DueDialog | 'update' | 'news';

/** The dialogs that a main menu asks for. */
export function dialogsOf(config: HomeConfig): DueDialog[] {
  const asked: Record<Exclude<DueDialog, 'rating'>, boolean> = {
    popup: Boolean(config.popups?.[0]),
    partnerLogin: isOn(config.st_login_vitacoop_expired),
    orderReview: Boolean(config.requests_evaluation?.[0]),
    phone: isOn(config.st_phone_update),
  };
  return (Object.keys(asked) as (keyof typeof asked)[]).filter(name => asked[name]);
}

/** The one dialog that shows. `isQuiet`: the user has just activated a benefit and isn't to be disturbed. */
export function chooseDialog(
  config: HomeConfig | undefined,
  isQuiet: boolean,
  due: DueDialog[],
): HomeDialog | undefined {
  if (isOn(config?.update_version)) return 'update';
  if (isQuiet) return undefined;
  const order: HomeDialog[] = ['rating', 'popup', 'news', 'partnerLogin', 'orderReview', 'phone'];
  // The sheet of news remembers by itself what it has shown, and nothing comes after it while there are any.
  const isDue = (name: HomeDialog) =>
    name === 'news' ? Boolean(config?.messages_modal?.length) : due.includes(name as DueDialog);
  return order.find(isDue);
}
