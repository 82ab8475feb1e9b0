import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { CloseIcon } from '../../../components/dialogs/CloseIcon';
import { Sheet } from '../../../components/dialogs/Sheet';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import type { GoodsDetail } from '../../../services/goodsDetail';
import { type Services, servicesOf } from './tabs';

/** What comes with the goods: a line for each kind, and all of it in a sheet. */
export function ServiceRows({ goods }: { goods: GoodsDetail }) {
  const [seen, setSeen] = useState<Services>();
  const [isOpen, setOpen] = useState(false);
  const rows = servicesOf(goods);
  const close = () => setOpen(false);
  if (rows.length === 0) return null;
  return (
    <View style={styles.block}>
      {rows.map((row, place) => (
        <PressArea
          key={row.name}
          onPress={() => {
            setSeen(row);
            setOpen(true);
          }}
          style={[styles.row, place > 0 && styles.divided]}
        >
          <Label style={styles.name}>{row.name}</Label>
          <Label numberOfLines={1} style={styles.titles}>
            {row.services
              .slice(0, 3)
              .map(({ title }) => title)
              .join('・')}
          </Label>
          <Image source={require('../../../app/assets/images/goods/goodsDetailArrow.png')} />
        </PressArea>
      ))}
      <Sheet onBack={close} onOutside={close} style={styles.sheet} visible={isOpen}>
        <Label accessibilityRole="header" style={styles.title}>
          {seen?.name}
        </Label>
        <CloseIcon onPress={close}>
          <Image source={require('../../../app/assets/images/goods/goodsServiceClose.png')} />
        </CloseIcon>
        <ScrollView contentContainerStyle={styles.services}>
          {seen?.services.map(({ title, content }) => (
            <View key={title} style={styles.service}>
              <Image source={require('../../../app/assets/images/goods/goodsServiceNike.png')} />
              <View style={styles.texts}>
                <Label style={styles.serviceName}>{title}</Label>
                <Label style={styles.content}>{content}</Label>
              </View>
            </View>
          ))}
        </ScrollView>
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: size(15), backgroundColor: colors.card },
  row: { height: size(44), gap: size(12), flexDirection: 'row', alignItems: 'center' },
  divided: { borderTopWidth: 1, borderTopColor: colors.line },
  name: { fontSize: font(13), color: colors.textFaint },
  titles: { flex: 1, fontSize: font(13), color: colors.text },
  sheet: { height: '57%' },
  title: { marginTop: size(16), fontSize: font(16), fontWeight: 'bold', color: colors.text, textAlign: 'center' },
  services: { padding: size(20), gap: size(18) },
  service: { flexDirection: 'row', gap: size(10) },
  texts: { flex: 1, gap: size(6) },
  serviceName: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  content: { fontSize: font(13), lineHeight: font(19), color: colors.textFaint },
});
