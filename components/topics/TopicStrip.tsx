import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BlockHeader } from '../BlockHeader';
import { IconFont } from '../IconFont';
import { PressArea } from '../PressArea';
import { colors, size } from '../theme';

interface TopicStripProps {
  title: string;
  /** Opens the page with all of them. */
  onAll: () => void;
  /** `TopicCard`s. */
  children: ReactNode;
}

/** A titled row of lessons on a topic. */
export const TopicStrip = ({ title, onAll, children }: TopicStripProps) => (
  <View>
    <BlockHeader title={title}>
      <PressArea accessibilityLabel={`全部${title}`} onPress={onAll} style={styles.all}>
        <IconFont color={colors.textFaint} name="you" size={14} />
      </PressArea>
    </BlockHeader>
    <ScrollView
      contentContainerStyle={styles.cards}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
    >
      {children}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  all: { width: 40, height: 40, marginVertical: -8, alignItems: 'flex-end', justifyContent: 'center' },
  /** From edge to edge of the screen. */
  strip: { marginHorizontal: -size(16), marginTop: size(12), flexGrow: 0 },
  cards: { gap: size(16), paddingHorizontal: size(16) },
});
