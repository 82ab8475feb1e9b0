const expected = ['AbortError', 'NotSupportedError'];

// The browser's player drops the promise of `play()`, which fails for a video that is left while it loads, or is missing.
window.addEventListener('unhandledrejection', (event) => {
  if (event.reason instanceof DOMException && expected.includes(event.reason.name)) event.preventDefault();
});

export {};
