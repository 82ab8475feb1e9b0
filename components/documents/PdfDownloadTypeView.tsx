import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { entries } from '../../models/replies';
import type { DocumentCategory, DocumentType } from '../../services/gateway/articles';
import { BlockHeader } from '../BlockHeader';
import { DefContents } from '../defaultPages';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { TabStrip } from '../TabStrip';
import { colors, font, size } from '../theme';

interface PdfDownloadTypeViewProps {
  downloadData: readonly DocumentType[];
  clickDownloadDetail: (category: DocumentCategory) => void;
}

/** The documents of the major, by type. */
export function PdfDownloadTypeView({ downloadData, clickDownloadDetail }: PdfDownloadTypeViewProps) {
  const types = downloadData.filter(({ category }) => entries(category));
  /** Holds for the list from which it was made. */
  const [choice, choose] = useState<{ from: readonly DocumentType[]; type: DocumentType }>();
  const chosen = choice?.from === downloadData ? choice.type : types[0];
  return (
    <View>
      <BlockHeader title="电子资料" />
      {chosen ? (
        <>
          <TabStrip
            chosenId={chosen.id}
            entries={types}
            style={styles.types}
            tab={(type) => ({
              name: type.name,
              onPress: () => choose({ from: downloadData, type }),
              style: styles.type,
              chosenStyle: styles.chosen,
              markStyle: styles.mark,
            })}
          />
          {chosen.category.map((category) => (
            <PressArea key={category.category_id} onPress={() => clickDownloadDetail(category)} style={styles.card}>
              <Image resizeMode="stretch" source={{ uri: category.cover_img }} style={styles.cover} />
              <View style={styles.texts}>
                <Label numberOfLines={1} style={styles.name}>
                  {category.category_name}
                </Label>
                <Label numberOfLines={1} style={styles.details}>
                  {category.file_desc}
                </Label>
              </View>
            </PressArea>
          ))}
        </>
      ) : (
        <DefContents msg="当前暂无资料!" type="zlzq" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  types: { marginHorizontal: size(-12) },
  type: { minWidth: 40 },
  chosen: { fontWeight: 'bold', color: colors.brand },
  mark: { width: size(14) },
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
