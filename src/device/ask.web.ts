import type { Answer } from './ask';

const DIALOG =
  'border:0;border-radius:14px;padding:20px;width:270px;text-align:center;white-space:pre-line;font:16px IBMPlexSans,sans-serif';
// Half a row each: "No" and "Yes" are told apart by a thumb in a glove.
const BUTTON =
  'border:0;background:none;min-width:50%;min-height:48px;padding:10px 0;font:inherit;color:';

/** React Native's own alert does nothing in a browser. */
export const ask: typeof import('./ask').ask = (
  title,
  message = '',
  answers: Answer[] = [{ text: 'OK' }],
) =>
  new Promise<number>((resolve) => {
    const dialog = element('dialog', '', DIALOG);
    dialog.setAttribute('role', 'alertdialog');
    dialog.setAttribute('aria-label', title);
    dialog.append(element('strong', title, ''), element('p', message, 'font-size:14px'));
    answers.forEach(({ text, style }, index) => {
      const button = element(
        'button',
        text,
        BUTTON + (style === 'destructive' ? '#DD2417' : '#0B4ED5'),
      );
      button.onclick = () => dialog.close(String(index));
      dialog.append(button);
    });
    dialog.onclose = () => {
      dialog.remove();
      resolve(dialog.returnValue === '' ? -1 : Number(dialog.returnValue));
    };
    document.body.append(dialog);
    dialog.showModal();
  });

export const closeQuestions: typeof import('./ask').closeQuestions = () =>
  document.querySelectorAll('dialog').forEach((dialog) => dialog.close());

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text: string, style: string) {
  const created = document.createElement(tag);
  created.textContent = text;
  created.style.cssText = style;
  return created;
}
