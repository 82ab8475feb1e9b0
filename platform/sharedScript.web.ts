let shared: Promise<void> | undefined;

/**
 * The script that later screens share. The page only fetches it beside the start (see `scripts/bundle.mjs`); it is read
 * when the first of those screens opens.
 */
export function loadSharedScript() {
  const link = document.querySelector<HTMLLinkElement>('#shared-script');
  if (!link) return Promise.resolve();
  shared ??= new Promise<void>((loaded, failed) => {
    const script = document.createElement('script');
    script.src = link.href;
    script.onload = () => loaded();
    script.onerror = () => {
      script.remove();
      shared = undefined;
      failed(new Error('The script of the later screens did not come'));
    };
    document.head.append(script);
  });
  return shared;
}
