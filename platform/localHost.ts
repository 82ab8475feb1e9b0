import { NativeModules } from 'react-native';

const bundle: string | undefined = NativeModules.SourceCode?.getConstants?.().scriptURL;

/** The computer that a phone loaded its bundle from, while one is developing; else nothing. */
export const localHost = bundle?.match(/^https?:\/\/([^:/]+)/)?.[1];
