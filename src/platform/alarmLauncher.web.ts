/** In a browser the page itself keeps the alarms, and tells with this event that one went off. */
export function onAlarm(listener: () => void) {
  window.addEventListener('APP_OPENED_BY_ALARM', listener);
  return () => window.removeEventListener('APP_OPENED_BY_ALARM', listener);
}
