import { Image, useWindowDimensions, View } from 'react-native';
import { Label } from '../Label';
import { pictured } from '../named';
import { PressArea } from '../PressArea';
import { type Size, usePictureSize } from '../usePictureSize';
import type { Picture as PictureRun } from './blocks';
import type { Paper } from './look';

const lengthOf = (written: string | undefined, whole: number) => {
  const length = Number.parseFloat(written ?? '');
  return length > 0 ? (written?.trim().endsWith('%') ? (length * whole) / 100 : length) : undefined;
};

/** As large as it is or as its author says, but never wider than the room. */
function sizeIn(own: Size, { width, height }: PictureRun, room: number): Size {
  const ratio = own.height / own.width || 1;
  const asked = lengthOf(width, room) ?? (lengthOf(height, 0) ?? own.height) / ratio;
  const fitted = Math.min(asked, room);
  return { width: fitted, height: fitted * ratio };
}

interface PictureProps {
  picture: PictureRun;
  paper: Paper;
  /** Stands in a line of text. */
  inText?: boolean;
}

export function Picture({ picture, paper: { look, text, room, onPicture }, inText }: PictureProps) {
  const window = useWindowDimensions();
  const address = look.address?.(picture.address) ?? picture.address;
  const size = usePictureSize(address);
  const label = picture.alt || '图片';
  if (size === null) return <Label style={[text, { color: '#999999' }]}>{`[${label}加载失败]`}</Label>;
  const fitted = size ? sizeIn(size, picture, room(window.width)) : { width: text.fontSize, height: text.fontSize };
  const drawn = (
    <Image
      {...pictured(label)}
      resizeMode="contain"
      source={{ uri: address }}
      style={
        inText
          ? fitted
          : {
              width: fitted.width,
              maxWidth: '100%',
              aspectRatio: fitted.width / fitted.height,
              borderRadius: look.pictureRadius,
            }
      }
    />
  );
  if (picture.linked && onPicture) {
    return (
      <PressArea accessibilityLabel={label} onPress={onPicture}>
        {drawn}
      </PressArea>
    );
  }
  // In a text, a phone keeps the size of views only.
  return inText ? <View style={fitted}>{drawn}</View> : drawn;
}
