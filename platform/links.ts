import { Linking } from 'react-native';

/** Opens an address in the system, outside the client. */
export const openLink = (address: string) => Linking.openURL(address);
export const canOpenLink = (address: string) => Linking.canOpenURL(address);
