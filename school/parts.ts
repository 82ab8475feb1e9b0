/** Reads a form with files (`multipart/form-data`): what each field holds, by its name. */
export function readParts(body: Buffer) {
  const parts = new Map<string, Buffer>();
  const border = body.subarray(0, body.indexOf('\r\n'));
  let start = border.length;
  while (border.length > 0) {
    const end = body.indexOf(border, start);
    if (end < 0) break;
    const head = body.indexOf('\r\n\r\n', start);
    const name = body
      .subarray(start, head)
      .toString()
      .match(/ name="([^"]*)"/)?.[1];
    if (name && head < end) parts.set(name, body.subarray(head + 4, end - 2));
    start = end + border.length;
  }
  return parts;
}
