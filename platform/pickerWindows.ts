import {
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

let isOpen = false;
const listeners = new Set<() => void>();

/** Whether the phone shows its album or its camera over the client. */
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

async function show<T>(open: () => Promise<T>) {
  tell(true);
  try {
    return await open();
  } finally {
    tell(false);
  }
}

export const openLibrary = (options: ImagePickerOptions) => show(() => launchImageLibraryAsync(options));

export async function openCamera(options: ImagePickerOptions) {
  // An iPhone's camera does not ask for it by itself; without it, opening fails and says so.
  await requestCameraPermissionsAsync();
  return show(() => launchCameraAsync(options));
}
