import { spawnSync } from 'node:child_process';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';

test('where something else has the port, the school says so in one line, and ends as failed', async () => {
  const other = createServer();
  await new Promise<void>((resolve) => other.listen(0, resolve));
  const { port } = other.address() as AddressInfo;
  const { status, stderr } = spawnSync(process.execPath, [join(__dirname, 'school.mjs')], {
    env: { ...process.env, PORT: String(port) },
    encoding: 'utf8',
    timeout: 20_000,
  });
  await new Promise((resolve) => other.close(resolve));
  expect({ status, stderr }).toEqual({ status: 1, stderr: expect.stringMatching(`^Port ${port} is taken.*\n$`) });
});
