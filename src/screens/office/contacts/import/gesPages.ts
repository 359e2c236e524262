import { env } from '@/core/env';

export const gesHomePage = `${env.GES_URL}/`;
export const urlGESExport = `${env.GES_URL}/export/properties`;

/**
 * Runs on each page once it has loaded: hands over its text, then fits a page that was made for a desk
 * to the phone. Some of what it looks for may be missing.
 */
export const getInjectedJavaScript = (width: number, isIPhone: boolean) => `try {
  window.ReactNativeWebView.postMessage(document.body.textContent);
  document.head.insertAdjacentHTML('beforeend', ${JSON.stringify((isIPhone ? FIXED_SCALE : '') + toStyle(width))});
} catch {}
true;`;

const FIXED_SCALE =
  '<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">';

// Other services refuse a sign-in inside an app.
const toStyle = (width: number) => `<style>
  [class*="social"], [class*="social"] + hr, nav ~ nav { display: none !important }
  header, header > :nth-child(2), body, main, h1, footer { width: ${width}px !important }
  body { min-width: 0 !important }
  h1 { font-size: 18px !important; text-align: center !important }
  footer > [style] {
    float: none !important;
    margin-left: 0 !important;
    margin-right: 0 !important;
    padding-top: 0 !important;
    text-align: center !important;
  }
</style>`;
