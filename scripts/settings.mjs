// Checks a deployment's settings before they go into a bundle.
import { readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { root } from './setup.mjs';

export const sample = join(root, 'deployment/sample.json');
const addresses =
  /Url$|^adVesCtr$|^iosVesCtr$|Privacy$|^interview$|^etiquette$|^shareAgreement$|^goodsDetailActivity$/i;

/** What is wrong with settings, a line each. */
export function faultsOf(settings, expected) {
  // The whole file goes into the client's script, where anyone can read it: a secret must not slip in.
  const unknown = Object.keys(settings).filter((key) => !Object.hasOwn(expected, key));
  const faults = Object.keys(expected).flatMap((key) => {
    const value = settings[key];
    if (value === undefined) return [`${key} is missing`];
    if (typeof value !== 'string') return [`${key} must be a text`];
    if (addresses.test(key) && !/^https?:\/\/[^/]/.test(value)) return [`${key} must be an address (https://…)`];
    if (/Url$/.test(key) && value.endsWith('/')) return [`${key} must not end with "/"`];
    return [];
  });
  return [...faults, ...unknown.map((key) => `${key} is unknown, and would reach every phone`)];
}

/** The file of the chosen settings; ends where there is something wrong with them. */
export function checkSettings() {
  const { DEPLOYMENT, NODE_ENV } = process.env;
  if (!DEPLOYMENT && NODE_ENV === 'production') {
    console.error('A release needs settings: DEPLOYMENT=path/to/settings.json npx expo prebuild');
    process.exit(1);
  }
  const file = resolve(DEPLOYMENT ?? sample);
  let settings;
  try {
    settings = JSON.parse(readFileSync(file, 'utf8'));
  } catch (error) {
    console.error(`${file}: ${error.message}`);
    process.exit(1);
  }
  const faults = faultsOf(settings, JSON.parse(readFileSync(sample, 'utf8')));
  if (!faults.length) return file;
  console.error([`${file}:`, ...faults.map((fault) => `  ${fault}`)].join('\n'));
  process.exit(1);
}
