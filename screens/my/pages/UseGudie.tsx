import { useState } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { GuidePage } from '../../../components/guides/GuidePage';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';

const guides = [
  { pageId: 1, title: '首页引导', icon: require('../../../app/assets/images/my/guideHome.png') },
  { pageId: 2, title: '题库页引导', icon: require('../../../app/assets/images/my/guideQuestions.png') },
  { pageId: 3, title: '学习中心页引导', icon: require('../../../app/assets/images/my/guideCourses.png') },
  { pageId: 4, title: '商城页引导', icon: require('../../../app/assets/images/my/guideMall.png') },
  { pageId: 5, title: '个人页引导', icon: require('../../../app/assets/images/my/guideMy.png') },
];

/** 使用指南: the guides of the tabs, to be seen again. */
export function UseGudie() {
  const [shown, setShown] = useState<number>();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {guides.map(({ pageId, title, icon }) => (
        <PressArea key={pageId} onPress={() => setShown(pageId)} style={styles.row}>
          <Image source={icon} style={styles.icon} />
          <Label style={styles.title}>{title}</Label>
        </PressArea>
      ))}
      {shown && <GuidePage closeGuide={() => setShown(undefined)} isFromUser key={shown} pageId={shown} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: size(16), paddingTop: size(8), gap: size(16) },
  row: {
    padding: size(14),
    gap: size(10),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: colors.card,
  },
  icon: { width: size(20), height: size(20) },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
});
