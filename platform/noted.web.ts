import deployment from 'deployment';

/** Writes what an outside service was asked for into the local school's log, so that one can see it was. */
export const noted = (service: string, call: string, details: object = {}) =>
  fetch(`${deployment.devUrl}/log`, { method: 'POST', body: JSON.stringify({ service, call, ...details }) }).then(
    () => {},
    () => {},
  );
