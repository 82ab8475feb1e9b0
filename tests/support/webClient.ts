import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join } from 'node:path';

const bundled = join(import.meta.dirname, '../../dist/web');
const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css',
  '.json': 'application/json',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
  '.ico': 'image/x-icon',
};

/** Serves the bundled client, pointed at a school on a port of its own. */
export async function serveClient(schoolPort: number, folder = bundled) {
  const server = createServer(async (request, response) => {
    const path = new URL(request.url ?? '/', 'http://client').pathname;
    const name = extname(path) ? path : '/index.html';
    try {
      const content = await readFile(join(folder, name));
      response.setHeader('Content-Type', types[extname(name)] ?? 'application/octet-stream');
      const isScript = extname(name) === '.js';
      response.end(isScript ? content.toString().replaceAll('localhost:4100', `localhost:${schoolPort}`) : content);
    } catch {
      response.writeHead(404).end();
    }
  });
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  const { port } = server.address() as AddressInfo;
  return {
    address: `http://localhost:${port}`,
    stop() {
      server.closeAllConnections();
      server.close();
    },
  };
}
