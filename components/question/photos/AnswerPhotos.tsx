import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { showToast } from '../../../core/messages';
import type { PickedPicture } from '../../../platform/pickers';
import { IconFont } from '../../IconFont';
import { Label } from '../../Label';
import { Spinner } from '../../loading/Spinner';
import { PictureViewer } from '../../PictureViewer';
import { PressArea } from '../../PressArea';
import { colors, font, size } from '../../theme';
import { freePhotoPlaces, photosOf, removePhoto } from '../rules';
import type { QuestionViewProps } from '../viewProps';
import { addAnswerPhotos } from './addPhotos';
import { PhotoSourceSheet } from './PhotoSourceSheet';

interface AnswerPhotosProps extends Pick<QuestionViewProps, 'question' | 'onChange'> {
  /** Only to look at. */
  locked?: boolean;
  /** Photos were added or one was removed. */
  onChanged?(): void;
}

/** The photos of a written answer. */
export function AnswerPhotos({ question, onChange, locked, onChanged }: AnswerPhotosProps) {
  const [isPicking, setPicking] = useState(false);
  const [viewed, setViewed] = useState<number>();
  const photos = photosOf(question);
  const hasRoom = freePhotoPlaces(question) > 0;
  const isUploading = question.upload === 'running';

  async function add(pick: () => Promise<PickedPicture[]>) {
    if (!(await addAnswerPhotos(pick, { question, onChange }))) return;
    setPicking(false);
    onChanged?.();
    showToast({ msg: '上传成功！' });
  }

  function remove(photo: string) {
    onChange((current) => removePhoto(current, photo));
    onChanged?.();
    showToast({ msg: '删除成功！' });
  }

  return (
    <View style={[styles.row, photos.length > 1 && styles.spread]}>
      {photos.map((photo, place) => (
        <View key={photo}>
          <PressArea accessibilityLabel={`照片${place + 1}`} onPress={() => setViewed(place)}>
            <Image resizeMode="stretch" source={{ uri: photo }} style={styles.tile} />
          </PressArea>
          {!locked && (
            <PressArea accessibilityLabel="删除照片" hitSlop={10} onPress={() => remove(photo)} style={styles.badge}>
              <Label style={styles.cross}>×</Label>
            </PressArea>
          )}
        </View>
      ))}
      {!locked && isUploading && (
        <View style={[styles.tile, styles.add]}>
          <Spinner says="正在上传..." />
        </View>
      )}
      {!locked && !isUploading && hasRoom && (
        <PressArea accessibilityLabel="添加照片" onPress={() => setPicking(true)} style={[styles.tile, styles.add]}>
          <IconFont color={colors.textFaintest} name="san-xuanfugongnengji" size={24} />
          <Label style={styles.count}>{photos.length}/3</Label>
        </PressArea>
      )}
      <PhotoSourceSheet
        isUploading={isUploading}
        onChoose={(pick) => void add(pick)}
        onClose={() => setPicking(false)}
        visible={isPicking}
      />
      {viewed !== undefined && <PictureViewer onClose={() => setViewed(undefined)} pictures={photos} start={viewed} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: size(345), alignSelf: 'center', flexDirection: 'row', gap: size(16) },
  // Three tiles fill the row.
  spread: { gap: size(33) },
  tile: { width: size(93), height: size(93), borderRadius: size(8) },
  add: { backgroundColor: '#EEEEEE', alignItems: 'center', justifyContent: 'center' },
  count: { position: 'absolute', right: size(6), bottom: size(6), fontSize: font(12), color: colors.textFaint },
  badge: {
    position: 'absolute',
    top: size(-8),
    right: size(-8),
    width: size(20),
    height: size(20),
    borderRadius: size(10),
    backgroundColor: '#333333',
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { fontSize: font(14), lineHeight: size(18), color: '#FFFFFF' },
});
