// Draws the PNG files in `assets` anew from the SVG files beside them: node scripts/pictures.mjs
import { readdirSync, readFileSync } from 'node:fs';
import { launchBrowser } from './browser.mjs';

const browser = await launchBrowser();

/** The drawing as a square PNG; `size` is its edge in points, `scale` the pixels of one. */
async function draw(drawing, size, { file = drawing, scale = 1, round = 0 } = {}) {
  const page = await browser.newPage({
    viewport: { width: size, height: size },
    deviceScaleFactor: scale,
  });
  const svg = readFileSync(`assets/${drawing}.svg`, 'utf8');
  await page.setContent(
    `<style>body { margin: 0 } svg { display: block; border-radius: ${round}px }</style>${svg}`,
  );
  await page.screenshot({ path: `assets/${file}.png`, omitBackground: true });
  await page.close();
}

await draw('app/icon', 1024);
await draw('app/icon', 64, { file: 'app/favicon', round: 14 });
await draw('app/mark', 1024);
await draw('app/splash', 128, { scale: 4 });

for (const [folder, size] of Object.entries({
  illustrations: 120,
  autobook: 300,
  carousels: 390,
})) {
  const drawings = readdirSync(`assets/${folder}`).filter((file) => file.endsWith('.svg'));
  for (const file of drawings) {
    await draw(`${folder}/${file.replace('.svg', '')}`, size, { scale: 3 });
  }
}

await browser.close();
