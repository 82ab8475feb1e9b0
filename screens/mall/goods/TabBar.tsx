import { Image, StyleSheet, View } from 'react-native';
import { MarkedTab } from '../../../components/MarkedTab';
import { pictured } from '../../../components/named';
import { colors, size } from '../../../components/theme';
import { picture } from '../../../core/settings';
import type { GoodsDetail } from '../../../services/goodsDetail';
import { type GoodsTab, tabsOf } from './tabs';

interface TabBarProps {
  goods: GoodsDetail;
  chosen: GoodsTab;
  onChoose: (tab: GoodsTab) => void;
}

export const TabBar = ({ goods, chosen, onChoose }: TabBarProps) => (
  <View style={styles.bar}>
    {tabsOf(goods).map(({ tab, name }) => (
      <MarkedTab
        chosenStyle={styles.chosen}
        isChosen={tab === chosen}
        key={tab}
        markStyle={styles.mark}
        name={name}
        onPress={() => onChoose(tab)}
      >
        {tab === 'lessons' && (
          <Image {...pictured('试听')} source={{ uri: picture('/rn/app/mall/trial.png') }} style={styles.trial} />
        )}
      </MarkedTab>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    height: size(69),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    backgroundColor: colors.card,
  },
  chosen: { fontWeight: 'bold', color: colors.text },
  mark: { width: size(16), height: size(2) },
  trial: { position: 'absolute', top: 0, right: -size(8), width: size(26), height: size(14) },
});
