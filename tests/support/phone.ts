import assert from 'node:assert/strict';
import { join } from 'node:path';
import type { Page, Route } from 'playwright-core';
import type { RouteName } from '../../core/navigation/index.ts';
import type { ParamsArgument } from '../../core/navigation/types.ts';
import { startSchool } from '../../school/server.ts';
import { openWindow } from './browser.ts';
import { openRoute } from './openRoute.ts';
import { signIn } from './student.ts';
import { serveClient } from './webClient.ts';

interface Options {
  os?: 'android' | 'ios';
  wechat?: 'yes' | 'refuses';
  /** What WeChat and Alipay do with a payment, where they don't just make it. */
  pays?: 'no' | 'silently';
  /** Wi-Fi, where it isn't this. */
  network?: 'cellular';
  width?: number;
  height?: number;
  /** The name of a page of components, shown in place of the client. */
  show?: string;
}

/** What the phone's own bars cover, in points. */
const edges = { android: { top: 24, bottom: 24 }, ios: { top: 20, bottom: 0 } };

/** Longer than a double tap takes, in ms. */
const doubleTap = 350;
const gallery = join(import.meta.dirname, '../../.build/gallery');

/** Runs in the page: a token or a password on the console counts as an error. */
function watchConsole() {
  for (const level of ['log', 'info', 'warn', 'error'] as const) {
    const write = console[level];
    console[level] = (...written: unknown[]) => {
      write(...written);
      setTimeout(() => {
        const text = written.map((part) => String(part) + JSON.stringify(part)).join(' ');
        if (/(access|refresh)\.\d+\.\d+|abc123/.test(text)) throw new Error(`A secret on the console: ${text}`);
      });
    };
  }
}

/** Runs in the page: a button within a button counts as an error, as a screen reader doesn't get to it. */
function watchButtons() {
  const watcher = new MutationObserver(() => {
    const inner = document.querySelector('button button');
    if (!inner) return;
    watcher.disconnect();
    throw new Error(`A button within a button: ${inner.getAttribute('aria-label') ?? inner.textContent}`);
  });
  watcher.observe(document, { childList: true, subtree: true });
}

