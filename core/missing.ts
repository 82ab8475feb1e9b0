let missing = 0;

/** Notes that something a page has asked for has failed, until the function that it gives is called. */
export function noteMissing() {
  missing += 1;
  return () => {
    missing -= 1;
  };
}

/** Whether the open pages lack anything. */
export const isAnythingMissing = () => missing > 0;
