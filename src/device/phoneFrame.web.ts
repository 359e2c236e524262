/**
 * `contain` makes the page the window of its sheets, too. A phone's scroll bars take no room: beside a mouse's,
 * a month's days would stand beside their weekdays.
 */
const STYLE = `<style>
  @media (min-width: 500px) {
    html { background: #d9dfee }
    body { width: 430px; margin: 0 auto; background: white; contain: paint }
  }
  @media (pointer: fine) {
    * { scrollbar-width: none }
  }
</style>`;

/** In a computer's window the app stands in the middle, as wide as a phone. */
export const keepPhoneWidth: typeof import('./phoneFrame').keepPhoneWidth = () => {
  document.head.insertAdjacentHTML('beforeend', STYLE);
  const view = window.visualViewport;
  if (!view) return;
  // From here React Native learns how wide its window is. It has looked before, and looks again now.
  Object.defineProperty(view, 'width', { get: () => document.body.clientWidth / view.scale });
  view.dispatchEvent(new Event('resize'));
};
