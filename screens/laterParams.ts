/** Parameters of a route whose screen is still to come; the screen's own type takes its place. */
export type LaterParams = Record<string, unknown>;
