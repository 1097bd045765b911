import { isOn } from '../utils/amounts';
import { MainApi } from './clients';

/** A message of the marketplace to everybody, which bars the use of the application. */
export type RemoteAlert = {
  title: string;
  /** Marked-up. */
  msg: string;
};

/** The alert now in force, if any. */
export async function getRemoteAlert(): Promise<RemoteAlert | undefined> {
  try {
    const { data } = await MainApi.get('/userv2/modal-alert-info', { outlivesSession: true });
    return isOn(data?.show_alert) ? data : undefined;
  } catch {
    // If the alert can't be loaded, the application stays open to everybody.
  }
}
