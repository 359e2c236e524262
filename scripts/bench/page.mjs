// What a page in the browser measures for `npm run bench`: times are those of the page's own clock.

/** Every page from now on keeps the moment at which the element and its text were drawn. */
export function noteWhenSeen(page, testId) {
  return page.addInitScript((selector) => {
    window.seenAt = new Promise((resolve) => {
      const observer = new MutationObserver(() => {
        if (!document.querySelector(selector)?.textContent) return;
        observer.disconnect();
        // After the next picture.
        requestAnimationFrame(() => setTimeout(() => resolve(performance.now())));
      });
      observer.observe(document, { subtree: true, childList: true, characterData: true });
    });
  }, `[data-testid="${testId}"]`);
}

export async function timeUntilSeen(page, address) {
  await page.goto(address, { waitUntil: 'commit' });
  return page.evaluate(() => window.seenAt);
}

/** From the press to the next picture that differs: what a finger feels. */
export async function answerTo(page, act) {
  await page.evaluate(() => {
    const notePress = () => (window.pressedAt = performance.now());
    addEventListener('pointerup', notePress, { once: true, capture: true });
    window.answeredAt = new Promise((resolve) => {
      const observer = new MutationObserver(() => {
        if (!window.pressedAt) return;
        observer.disconnect();
        requestAnimationFrame(() => resolve(performance.now()));
      });
      observer.observe(document.body, { subtree: true, childList: true, attributes: true });
    });
  });
  await act();
  return page.evaluate(async () => {
    const time = (await window.answeredAt) - window.pressedAt;
    window.pressedAt = undefined;
    return time;
  });
}

/** How long a picture stands at most while something moves. */
export async function longestFrame(page, act) {
  await page.evaluate(() => {
    window.frames = [performance.now()];
    const next = () => window.frames?.push(performance.now()) && requestAnimationFrame(next);
    requestAnimationFrame(next);
  });
  await act();
  return page.evaluate(() => {
    const { frames } = window;
    window.frames = undefined;
    return Math.max(...frames.slice(1).map((time, i) => time - frames[i]));
  });
}
