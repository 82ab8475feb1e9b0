import { StyleSheet, View } from 'react-native';
import type { DocumentCategory } from '../../services/documents';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { RemotePicture } from '../RemotePicture';
import { colors, font, size } from '../theme';

interface DocumentCardProps {
  category: DocumentCategory;
  onPress: () => void;
}

/** Documents that belong together, with their cover. */
export const DocumentCard = ({ category, onPress }: DocumentCardProps) => (
  <PressArea onPress={onPress} style={styles.card}>
    <RemotePicture resizeMode="stretch" source={{ uri: category.cover_img }} style={styles.cover} />
    <View style={styles.texts}>
      <Label numberOfLines={1} style={styles.name}>
        {category.category_name}
      </Label>
      <Label numberOfLines={1} style={styles.details}>
        {category.file_desc}
      </Label>
    </View>
  </PressArea>
);

const styles = StyleSheet.create({
  card: {
    marginTop: size(8),
    padding: size(12),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12),
    borderRadius: size(14),
    backgroundColor: colors.card,
  },
  cover: { width: size(60), height: size(50), borderRadius: size(8), backgroundColor: colors.brandSoft },
  texts: { flex: 1, gap: size(6) },
  name: { fontSize: font(14), color: colors.text },
  details: { fontSize: font(12), color: colors.textFaint },
});
