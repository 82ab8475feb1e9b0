import { StyleSheet, View } from 'react-native';
import { GlobalModal } from '../../../components/adverts/GlobalModal';
import { jumpFrom } from '../../../components/adverts/jumpFrom';

const open = jumpFrom({
  page: '课程',
  adType: '商城首页',
  chatPage: '课程首页',
  servicePage: '课程页面',
  withSoftId: true,
});

/** The school's announcements over the practice of a section or a chapter. */
export const AdvertBar = ({ isSection }: { isSection: boolean }) => (
  <View pointerEvents="box-none" style={styles.aboveFooter}>
    <GlobalModal goPop={open} pageName={isSection ? 'sectionTest' : 'chapterAll'} />
  </View>
);

const styles = StyleSheet.create({ aboveFooter: { ...StyleSheet.absoluteFill, bottom: 60 } });
