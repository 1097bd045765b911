/** A browser lets no page close a tab that its user opened; the application then starts anew. */
export function closeApp() {
  window.close();
  window.location.reload();
}
