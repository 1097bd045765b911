/**
 * Runs in the page before its own scripts, as text: it may use nothing from outside. Gives the bench `window.bench`.
 * A text stands for what shows exactly it or has it as its label; one that ends with "…" stands for its beginning.
 */
export function installInPage() {
  const elementsOf = text => {
    const isBeginning = text.endsWith('…');
    const words = text.replace(/…$/, '');
    const says = name => `[${name}${isBeginning ? '^' : ''}="${CSS.escape(words)}"]`;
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

  /** The first element in view for the text, looked for with each frame, and where nothing changed, not at all. */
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
    let found;
    while (!found && performance.now() < end) {
      await nextFrame();
      if (isChanged && document.body) elements = [text].flat().flatMap(elementsOf);
      isChanged = false;
      found = elements.find(isFound);
    }
    changes.disconnect();
    return found;
  };
  /** The end of the first frame that shows the text; 0 when it doesn't come in time. */
  const seen = async (text, limitMs) => ((await waitFor(text, limitMs)) ? painted() : 0);

  let frames = 0;
  let since = 0;
  window.bench = {
    seen,
    /** The middle of what the text stands for, after scrolling there; nothing when it doesn't come in time. */
    reach: async (text, limitMs) => {
      const element = await waitFor(text, limitMs, each => each.checkVisibility());
      if (!element) return undefined;
      if (!isInView(element)) element.scrollIntoView({ block: 'center' });
      return middleOf(await waitFor(text, limitMs));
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
    /** `answer` becomes the milliseconds from the next event of this type to the first frame that shows the text. */
    expect: (type, text) => {
      window.bench.answer = new Promise(done =>
        addEventListener(type, event => seen(text, 10_000).then(time => done(time - event.timeStamp)), {
          capture: true,
          once: true,
        }),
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
