import { type ImagePickerOptions, launchCameraAsync, requestCameraPermissionsAsync } from 'expo-image-picker';

export { launchImageLibraryAsync as openLibrary } from 'expo-image-picker';

export async function openCamera(options: ImagePickerOptions) {
  // An iPhone's camera does not ask for it by itself; without it, opening fails and says so.
  await requestCameraPermissionsAsync();
  return launchCameraAsync(options);
}
