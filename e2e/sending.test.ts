import { expect, test } from 'vitest';
import { holdRequest, inFront, useApp, type App } from './app';
import { followLink } from './navigator';

const openApp = useApp();

/** Without those that sign in. */
const mailsOf = ({ gateway }: App) => gateway.store.mails.filter(({ link }) => !link);
const textField = ({ page }: App) => page.getByRole('textbox', { name: 'Email Text' });
const sendButton = ({ page }: App) => page.getByTestId('send-or-resend-button').getByRole('button');
const isBack = ({ page }: App) =>
  inFront(page, 'quote-details-screen').getByRole('button', { name: 'Resend' }).waitFor();

/** The first quote that wasn't sent. */
async function openQuote({ page, gateway }: App) {
  await page.getByTestId('tab-office').click();
  await page.getByRole('button', { name: 'Quotes' }).click();
  await page.getByTestId('quote-card').first().click();
  const tag = await inFront(page, 'quote-details-screen').getByText(/^#/).innerText();
  return gateway.store.quotes.find(({ quoteNumber }) => `#${quoteNumber}` === tag)!;
}

test('a quote goes once, with another paper, to two customers and in the own words', async () => {
  const app = await openApp({ flags: { requestFeedback: false } });
  const { page, gateway, press } = app;
  const quote = await openQuote(app);
  const [certificate] = gateway.store.certificates;
  Object.assign(certificate, { contact: quote.contact, sentAt: null });
  const other = gateway.store.customers.find(
    ({ contact }) => contact.emailAddress && contact !== quote.contact,
  )!.contact;

  await sendButton(app).click();
  await page.getByRole('checkbox', { name: 'Send this certificate' }).first().click();
  await press('Next');
  await expect
    .poll(() => textField(app).inputValue())
    .toContain(`Hello ${quote.contact!.fullName},`);
  await press('Add Recipient');
  await inFront(page, 'select-contact-screen').getByText(other.fullName).click();
  await expect.poll(() => textField(app).inputValue()).toMatch(/^Hello \n/);
  await textField(app).fill('Here you are');

  gateway.delay('SendAttachmentsAsEmail', 500);
  await page.getByRole('button', { name: 'Send as Email' }).dblclick();
  await isBack(app);
  expect([quote.sentAt, certificate.sentAt]).not.toContain(null);

  const [mail, ...more] = mailsOf(app);
  expect(more).toEqual([]);
  expect(mail.to.toSorted()).toEqual([quote.contact!.emailAddress, other.emailAddress].toSorted());
  const [words, ...links] = mail.text.split('\n');
  expect(words).toBe('Here you are');
  const pdfs = await Promise.all(links.map(async (link) => (await fetch(link)).text()));
  expect(pdfs.map((pdf) => pdf.slice(0, 5))).toEqual(['%PDF-', '%PDF-']);
  expect(pdfs[0]).toContain(quote.lineItems[0].description.slice(0, 12));

  const unsent = gateway.store.quotes.filter(({ sentAt }) => !sentAt).length;
  await press('Back');
  await page.getByRole('tab', { name: `Unsent ${unsent}` }).waitFor();
});

test('nothing reads "Sent" that may not have gone, and no email goes twice unasked', async () => {
  const app = await openApp({ flags: { requestFeedback: false } });
  const { page, gateway, press, answer } = app;
  const quote = await openQuote(app);
  await sendButton(app).click();
  await press('Next');
  await textField(app).fill('Here you are');

  gateway.refuse('SendAttachmentsAsEmail', { times: 1 });
  await press('Send as Email');
  await page.getByText('Could not send the email').waitFor();

  gateway.drop('SendAttachmentsAsEmail');
  await press('Send as Email');
  await page.getByText('No answer. The email may have gone').waitFor();
  expect([mailsOf(app).length, quote.sentAt]).toEqual([1, null]);

  // Also after the phone has ended the app.
  await page.goto(gateway.url);
  await openQuote(app);
  await sendButton(app).click();
  await press('Next');
  await press('Send as Email');
  await answer('Cancel', 'Send again?');
  expect(mailsOf(app)).toHaveLength(1);

  // The connection breaks before the gateway hears that the quote has gone.
  gateway.refuse('MarkQuoteAsSent', { status: 0, times: 3 });
  await press('Send as Email');
  await answer('Send again');
  await page.getByText('Success').waitFor();
  expect([mailsOf(app).length, quote.sentAt]).toEqual([2, null]);
  const reconnect = () => page.evaluate(() => dispatchEvent(new Event('online')));
  await expect.poll(() => reconnect().then(() => quote.sentAt)).not.toBeNull();
  await isBack(app);

  // The phone ends the app before the gateway has heard it.
  quote.sentAt = null;
  gateway.delay('MarkQuoteAsSent', 60_000);
  await sendButton(app).click();
  await press('Next');
  await press('Send as Email');
  await page.getByText('Success').waitFor();
  gateway.allow();
  await page.goto(gateway.url);
  await expect.poll(() => quote.sentAt).not.toBeNull();
});

test('an email is kept for these files alone, text and recipients together, until they have gone', async () => {
  const app = await openApp({ flags: { requestFeedback: false } });
  const { page, gateway, press } = app;
  const quote = await openQuote(app);
  Object.assign(gateway.store.certificates[0], { contact: quote.contact });
  const other = gateway.store.customers.find(
    ({ contact }) => contact.emailAddress && contact !== quote.contact,
  )!.contact;
  await sendButton(app).click();
  await press('Next');
  await press('Add Recipient');
  await inFront(page, 'select-contact-screen').getByText(other.fullName).click();
  await textField(app).fill('Here you are');
  await followLink(page, gateway.store.jobs[0].id);
  const expectText = (text: RegExp) => expect.poll(() => textField(app).inputValue()).toMatch(text);

  await page.getByTestId('tab-office').click();
  await sendButton(app).click();
  const certificate = page.getByRole('checkbox', { name: 'Send this certificate' }).first();
  await certificate.click();
  await press('Next');
  await expectText(/^Hello .*\n\nPlease find attachments/);
  await press('Back');
  await certificate.click();
  await press('Next');
  await expectText(/^Here you are$/);
  await press('Send as Email');
  await isBack(app);
  const addresses = [quote.contact!.emailAddress, other.emailAddress];
  expect(mailsOf(app).at(-1)!.to.toSorted()).toEqual(addresses.toSorted());

  await press('Resend');
  await press('Next');
  await expectText(/^Hello .*\n\nPlease find attachment for/);
});

test('shared files count as sent, those of a dismissed share sheet do not', async () => {
  const app = await openApp({ flags: { requestFeedback: false } });
  const { page, press } = app;
  const quote = await openQuote(app);
  await sendButton(app).click();
  await press('Next');
  await page.evaluate(() => {
    const shared: string[] = [];
    const share = async ({ text }: { text: string }) => {
      if (shared.push(text) === 1) throw new DOMException('', 'AbortError');
    };
    Object.assign(window, { shared });
    Object.defineProperty(navigator, 'share', { value: share });
  });
  const readShared = () => page.evaluate(() => (window as { shared?: string[] }).shared!);

  await press('Share');
  await expect.poll(readShared).toHaveLength(1);
  expect(quote.sentAt).toBeNull();
  await press('Share');
  await isBack(app);
  expect(quote.sentAt).not.toBeNull();
  expect((await readShared())[1]).toMatch(/\n\nQuote\nhttp\S+\.pdf\n\n/);
});

test('files without a link are told of, and stay unsent', async () => {
  const app = await openApp({ flags: { requestFeedback: false } });
  const { page, gateway, press, answer } = app;
  const quote = await openQuote(app);
  const others = gateway.store.certificates.slice(0, 2);
  for (const each of others) Object.assign(each, { contact: quote.contact, sentAt: null });
  await sendButton(app).click();
  const certificates = page.getByRole('checkbox', { name: 'Send this certificate' });
  await certificates.nth(0).click();
  await certificates.nth(1).click();
  await press('Next');

  await page.evaluate(() =>
    Object.defineProperty(navigator, 'share', { value: async () => undefined }),
  );
  await page.route('**/graphql', async (route) => {
    const response = await route.fetch();
    const body = await response.text();
    const withOneLink = body.replace(/("attachments":\[\{[^}]*\})[^\]]*/, '$1');
    await route.fulfill({ response, body: withOneLink });
  });
  const sentAt = () => [quote, ...others].map((each) => each.sentAt);
  await press('Share');
  await page.getByText('Only 1 of 3 files can be shared now.').waitFor();
  await answer('Cancel');
  expect(sentAt()).toEqual([null, null, null]);
  await press('Share');
  await answer('Share');
  await isBack(app);
  expect(sentAt()).toEqual([expect.any(String), null, null]);
});

