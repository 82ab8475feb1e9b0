/**
 * A phone without a screen: gives the client's script what a phone gives it, runs it, and lets one look and tap. It takes
 * over the whole process, whose globals become the phone's.
 */
import { globSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import process from 'node:process';
import vm from 'node:vm';
import { root } from '../../scripts/setup.mjs';
import { openRoute } from '../support/openRoute.ts';
import { createAnimations } from './animations.mjs';
import { readExpoModules, readFlags, readNativeModules } from './contracts.mjs';
import { createControls } from './controls.mjs';
import { installEngine } from './engine.mjs';
import { installExpo } from './expo.mjs';
import { createHand } from './hand.mjs';
import { installNativeModules } from './nativeModules.mjs';
import { network } from './network.mjs';
import { createSound } from './sound.mjs';
import { createViews } from './views.mjs';

const models = {
  android: {
    screen: { width: 360, height: 800, scale: 3, fontScale: 1 },
    insets: { top: 32, right: 0, bottom: 24, left: 0 },
  },
  ios: {
    screen: { width: 393, height: 852, scale: 3, fontScale: 1 },
    insets: { top: 59, right: 0, bottom: 34, left: 0 },
  },
};
/** An Android phone with three buttons, an iPhone with its display zoomed. */
const smallModels = {
  android: {
    screen: { width: 360, height: 640, scale: 3, fontScale: 1 },
    insets: { top: 24, right: 0, bottom: 48, left: 0 },
  },
  ios: {
    screen: { width: 320, height: 568, scale: 2, fontScale: 1 },
    insets: { top: 20, right: 0, bottom: 0, left: 0 },
  },
};

/** An error with the functions it came through, and their lines in the exported script. */
const traced = ({ stack }) =>
  stack
    .split('\n', 5)
    .join('\n')
    .replace(/\(?\S+:(\d+):\d+\)?$/gm, 'line $1');

function createPhone(os, disk, isSmall, isByEar) {
  const callable = new Map();
  const shelf = join(disk, 'stored.json');
  const entries = new Map(JSON.parse(readFileSync(shelf, 'utf8')));
  const phone = {
    os,
    isByEar,
    ...(isSmall ? smallModels : models)[os],
    /** What the client did wrong, each once. */
    faults: new Set(),
    fault: (text) => phone.faults.add(text),
    /** What a real phone has and this one does not play yet. */
    lacks: new Set(),
    lack: (name, given) => phone.lacks.add(`${name}, called with ${JSON.stringify(given)?.slice(0, 200)}`),
    /** What it has read out to who can't see it, besides what he touches. */
    announced: [],
    folder(name) {
      mkdirSync(join(disk, name), { recursive: true });
      return join(disk, name);
    },
    stored: (key) => entries.get(key) ?? null,
    store(key, text) {
      if (text === null) entries.delete(key);
      else entries.set(key, text);
      writeFileSync(shelf, JSON.stringify([...entries]));
    },
    /** Runs a part of the script; on a phone, what it throws would end the client. */
    guard(run) {
      try {
        return run();
      } catch (error) {
        phone.fault(`The client crashed: ${traced(error)}`);
      }
    },
    /** Tells the script of something that the phone did. */
    device: (event, details) => phone.guard(() => callable.get('RCTDeviceEventEmitter')().emit(event, details)),
    register: (name, factory) => callable.set(name, factory),
  };

  const modules = readNativeModules(os);
  const expo = readExpoModules(os);
  phone.flags = readFlags();
  phone.animations = createAnimations(phone);
  phone.sound = createSound(phone);
  installEngine(phone);
  phone.views = createViews(phone);
  installNativeModules(phone, modules);
  installExpo(phone, expo);
  phone.controls = createControls(phone);
  phone.hand = createHand(phone);
  return phone;
}

/** One visit to the client. Whatever went wrong is written, and ends the process with 1. */
export async function play(visit, { os, name, port, disk, isSmall, isByEar, route: [routeName, params] }) {
  const [script] = globSync(join(root, `.build/${os}-script/_expo/static/js/${os}/*.js`));
  const text = readFileSync(script, 'utf8');
  network.school = `localhost:${port}`;
  const phone = createPhone(os, disk, isSmall, isByEar);
  const { hand, guard, fault, faults, lacks, views } = phone;
  process.on('unhandledRejection', (error) => fault(`Nobody caught: ${traced(error)}`));
  guard(() => vm.runInThisContext(text, { filename: script }));
  guard(() => globalThis.RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true }, 1));
  try {
    if (routeName)
      await hand.until(() => openRoute({ routeName, params }, views.boxes().at(-1)?.node.handle ?? null), routeName);
    await visit(hand);
    await hand.wait(400);
    if (phone.isLaunching) fault('The launch picture was never taken away');
  } catch (error) {
    fault(error.message);
  }
  const isSound = !faults.size && !lacks.size;
  if (!isSound) {
    await hand.picture(name);
    const told = [
      ...faults,
      ...[...lacks].map((lack) => `Not played yet: ${lack}`),
      `The screen: .build/${name}-${os}.png`,
    ];
    process.stdout.write(`${told.join('\n')}\n`);
  }
  process.exit(isSound ? 0 : 1);
}
