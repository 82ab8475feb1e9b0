/** The person at the phone: looks for texts, taps, writes and swipes. */
import { join } from 'node:path';
import { performance } from 'node:perf_hooks';
import { setTimeout as wait } from 'node:timers/promises';
import { root } from '../../scripts/setup.mjs';
import { createEar } from './ear.mjs';
import { isText } from './layout.mjs';
import { network, request } from './network.mjs';
import { draw } from './picture.mjs';
import { isField, isScroll, textOf } from './views.mjs';

const middle = ({ x, y, width, height }) => ({ x: x + width / 2, y: y + height / 2 });
const holds = (box, { x, y }) => x >= box.x && y >= box.y && x < box.x + box.width && y < box.y + box.height;
const clips = ({ node }) => isScroll(node) || node.props.overflow === 'hidden';

/** A box and those that hold it, the smallest first. */
function* around(box) {
  for (let one = box; one; one = one.holder) yield one;
}

/** The view that answers to a touch of this one: itself or one that holds it. */
const answering = (box) =>
  [...around(box)].find(({ node }) => node.handle?.stateNode?.canonical?.currentProps?.onStartShouldSetResponder)?.node
    .tag;

export function createHand(phone) {
  const { screen, controls } = phone;
  const { boxes, emit, stateOf } = phone.views;

  const isSeen = (box, point = middle(box)) =>
    [{ x: 0, y: 0, ...screen }, ...[...around(box.holder)].filter(clips)].every((frame) => holds(frame, point));

  function isNamed({ node }, wanted) {
    const { accessibilityLabel, placeholder } = node.props;
    const names = isText(node)
      ? [textOf(node)]
      : [accessibilityLabel, placeholder, isField(node) && stateOf(node).text];
    return names.some((name) => name && (wanted instanceof RegExp ? wanted.test(name) : name.trim() === wanted));
  }

  const ear = phone.isByEar && createEar(phone);

  /** The views with that text, label or placeholder, the foremost first. */
  const find = (wanted) =>
    ear
      ? ear.find(wanted)
      : boxes()
          .filter((box) => box.width && box.height && isNamed(box, wanted))
          .reverse();

  /** A screen reader gets also to what lies further down a list. */
  const isThere = (wanted) => find(wanted).some((box) => ear || isSeen(box));

  /** What a finger there touches. */
  const touched = (point) =>
    boxes().findLast((box) => {
      const [own, ...outer] = [...around(box)].map(({ node }) => node.props.pointerEvents);
      const isOpen =
        !['none', 'box-none'].includes(own) && !outer.some((each) => each === 'none' || each === 'box-only');
      return isOpen && holds(box, point) && isSeen(box, point);
    });

  async function until(look, what) {
    const end = performance.now() + 15_000;
    while (performance.now() < end) {
      const found = look();
      if (found) return found;
      await wait(25);
    }
    throw new Error(`${what}. The screen says: ${hand.texts().join(' | ').slice(0, 500)}`);
  }

  function finger(node, name, { x, y }) {
    const place = { pageX: x, pageY: y, screenX: x, screenY: y, locationX: x, locationY: y };
    const touch = { identifier: 0, target: node.tag, force: 1, timestamp: performance.now(), ...place };
    const touches = name === 'topTouchEnd' ? [] : [touch];
    emit(node, name, { ...touch, touches, targetTouches: touches, changedTouches: [touch] });
  }

  /** A view of that name, scrolled onto the screen where it is not there. */
  async function reach(wanted, fits = () => true) {
    const seen = () => find(wanted).find((box) => fits(box) && isSeen(box));
    await until(() => find(wanted).some(fits), `“${wanted}” is not there`);
    for (let tries = 0; tries < 20 && !seen(); tries += 1) {
      const first = find(wanted).find(fits);
      const scroller = first && [...around(first.holder)].find(({ node }) => isScroll(node));
      // It may still be on its way.
      if (!scroller) break;
      const [from, to, at] = [middle(scroller), middle(first), stateOf(scroller.node)];
      await controls.scroll(scroller.node, { x: at.x + to.x - from.x, y: at.y + to.y - from.y });
    }
    return until(seen, `“${wanted}” lies outside the screen`);
  }

  /** The phone's own bar that takes a touch there. An iPhone has none at its lower edge. */
  function barAt({ y }) {
    const { top, bottom } = phone.insets;
    const isShown = (hidden) => !boxes().some(({ node }) => node.view === 'RNSScreen' && node.props[hidden]);
    if (y < top && isShown('statusBarHidden')) return 'clock';
    if (phone.os === 'android' && y > screen.height - bottom && isShown('navigationBarHidden')) return 'buttons';
  }

  /** What lies there can be reached only in a list that makes room: it can be scrolled until all of it is above. */
  function isUnderKeyboard(box) {
    const scroller = [...around(box.holder)].find(({ node }) => isScroll(node));
    return phone.keyboardTop < middle(box).y && !scroller?.node.props.automaticallyAdjustKeyboardInsets;
  }

  async function touch(box, what) {
    const point = middle(box);
    const bar = barAt(point);
    if (bar) phone.fault(`“${what}” lies under the phone's ${bar}`);
    if (isUnderKeyboard(box)) phone.fault(`“${what}” lies under the keyboard`);
    const touchable = () => [touched(point)].find((hit) => hit && answering(hit) === answering(box));
    const hit = await until(touchable, `“${what}” lies under “${textOf(touched(point).node).slice(0, 60)}”`);
    finger(hit.node, 'topTouchStart', point);
    await wait(40);
    finger(hit.node, 'topTouchEnd', point);
    await wait(40);
  }

  async function press(box, what) {
    const clicked = !isField(box.node) && ear?.clicked(box);
    if (!clicked) return touch(box, what);
    emit(clicked, phone.os === 'ios' ? 'topAccessibilityTap' : 'topClick');
    await wait(40);
  }

  let tappedAt = 0;
  const hand = {
    os: phone.os,
    screen,
    until,
    /** The client goes on without a network, or has it again. */
    cutOff(isCutOff = true) {
      network.isDown = isCutOff;
    },
    /** Tells the school how to answer from now on, see `school/`. */
    tell: (order) => request({ url: `http://${network.school}/control`, method: 'POST', body: JSON.stringify(order) }),
    /** Draws the screen into `.build`. */
    picture: (name) => draw(phone, join(root, '.build', `${name}-${phone.os}.png`)),
    /** How loud the phone is, from 0 to 1. */
    volume: () => phone.sound.level,
    /** The same of its screen; nothing before the client has set it. */
    brightness: () => phone.brightness,
    /** All texts on the screen; by ear, what is said at each stop. */
    texts: () =>
      ear
        ? ear.texts()
        : boxes()
            .filter((box) => isText(box.node) && isSeen(box))
            .map(({ node }) => textOf(node)),
    see: (wanted) => until(() => isThere(wanted), `“${wanted}” does not appear`),
    /** The phone reads that text out by itself, to who can't see it, and once. */
    async hear(wanted) {
      const times = () => phone.announced.filter((text) => text === wanted).length;
      await until(times, `“${wanted}” is not read out`);
      if (times() > 1) throw new Error(`“${wanted}” is read out ${times()} times`);
    },
    gone: (wanted) => until(() => !isThere(wanted), `“${wanted}” stays`),
    /** As fast as a double tap, the second of two taps would count for nothing. */
    async tap(wanted) {
      await wait(Math.max(0, tappedAt + 350 - performance.now()));
      await press(await reach(wanted), wanted);
      tappedAt = performance.now();
    },
    /** Writes into the field of that label or placeholder. */
    async write(wanted, text) {
      const box = await reach(wanted, ({ node }) => isField(node));
      await touch(box, wanted);
      await controls.write(box.node, text);
    },
    /** By ear, moves a slider one step on. */
    async step(wanted) {
      const { node } = await reach(wanted, ({ node }) => /Slider/.test(node.view));
      const { value = 0, minimumValue = 0, maximumValue = 1 } = node.props;
      // A tenth of the way on an iPhone, a twentieth on Android.
      const way = (maximumValue - minimumValue) / (phone.os === 'ios' ? 10 : 20);
      emit(node, 'topRNCSliderValueChange', { value: Math.min(maximumValue, value + way) });
      await wait(40);
    },
    /** Draws a finger over the screen; without places, as far to the left as it takes to see what comes next. */
    async swipe(from = { x: 300, y: 300 }, to = { x: 80, y: 305 }) {
      const { node } = touched(from);
      finger(node, 'topTouchStart', from);
      for (let part = 0.1; part <= 1; part += 0.1) {
        await wait(16);
        finger(node, 'topTouchMove', { x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part });
      }
      finger(node, 'topTouchEnd', to);
      await wait(60);
    },
    /** Another app comes in front, then the client again. */
    async leaveAndReturn() {
      phone.device('appStateDidChange', { app_state: 'background' });
      await wait(100);
      phone.device('appStateDidChange', { app_state: 'active' });
    },
    /** Android's back button; the iPhone's swipe, or the screen's own arrow where it can't be swiped away. */
    async back() {
      if (phone.os === 'android') await controls.pressBack();
      else if (!(await controls.swipeBack())) await hand.tap('返回');
    },
    find,
    wait,
  };
  return hand;
}
