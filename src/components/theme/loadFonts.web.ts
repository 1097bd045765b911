/** The page itself names the fonts (public/index.html): a browser fetches each font when a text first uses it. */
export const useFirstFonts = () => true;

/** Call after the first paint. */
export async function loadLaterFonts() {
  const sheet = document.createElement('link');
  sheet.rel = 'stylesheet';
  sheet.href = '/fonts/later.css';
  document.head.append(sheet);
}