test('where "Next" was nothing sends an email that nobody has read', async () => {
  const app = await openApp();
  const { page, press } = app;
  await openQuote(app);
  await sendButton(app).click();
  const sizes = [
    { width: 360, height: 640 },
    { width: 393, height: 852 },
    { width: 412, height: 915 },
  ];
  const resize = async (size: (typeof sizes)[number]) => {
    await page.setViewportSize(size);
    await page.waitForFunction((height) => innerHeight === height, size.height);
  };
  const ends: number[] = [];
  for (const size of sizes) {
    await resize(size);
    const { y, height } = (await page.getByTestId('next-button').boundingBox())!;
    ends.push(y + height);
  }

  // From the lowest window on: the text fills a higher one a moment after that has grown.
  await resize(sizes[0]);
  await press('Next');
  await textField(app).waitFor();
  const send = page.getByTestId('send-as-email-button');
  for (const [at, size] of sizes.entries()) {
    await resize(size);
    await expect.poll(async () => (await send.boundingBox())!.y).toBeGreaterThanOrEqual(ends[at]);
  }
});

test('a preview or a share sheet that comes late opens over no other page', async () => {
  const app = await openApp();
  const { page, press } = app;
  const quote = await openQuote(app);
  await page.evaluate(() =>
    Object.defineProperty(navigator, 'share', {
      value: async () => document.body.append('Shared'),
    }),
  );
  const releasePreview = await holdRequest(page, 'GenerateQuotePdf');
  const pdf = page.waitForResponse(/\.pdf$/);
  await press('Preview');
  await sendButton(app).click();
  releasePreview();
  await pdf;
  await press('Next');

  const releaseLinks = await holdRequest(page, 'GenerateAttachmentsPdf');
  const links = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('GenerateAttachmentsPdf')),
  );
  await press('Share');
  await press('Back');
  releaseLinks();
  await links;
  await press('Next');
  expect(await page.getByText('Shared').count()).toBe(0);
  expect(quote.sentAt).toBeNull();
});
