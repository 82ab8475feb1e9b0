import { StyleSheet, View } from 'react-native';
import { Loading } from './defaultPages';

/** Over a web page until all of it is here. What has come of it can be used: the rest may be a video that is stuck. */
export const ComingPage = () => (
  <View pointerEvents="none" style={StyleSheet.absoluteFill}>
    <Loading />
  </View>
);
