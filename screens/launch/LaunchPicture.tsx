import { Image, StyleSheet } from 'react-native';

/** Fills the screen. */
export const LaunchPicture = () => (
  <Image
    resizeMode="stretch"
    source={require('../../app/assets/images/launch/placeholderLaunch.png')}
    style={styles.picture}
  />
);

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
