import { StyleSheet, View } from 'react-native';
import type { Look } from '../../../components/richText/look';
import { RichText } from '../../../components/richText/RichText';
import { colors, font, size } from '../../../components/theme';

const margin = 20;
const look: Look = {
  lineHeight: font(22),
  gap: size(10),
  keepsLines: false,
  keepsLook: false,
  pictureOutset: margin,
};

/** What the school has written about the goods; its pictures are as wide as the screen. */
export const GoodsText = ({ html }: { html: string }) => (
  <View style={styles.text}>
    <RichText color={colors.text} fontSize={font(14)} html={html} look={look} room={(window) => window - 2 * margin} />
  </View>
);

const styles = StyleSheet.create({ text: { padding: margin, backgroundColor: colors.card } });
