import { type Browser, type BrowserContextOptions, chromium } from 'playwright-core';

let browser: Promise<Browser> | undefined;
let open = 0;

/**
 * A window that shares nothing with others but the browser, whose start takes longer than many a journey. It closes when
 * no other window has followed the last.
 */
export async function openWindow(options: BrowserContextOptions) {
  open += 1;
  browser ??= chromium.launch({
    executablePath: process.env.CHROMIUM || '/usr/bin/chromium',
    args: ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--no-first-run'],
  });
  const context = await (await browser).newContext(options);
  async function close() {
    await context.close();
    open -= 1;
    setTimeout(() => {
      if (open) return;
      browser?.then((unused) => unused.close());
      browser = undefined;
    }, 300);
  }
  return { context, close };
}
