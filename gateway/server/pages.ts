import type { Controls } from './controls';
import type { World } from './world';

export const escape = (text: string) =>
  text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

const list = (items: string[], empty: string) =>
  items.length ? `<ul>${items.map((item) => `<li>${item}</li>`).join('')}</ul>` : `<p>${empty}</p>`;

export const createPage = (title: string, content: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
  body { font: 16px/1.5 system-ui; color: #292b2e; max-width: 44rem; margin: 2rem auto; padding: 0 1rem }
  h2 { margin: 2rem 0 0.5rem; font-size: 1.1rem }
  ul { list-style: none; margin: 0; padding: 0 }
  li { padding: 0.5rem 0; border-top: 1px solid #dae0ed }
  a { color: #0b4ed5 }
  button, input { font: inherit; padding: 0.4rem 0.8rem; margin: 0.2rem 0.2rem 0.2rem 0 }
  label { display: inline-block; width: 21rem; overflow-wrap: anywhere }
  small { color: #696c75; display: block }
  .mail { white-space: pre-line; overflow-wrap: anywhere }
  code { font-size: 0.85rem }
</style>
<h1>${title}</h1>
${content}
</html>`;

/** The mailbox, the switches and what the app has sent lately. */
export function createFrontPage(
  { appUrl, store, clock, flags, received }: World,
  controls: Controls,
) {
  const engineers = store.engineers.map(({ fullName, emailAddress, isStaff }) => {
    const link = escape(controls.loginLink(emailAddress));
    const role = isStaff ? ', staff' : '';
    const phoneLink = link.replace(`${appUrl}/`, 'zervio://');
    return `<a href="${link}">Log in as ${escape(fullName)}</a>
      (<a href="${phoneLink}">on a phone</a>)<small>${escape(emailAddress)}${role}</small>`;
  });
  const mails = store.mails.toReversed().map(({ to, subject, text, link }) => {
    const button = link ? ` <a href="${escape(link)}">Open</a>` : '';
    const content = escape(text).replace(/https?:\S+/g, '<a href="$&">$&</a>');
    return `<b>${escape(subject)}</b>${button}<small>to ${escape(to.join(', '))}</small>
      <div class="mail">${content}</div>`;
  });
  const switches = Object.entries(flags).map(
    ([key, isOn]) =>
      `<label><input type="checkbox" ${isOn ? 'checked' : ''}
        onchange="control('setFlags', { ${key}: this.checked })"> ${key}</label>`,
  );
  const operations = received.operations
    .slice(-30)
    .toReversed()
    .map(({ request, name, errors }) => `${request}. ${name} ${escape(errors.join(', '))}`);

  return createPage(
    'Zervio gateway',
    `
<h2>Log in</h2>
${list(engineers, '')}
<h2>Mailbox</h2>
${list(mails, 'No mails yet.')}
<h2>Settings</h2>
<p>It is ${clock.now().toLocaleString('en-GB')}.</p>
<button onclick="control('reset')">Fill anew</button>
<button onclick="control('expireAccessTokens')">Expire access tokens</button>
<button onclick="control('endSessions')">End all sessions</button>
<button onclick="control('publishTerms')">Publish new terms</button>
<form onsubmit="event.preventDefault(); control(event.submitter.value, operation.value, ...JSON.parse(event.submitter.dataset.more))">
  <input name="operation" id="operation" placeholder="Operation, Upload or Pdf" size="30">
  <button value="delay" data-more="[3000]">Delay by 3 s</button>
  <button value="refuse" data-more="[]">Refuse</button>
  <button value="drop" data-more="[]">Lose one answer</button>
  <button value="allow" data-more="[]">Allow again</button>
</form>
<small>The same by HTTP: <code>POST /control/NAME</code> with a JSON list of arguments. Names:
${Object.keys(controls).join(', ')}. What the app has sent: <code>GET /control/received</code>.</small>
<h2>Flags</h2>
${switches.join('\n')}
<h2>Latest operations</h2>
${list(operations, 'None yet.')}
<script>
  const control = async (name, ...args) => {
    const answer = await fetch('/control/' + name, { method: 'POST', body: JSON.stringify(args) });
    if (answer.ok) location.reload();
    else alert(await answer.text());
  };
</script>`,
  );
}
