import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sample from '../deployment/sample.json';

const folder = mkdtempSync(join(tmpdir(), 'settings-'));
afterAll(() => rmSync(folder, { recursive: true }));

function check(settings: object) {
  const DEPLOYMENT = join(folder, 'settings.json');
  writeFileSync(DEPLOYMENT, JSON.stringify(settings));
  const script = `import { checkSettings } from '${join(__dirname, 'settings.mjs')}'; checkSettings();`;
  const { status, stderr } = spawnSync(process.execPath, ['--input-type=module', '-e', script], {
    env: { ...process.env, DEPLOYMENT },
    encoding: 'utf8',
  });
  return { status, stderr };
}

test('what is no setting of the client, such as a secret, does not get into its script', () => {
  expect(check(sample)).toEqual({ status: 0, stderr: '' });
  const { status, stderr } = check({ ...sample, AliyunSecretKey: 'storage' });
  expect(status).toBe(1);
  expect(stderr).toContain('AliyunSecretKey is unknown');
});