/** A browser that plays a phone with the client on it, and a school of its own for it. */
export async function startPhone({
  os = 'android',
  wechat,
  pays,
  network,
  width = 375,
  height = 667,
  show,
}: Options = {}) {
  const school = await startSchool({ port: 0 });
  const client = await serveClient(school.port, show ? gallery : undefined);
  const { context, close } = await openWindow({
    viewport: { width, height },
    deviceScaleFactor: 2,
    hasTouch: true,
    locale: 'zh-CN',
  });
  context.setDefaultTimeout(15_000);
  await context.addInitScript(watchConsole);
  await context.addInitScript(watchButtons);
  const page: Page = await context.newPage();
  // A browser keeps no edge for itself, a phone does.
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets: edges[os] });
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(String(error)));
  const query = new URLSearchParams({
    ...(os === 'ios' && { os }),
    ...(wechat && { wechat }),
    ...(pays && { pays }),
    ...(network && { network }),
    ...(show && { show }),
  });
  const address = `${client.address}/?${query}`;
  const shown = (text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true });
  const labelled = (name: string | RegExp) => page.getByLabel(name, { exact: true }).filter({ visible: true });

  const back = () => page.keyboard.press('Escape');
  const swipeBack = () => page.keyboard.press('Shift+Escape');

  return {
    page,
    /** What can be seen with just that text, or with that label. */
    shown,
    labelled,
    address,
    school,
    /** Starts the client, as a tap on its icon does. What it stored stays. */
    open: () => page.goto(address),
    /** The student on another phone, see `student.ts`. */
    signIn: (userPhone: string) => signIn(school.port, userPhone),
    /**
     * Starts the client of a student who has used it before: signed in, with a major. With a route, that lies open over
     * the home tabs.
     */
    async openAs<N extends RouteName>(
      userPhone: string,
      majorId: number,
      ...[routeName, params]: [] | [N, ...ParamsArgument<N>]
    ) {
      const { stored } = await signIn(school.port, userPhone);
      await context.addInitScript((entries) => {
        // A document's frame has no storage.
        if (location.protocol !== 'http:' || !window.localStorage || localStorage.getItem('isShowPower')) return;
        for (const [key, text] of entries) localStorage.setItem(key, text);
      }, stored(majorId));
      await page.goto(address);
      if (routeName) await page.waitForFunction(openRoute, { routeName, params });
    },
    /** As fast as a double tap, the second of two taps would count for nothing. */
    async tap(text: string) {
      await page.waitForTimeout(doubleTap);
      await shown(text).first().click();
    },
    /** Has an SMS code sent: slides the piece of the picture into its gap. */
    async getCode(said = '手机验证码已发送！') {
      await this.tap('获取验证码');
      const knob = page.getByLabel('滑块').filter({ visible: true });
      await knob.locator('img').first().waitFor();
      await page.waitForTimeout(500);
      const box = await knob.boundingBox();
      assert(box);
      await page.mouse.move(box.x + 20, box.y + 20);
      await page.mouse.down();
      await page.mouse.move(box.x + 140, box.y + 20, { steps: 6 });
      await page.mouse.up();
      await this.see(said);
    },
    see: (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor(),
    /** The arrow in the header. */
    async goBack() {
      await page.waitForTimeout(doubleTap);
      await page.getByLabel('返回').filter({ visible: true }).last().click();
    },
    /** What a student does whose sign-in another phone has taken. */
    async signInAgain(userPhone: string) {
      await this.see('您已被迫下线');
      await this.tap('确认');
      await this.signInByPassword(userPhone);
    },
    /** On the sign-in page. */
    async signInByPassword(userPhone: string, password = 'abc123') {
      await labelled('请输入手机号').first().fill(userPhone);
      await labelled('请输入密码').first().fill(password);
      await this.tap('已阅读并同意');
      await this.tap('登录');
    },
    /** Ends a test, and confirms that. */
    async handIn() {
      await this.tap('交卷');
      await this.tap('立即交卷');
    },
    /** Chooses pictures, by the names of some that the school has, for the button with that label. */
    async pickPictures(label: string, ...names: string[]) {
      const [chooser] = await Promise.all([page.waitForEvent('filechooser'), labelled(label).click()]);
      await chooser.setFiles(names.map((name) => `school/files/articles/${name}.png`));
    },
    /** Android's back button. */
    back,
    swipeBack,
    /** Back as the phone itself leads: Android's button, an iPhone's swipe. */
    leave: os === 'ios' ? swipeBack : back,
    /** Another app comes in front, then the client again. */
    leaveAndReturn: () =>
      page.evaluate(() => {
        for (const state of ['hidden', 'visible']) {
          Object.defineProperty(document, 'visibilityState', { configurable: true, get: () => state });
          document.dispatchEvent(new Event('visibilitychange'));
        }
      }),
    /** Drags the page to the left, to see what comes next; to the right, what came before. */
    async swipeOn(way = -200) {
      await page.mouse.move(190 - way / 2, 200);
      await page.mouse.down();
      await page.mouse.move(190 + way / 2, 200, { steps: 5 });
      await page.mouse.up();
    },
    /** Tells the school how to answer from now on, see `school/`. */
    tell: (order: object) =>
      fetch(`http://localhost:${school.port}/control`, { method: 'POST', body: JSON.stringify(order) }),
    /** Keeps the school's answer to the next request to a path, however slow the machine is, until it is let go. */
    async hold(path: string) {
      const { promise: isFree, resolve: letGo } = Promise.withResolvers<void>();
      const wait = async (route: Route) => {
        const response = await route.fetch();
        await isFree;
        await route.fulfill({ response });
      };
      await page.route(({ pathname }) => pathname.endsWith(path), wait, { times: 1 });
      return async () => {
        const answered = page.waitForResponse((response) => new URL(response.url()).pathname.endsWith(path));
        letGo();
        await answered;
      };
    },
    /** What the client has asked the school and the outside services for, by path or name, where it matches. */
    async asked(wanted: RegExp) {
      const log: { path?: string; service?: string }[] = await (
        await fetch(`http://localhost:${school.port}/log`)
      ).json();
      return log.map(({ path, service }) => path ?? service ?? '').filter((asked) => wanted.test(asked));
    },
    /** Puts the phone away. Whatever its page threw fails the journey. */
    async stop() {
      await close();
      client.stop();
      await school.stop();
      assert.deepEqual(errors, []);
    },
  };
}

export type Phone = Awaited<ReturnType<typeof startPhone>>;
