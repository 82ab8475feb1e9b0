import { FontDisplay, loadAsync } from 'expo-font';

export const loadIconFont = () =>
  void loadAsync({ icomoon: { uri: require('../app/assets/fonts/icomoon.ttf'), display: FontDisplay.BLOCK } });
