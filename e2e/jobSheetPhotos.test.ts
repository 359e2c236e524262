import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { useApp, type App } from './app';
import { findBookedJob, openJob } from './jobs';

const openApp = useApp();

const PHOTO = 'gateway/server/pictures/photo.jpg';

async function openPhotos({ press }: App) {
  await press('Go to Job Sheet');
  await press('EDIT Photos');
}

/** The phone may end an app that isn't in front. */
const endInBackground = (page: Page) =>
  page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden', configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  });

test('a photo that can’t be sent stays, through the end of the app, until it is sent', async () => {
  const app = await openApp();
  const { page, gateway, press } = app;
  const job = findBookedJob(gateway, 'repair');
  gateway.fillJobSheet(job.id, 'half');
  await openJob(app, job);
  await openPhotos(app);

  gateway.refuse('Upload', { status: 503 });
  const chooser = page.waitForEvent('filechooser');
  await press('Camera roll');
  const dialog = await chooser;
  await press('Save');
  await page.getByText('Photos: A photo is still being added').waitFor();
  await dialog.setFiles(PHOTO);
  await page.getByRole('button', { name: 'Send again' }).waitFor();
  await page.getByRole('textbox', { name: 'Description of photo 2' }).fill('The leak');
  await press('Save');
  await page.getByText('Photos: A photo hasn’t been sent yet').waitFor();

  await endInBackground(page);
  gateway.allow();
  await page.goto(`${gateway.url}/job/${job.id}`);
  await openPhotos(app);
  await page.getByRole('img', { name: 'Photo 2' }).waitFor();
  await press('Delete photo 1');
  await page.getByLabel('Uploading image').waitFor({ state: 'detached' });
  await press('Save');
  await expect
    .poll(() => job.jobSheet!.report.sections.photos)
    .toEqual({ photos: [{ description: 'The leak', url: expect.stringContaining('/files/') }] });
});
