import { Image, type ImageSourcePropType, StyleSheet, View, type ViewProps } from 'react-native';

/** A view whose background is a picture, stretched to its size. */
export const OnPicture = ({ source, children, ...rest }: ViewProps & { source: ImageSourcePropType }) => (
  <View {...rest}>
    <Image resizeMode="stretch" source={source} style={styles.picture} />
    {children}
  </View>
);

const styles = StyleSheet.create({ picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' } });
