/** What a JSON text holds; null where it can't be read. */
export function parse(text: string | null | undefined): unknown {
  try {
    return JSON.parse(text || 'null');
  } catch {
    return null;
  }
}
