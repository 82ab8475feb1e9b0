import { StyleSheet, View } from 'react-native';
import { GlobalModal } from '../../../components/adverts/GlobalModal';
import { openAnnouncement } from '../../../components/adverts/openAnnouncement';

/** The school's announcements over the practice of a section or a chapter. */
export const AdvertBar = ({ isSection }: { isSection: boolean }) => (
  <View pointerEvents="box-none" style={styles.aboveFooter}>
    <GlobalModal goPop={openAnnouncement} pageName={isSection ? 'sectionTest' : 'chapterAll'} />
  </View>
);

const styles = StyleSheet.create({ aboveFooter: { ...StyleSheet.absoluteFill, bottom: 60 } });
