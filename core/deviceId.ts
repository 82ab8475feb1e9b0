import { loadValue, local } from './storage';

const key = 'userUniqueId';
const characters = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz';
const below = (limit: number) => Math.floor(Math.random() * limit);

/** A new device id: the time in ms, a number below a million and ten random characters. */
export function getRandomCode() {
  const tail = Array.from({ length: 10 }, () => characters[below(characters.length)]).join('');
  return `${Date.now()}_${below(1_000_000)}_${tail}`;
}

async function readOrCreate() {
  const id = getRandomCode();
  try {
    const stored = await loadValue<string>(key);
    if (stored) return stored;
    void local.set(key, id);
  } catch (error) {
    // The device keeps the one that can't be read for now: the school knows a visitor by it.
    console.log(error);
  }
  return id;
}

let answer: Promise<string> | undefined;

/** The device's id, made on first use; however many ask at once, there is one. */
export function testUniqueId() {
  answer ??= readOrCreate();
  return answer;
}
