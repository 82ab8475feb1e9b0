import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { RemotePicture } from '../../../components/RemotePicture';
import { colors, font, size } from '../../../components/theme';
import { useFront } from '../../../core/navigation';
import { picture } from '../../../core/settings';
import type { AdvJumpItem } from '../../../services/adverts';
import { Drift } from './Drift';

interface NoticeBarProps<T> {
  noticeData: readonly T[];
  goNoticeImg: (notice: T) => void;
}

const boxWidth = size(200);
const gap = 20;
const speed = 40;
/** A finger that rests on a title stays on it, though the title moves on. */
const retention = { left: 1000, right: 1000 };

/** The learning centre's notices, whose titles pass by. */
export function CourAdvertisement<T extends AdvJumpItem>({ noticeData, goNoticeImg }: NoticeBarProps<T>) {
  const front = useFront();
  const [width, setWidth] = useState(0);
  // As many rows of titles as it takes to fill the box at any moment.
  const copies = width ? Math.ceil(boxWidth / width) + 1 : 1;
  return (
    <View style={styles.bar}>
      <RemotePicture source={{ uri: picture('/rn/app/course/notice.png') }} style={styles.picture} />
      <View style={styles.divider} />
      {/* Not to be scrolled: on a phone only here a title may be longer than the box. */}
      <ScrollView horizontal scrollEnabled={false} showsHorizontalScrollIndicator={false} style={styles.box}>
        <Drift distance={front ? width : 0} speed={speed} style={styles.row}>
          {Array.from({ length: copies }, (_, copy) => (
            <View
              aria-hidden={copy > 0}
              // biome-ignore lint/suspicious/noArrayIndexKey: each is the same row once more.
              key={copy}
              onLayout={copy === 0 ? ({ nativeEvent }) => setWidth(nativeEvent.layout.width) : undefined}
              style={styles.row}
            >
              {noticeData.map((notice) => (
                <PressArea
                  element="课程首页-通知条广告跳转"
                  key={notice.id}
                  onPress={() => goNoticeImg(notice)}
                  pressRetentionOffset={retention}
                  style={styles.notice}
                >
                  <Label numberOfLines={1} style={styles.title}>
                    {notice.title}
                  </Label>
                </PressArea>
              ))}
            </View>
          ))}
        </Drift>
      </ScrollView>
      <IconFont color={colors.textFaint} name="san-jinru" size={12} style={styles.end} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    width: size(343),
    height: size(34),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: size(8),
    backgroundColor: colors.card,
    paddingHorizontal: size(12),
  },
  picture: { width: size(44), height: size(18) },
  divider: { width: 1, height: size(14), marginHorizontal: size(10), backgroundColor: colors.line },
  box: { flexGrow: 0, width: boxWidth, height: size(30) },
  row: { flexDirection: 'row', height: size(30) },
  notice: { paddingRight: gap, justifyContent: 'center' },
  title: { fontSize: font(12), color: '#000000' },
  end: { marginLeft: 'auto' },
});
