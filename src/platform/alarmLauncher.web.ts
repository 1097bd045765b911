/** In a browser the page itself keeps the alarms, and tells with this event that one went off. */
export function onAlarm(listener: () => void) {
  window.addEventListener('APP_OPENED_BY_ALARM', listener);
  return () => window.removeEventListener('APP_OPENED_BY_ALARM', listener);
}

/** Goes off only while the page stays open. A browser's timer can't wait longer than some 24 days. */
export function setAlarm(_id: string, time: number) {
  const wait = time - Date.now();
  if (wait < 2 ** 31) setTimeout(() => window.dispatchEvent(new Event('APP_OPENED_BY_ALARM')), wait);
}
