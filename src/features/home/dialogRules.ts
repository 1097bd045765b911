import type { HomeConfig } from '../../types/home';
import { isOn } from '../../utils/amounts';

/** Dialogs that have to be shown until the user closes them. */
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

/** Chooses the dialog to show. `isQuiet`: shows only required updates, because the user has just activated a benefit. */
export function chooseDialog(
  config: HomeConfig | undefined,
  isQuiet: boolean,
  due: DueDialog[],
): HomeDialog | undefined {
  if (isOn(config?.update_version)) return 'update';
  if (isQuiet) return undefined;
  const order: HomeDialog[] = ['rating', 'popup', 'news', 'partnerLogin', 'orderReview', 'phone'];
  // The news sheet itself knows which news were already shown. As long as the menu has news, later dialogs aren't shown.
  const isDue = (name: HomeDialog) =>
    name === 'news' ? Boolean(config?.messages_modal?.length) : due.includes(name as DueDialog);
  return order.find(isDue);
}
