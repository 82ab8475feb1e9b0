import { Image } from 'react-native';

/** The pixel size of a remote picture, before it is drawn. */
export const pictureSize = (address: string) =>
  new Promise<{ width: number; height: number }>((resolve, reject) => {
    Image.getSize(address, (width, height) => resolve({ width, height }), reject);
  });
