import { StyleSheet, View } from 'react-native';
import { GlobalModal } from '../../../components/adverts/GlobalModal';
import { openAnnouncement } from '../../../components/adverts/openAnnouncement';

/** The school's announcements over the practice of a section or a chapter. */
export const AdvertBar = ({ pageName }: { pageName: string }) => (
  <View pointerEvents="box-none" style={styles.aboveFooter}>
    <GlobalModal goPop={openAnnouncement} pageName={pageName} />
  </View>
);

const styles = StyleSheet.create({ aboveFooter: { ...StyleSheet.absoluteFill, bottom: 60 } });
