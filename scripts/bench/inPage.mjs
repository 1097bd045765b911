/**
 * Runs in the page before its own scripts, as text: it may use nothing from outside. Gives the bench `window.bench`.
 * A text stands for what shows exactly it or has it as its label; one that ends with "…" stands for its beginning.
 */
export function installInPage() {
  const elementsOf = text => {
    const isBeginning = text.endsWith('…');
    const words = text.replace(/…$/, '');
    // A window's own name can't be seen.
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
  /** Hidden screens stay in the document, and so do those under the one in front. */
  const isInView = element => {
    if (!element.checkVisibility({ opacityProperty: true, visibilityProperty: true })) return false;
    const { x, y } = middleOf(element);
    const top = document.elementFromPoint(x, y);
    return Boolean(top) && (element.contains(top) || top.contains(element));
  };

  /** The time when the frame being drawn is done, before anything else that waits. */
  const painted = () => scheduler.postTask(() => performance.now(), { priority: 'user-blocking' });
  const nextFrame = () => new Promise(requestAnimationFrame);

  /**
   * The first element in view for the text, and when the frame was painted that shows it. Each frame is looked at after
   * it was painted, for before that the look itself would make the page lay itself out; where nothing changed, not at all.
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
  /** The end of the first frame that shows the text; 0 when it doesn't come in time. */
  const seen = async (text, limitMs, isFound) => {
    const { element, time } = await waitFor(text, limitMs, isFound);
    return element ? time : 0;
  };
  /** The logo over a spinner, which any screen may show until it has come. */
  const isLoadingLogo = ({ ariaLabel, parentElement }) =>
    ariaLabel === 'Saluvia' && parentElement.querySelector(':scope > [aria-label="Carregando"]');

  let frames = 0;
  let since = 0;
  window.bench = {
    seen,
    /** The middle of what the text stands for, after scrolling there; nothing when it doesn't come in time. */
    reach: async (text, limitMs) => {
      const { element } = await waitFor(text, limitMs, each => each.checkVisibility());
      if (!element) return undefined;
      if (!isInView(element)) element.scrollIntoView({ block: 'center' });
      return middleOf((await waitFor(text, limitMs)).element);
    },
    /** Until half a second has passed without a change. */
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
     * `answers` becomes, for each text, the milliseconds from the next event of this type to the first frame that shows
     * it in a new place. What was in view before is no answer, nor is the logo of a loading view.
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
