/**
 * The page starts the client before it has read the script that the later screens share (see `scripts/bundle.mjs`):
 * those wait for this.
 */
export const scriptsLoaded = new Promise<void>((loaded) => {
  if (globalThis.document?.readyState === 'complete') loaded();
  else globalThis.document?.addEventListener('DOMContentLoaded', () => loaded());
});
