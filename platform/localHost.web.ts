export const localHost: string | undefined = undefined;
