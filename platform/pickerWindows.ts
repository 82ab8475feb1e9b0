import {
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

let isOpen = false;
const listeners = new Set<() => void>();

/** Whether the phone shows its album, its camera or its share sheet over the client. */
export const pickerWindow = {
  isOpen: () => isOpen,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

function tell(opened: boolean) {
  isOpen = opened;
  for (const listener of listeners) listener();
}

/** Opens one of them: what the client has laid over everything makes room meanwhile. */
export async function openOver<T>(open: () => Promise<T>) {
  tell(true);
  try {
    return await open();
  } finally {
    tell(false);
  }
}

export const openLibrary = (options: ImagePickerOptions) => openOver(() => launchImageLibraryAsync(options));

export async function openCamera(options: ImagePickerOptions) {
  // An iPhone's camera does not ask for it by itself; without it, opening fails and says so.
  await requestCameraPermissionsAsync();
  return openOver(() => launchCameraAsync(options));
}
