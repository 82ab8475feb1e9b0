import { os } from '../platform/os';

/**
 * The name of a picture or a sign that may stand in a button or a card. An iPhone says it only where the view can be
 * focused; Android would then no longer read it with what it belongs to.
 */
export const named = (name: string | undefined) => ({ accessibilityLabel: name, accessible: os === 'ios' && !!name });

/** The same of what is a picture, or drawn like one: a browser says a name only where it knows what it belongs to. */
export const pictured = (name: string | undefined) => ({ ...named(name), role: name ? ('img' as const) : undefined });
