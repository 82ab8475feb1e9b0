import { local, readValue } from './storage';

const key = 'userUniqueId';
const characters = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz';
const below = (limit: number) => Math.floor(Math.random() * limit);

/** A new device id: the time in ms, a number below a million and ten random characters. */
export function getRandomCode() {
  const tail = Array.from({ length: 10 }, () => characters[below(characters.length)]).join('');
  return `${Date.now()}_${below(1_000_000)}_${tail}`;
}

async function readOrCreate() {
  const stored = await readValue<string>(key);
  if (stored) return stored;
  const id = getRandomCode();
  void local.set(key, id);
  return id;
}

let answer: Promise<string> | undefined;

/** The device's id, made on first use; however many ask at once, there is one. */
export function testUniqueId() {
  answer ??= readOrCreate();
  return answer;
}
