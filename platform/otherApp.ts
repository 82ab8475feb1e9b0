import { onAppState } from './appState';

/** How long another app may stay silent once the user is back from it. */
const patience = 3000;

/** What another app says to which the user was sent; nothing where it breaks down or stays silent. */
export function answerOf<T>(asked: Promise<T>) {
  return new Promise<T | undefined>((resolve) => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let wasAway = false;
    const end = (answer?: T) => {
      clearTimeout(timer);
      stop();
      resolve(answer);
    };
    const stop = onAppState((state) => {
      clearTimeout(timer);
      wasAway ||= state === 'background';
      if (wasAway && state === 'active') timer = setTimeout(end, patience);
    });
    asked.then(end, (error) => {
      console.log(error);
      end();
    });
  });
}
