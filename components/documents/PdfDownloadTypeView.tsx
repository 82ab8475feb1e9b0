import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DocumentCategory, DocumentType } from '../../services/documents';
import { BlockHeader } from '../BlockHeader';
import { DefContents } from '../defaultPages';
import { TabStrip } from '../TabStrip';
import { colors, size } from '../theme';
import { DocumentCard } from './DocumentCard';

interface PdfDownloadTypeViewProps {
  downloadData: readonly DocumentType[];
  clickDownloadDetail: (category: DocumentCategory) => void;
}

/** The documents of the major, by type. */
export function PdfDownloadTypeView({ downloadData, clickDownloadDetail }: PdfDownloadTypeViewProps) {
  const types = downloadData.filter(({ category }) => category.length > 0);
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
            <DocumentCard
              category={category}
              key={category.category_id}
              onPress={() => clickDownloadDetail(category)}
            />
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
});
