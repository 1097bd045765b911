/**
 * Adds `window.bench`, with which the bench watches the page. Runs there before the page's own scripts, and is sent as
 * text, so it can use nothing from outside. A `text` names the elements that show exactly this text or have it as their
 * label; if it ends with "…", only their beginning has to match.
 */
export function installInPage() {
  const elementsOf = text => {
    const isBeginning = text.endsWith('…');
    const words = text.replace(/…$/, '');
    // Skips dialogs, whose label can't be seen.
    const says = name => `[${name}${isBeginning ? '^' : ''}="${CSS.escape(words)}"]:not([aria-modal])`;
    const found = [...document.querySelectorAll(`${says('aria-label')}, ${says('placeholder')}`)];
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { data, parentElement } = texts.currentNode;
      if (isBeginning ? data.startsWith(words) : data === words) found.push(parentElement);
    }
    return found;
  };
  const middleOf = element => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return { x: x + width / 2, y: y + height / 2 };
  };
  /** Whether an element can be seen: hidden and covered screens stay in the document, too. */
  const isInView = element => {
    if (!element.checkVisibility({ opacityProperty: true, visibilityProperty: true })) return false;
    const { x, y } = middleOf(element);
    const top = document.elementFromPoint(x, y);
    return Boolean(top) && (element.contains(top) || top.contains(element));
  };

  /** Returns the time when the current frame is painted, before any other waiting task runs. */
  const painted = () => scheduler.postTask(() => performance.now(), { priority: 'user-blocking' });
  const nextFrame = () => new Promise(requestAnimationFrame);

  /**
   * Returns the first element in view for the text, and when the frame that shows it was painted. Searches a frame only
   * after it is painted, since an earlier search would force a layout, and only if the page has changed.
   */
  const waitFor = async (text, limitMs, isFound = isInView) => {
    const end = performance.now() + limitMs;
    let isChanged = true;
    const changes = new MutationObserver(() => {
      isChanged = true;
    });
    changes.observe(document, {
      subtree: true,
      childList: true,
      characterData: true,
      attributeFilter: ['aria-label'],
    });
    let elements = [];
    let element;
    let time = 0;
    while (!element && time < end) {
      await nextFrame();
      time = await painted();
      if (isChanged && document.body) elements = elementsOf(text);
      isChanged = false;
      element = elements.find(isFound);
    }
    changes.disconnect();
    return { element, time };
  };
  /** Returns when the first frame with the text was painted; 0 if the text doesn't come in time. */
  const seen = async (text, limitMs, isFound) => {
    const { element, time } = await waitFor(text, limitMs, isFound);
    return element ? time : 0;
  };
  /** Whether an element is the logo over a spinner, which any screen may show while it loads. */
  const isLoadingLogo = ({ ariaLabel, parentElement }) =>
    ariaLabel === 'Saluvia' && parentElement.querySelector(':scope > [aria-label="Carregando"]');

  let frames = 0;
  let since = 0;
  window.bench = {
    seen,
    /** Scrolls to the text's element and returns its middle; `undefined` if it doesn't come in time. */
    reach: async (text, limitMs) => {
      const { element } = await waitFor(text, limitMs, each => each.checkVisibility());
      if (!element) return undefined;
      if (!isInView(element)) element.scrollIntoView({ block: 'center' });
      return middleOf((await waitFor(text, limitMs)).element);
    },
    /** Waits until the page hasn't changed for half a second. */
    rest: () =>
      new Promise(done => {
        let timer;
        const changes = new MutationObserver(() => wait());
        const wait = () => {
          clearTimeout(timer);
          timer = setTimeout(() => done(changes.disconnect()), 500);
        };
        changes.observe(document, { subtree: true, childList: true, characterData: true });
        wait();
      }),
    /**
     * Sets `answers` to the milliseconds, for each text, from the next event of this type to the first frame that shows
     * the text in a new element. Elements already in view don't count, nor does the logo of a loading view.
     */
    expect: (type, texts) => {
      const old = texts.flatMap(elementsOf).filter(isInView);
      const isNew = element => isInView(element) && !old.includes(element) && !isLoadingLogo(element);
      const follow = async ({ timeStamp }) => {
        const times = [];
        for (const text of texts) times.push((await seen(text, 10_000, isNew)) - timeStamp);
        return times;
      };
      window.bench.answers = new Promise(done =>
        addEventListener(type, event => done(follow(event)), { capture: true, once: true }),
      );
    },
    countFrames: () => {
      frames = 0;
      since = performance.now();
      const count = () => {
        frames++;
        requestAnimationFrame(count);
      };
      requestAnimationFrame(count);
    },
    frameRate: () => (frames / (performance.now() - since)) * 1000,
  };
}
