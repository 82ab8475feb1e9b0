import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';

// The checks only look: they never ask the user.

/** Whether all photos may be read; some of them is not enough. */
export async function checkGalleryPermission() {
  try {
    const { granted, accessPrivileges } = await getMediaLibraryPermissionsAsync();
    return granted && accessPrivileges !== 'limited';
  } catch (error) {
    console.error('相册权限检查错误:', error);
    return false;
  }
}

export async function checkCameraPermission() {
  try {
    return (await getCameraPermissionsAsync()).granted;
  } catch (error) {
    console.error('相机权限检查错误:', error);
    return false;
  }
}

/** Opening the album doesn't ask for it, as opening the camera does; it opens whatever the user says. */
export const askGalleryPermission = () => requestMediaLibraryPermissionsAsync().catch(console.log);
