import { AccessibilityInfo } from 'react-native';

/**
 * Reads out what shows only for a moment, for who can't see it: a phone does that for no view. What the page changes to
 * meanwhile is read after it, not in its place.
 */
export const announce = (text: string) =>
  // The school's reasons may be numbers, at which an iPhone would end the client.
  AccessibilityInfo.announceForAccessibilityWithOptions(String(text), { priority: 'high' });
