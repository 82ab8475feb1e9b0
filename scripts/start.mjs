// npm start: the local school, and the client in the browser.
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { startSchool } from './school.mjs';
import { checkSettings } from './settings.mjs';
import { installPackages, needPort, node, root } from './setup.mjs';

installPackages();
checkSettings();
await needPort(8081);
// Whatever PORT says: the sample's settings ask for the school where it is by itself.
const school = await startSchool();
console.log(`
The client opens at http://localhost:8081 (an Android phone; with ?os=ios an iPhone, with ?wechat=yes one that has WeChat).
On a phone in the same network: install the client's development build (see README.md) and open the address below.
`);
const client = spawn(node, [join(root, 'node_modules/expo/bin/cli'), 'start', '--web', '--port', '8081'], {
  cwd: root,
  stdio: 'inherit',
  env: { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' },
});
const stop = () => {
  school.kill();
  client.kill();
};
client.on('close', (status) => {
  process.exitCode = status;
  stop();
});
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
