import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sample from '../deployment/sample.json';

const folder = mkdtempSync(join(tmpdir(), 'settings-'));
afterAll(() => rmSync(folder, { recursive: true }));

function check(settings?: object, NODE_ENV: 'development' | 'production' = 'development') {
  const DEPLOYMENT = settings && join(folder, 'settings.json');
  if (DEPLOYMENT) writeFileSync(DEPLOYMENT, JSON.stringify(settings));
  const script = `import { checkSettings } from '${join(__dirname, 'settings.mjs')}'; checkSettings();`;
  const { status, stderr } = spawnSync(process.execPath, ['--input-type=module', '-e', script], {
    env: { ...process.env, DEPLOYMENT, NODE_ENV },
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

test('a release is never built with the sample settings because nobody named others', () => {
  expect(check(undefined)).toEqual({ status: 0, stderr: '' });
  expect(check(undefined, 'production')).toEqual({ status: 1, stderr: expect.stringContaining('A release needs') });
  expect(check(sample, 'production')).toEqual({ status: 0, stderr: '' });
});
