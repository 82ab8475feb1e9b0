/*
 * Loads the parcels of one order and shows the trace of one of them at a time. With two or more
 * parcels the header carries a row of tabs, otherwise a plain title. The chosen tab is kept as a
 * position in the loaded list, and both the tabs and the card below read it. A presale order gets
 * a notice instead of the card.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DefContents, Loading } from '../../../../components/defaultPages';
import { Label } from '../../../../components/Label';
import { useLoaded } from '../../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../../components/loading/WhenLoaded';
import { PressArea } from '../../../../components/PressArea';
import { BackButton, HeaderBar, StackHeader } from '../../../../components/shell/StackHeader';
import { colors, font, size } from '../../../../components/theme';
import { useParams } from '../../../../core/navigation';
import { sameId } from '../../../../models/ids';
import { getMultipleLogisticsInfo, type LogisticsParcel } from '../../../../services/afterSales';
import { PresaleNotice } from '../PresaleNotice';
import { ParcelCard } from './ParcelCard';

const arrow = { backIcon: 'zuo', backSize: 14 } as const;

/** 物流详情: where the parcels of an order are. */
export function OrderLogistics() {
  const { orderno, source, isPresale } = useParams<'OrderLogistics'>();
  const parcels = useLoaded(() => getMultipleLogisticsInfo({ order_no: orderno, source }), [orderno, source]);
  // A position in the list, not a traceId. The label adds one, so place 1 reads 物流2.
  const [place, setPlace] = useState(0);
  // Without data the list is empty, so the header with the plain title also stands there while
  // loading and after a failure.
  const { data: list = [] } = parcels;
  // The ScrollView has the place as its key, so another tab mounts a new one that starts at the
  // top instead of keeping the old scroll position.
  return (
    <>
      {list.length > 1 ? (
        <HeaderBar>
          <BackButton {...arrow} />
          <ParcelTabs chosen={place} onChoose={setPlace} parcels={list} />
          <View style={styles.side} />
        </HeaderBar>
      ) : (
        <StackHeader {...arrow} centred title="物流详情" />
      )}
      <View style={styles.body}>
        <WhenLoaded
          empty={<DefContents msg="暂无物流信息" type="order" />}
          loaded={parcels}
          loading={<Loading msg="正在加载，请稍后！" />}
        >
          {() =>
            sameId(isPresale, 1) ? (
              <PresaleNotice service={list[0]?.service} text="新教材未到，到货会及时发出，具体等候班主任通知。" />
            ) : (
              <ScrollView contentContainerStyle={styles.page} key={place} showsVerticalScrollIndicator={false}>
                <ParcelCard trace={list[place]?.logisticsTrace} />
              </ScrollView>
            )
          }
        </WhenLoaded>
      </View>
    </>
  );
}

interface ParcelTabsProps {
  parcels: readonly LogisticsParcel[];
  chosen: number;
  onChoose: (place: number) => void;
}

const ParcelTabs = ({ parcels, chosen, onChoose }: ParcelTabsProps) => (
  <ScrollView contentContainerStyle={styles.tabs} horizontal showsHorizontalScrollIndicator={false}>
    {parcels.map(({ traceId }, place) => (
      <PressArea
        accessibilityRole="tab"
        aria-selected={place === chosen}
        key={traceId}
        onPress={() => onChoose(place)}
        style={styles.tab}
      >
        <Label style={[styles.tabText, place === chosen && styles.chosen]}>物流{place + 1}</Label>
      </PressArea>
    ))}
  </ScrollView>
);

/**
 * flexGrow lets the tab row fill the header, so a few tabs are centred while many still scroll.
 */
const styles = StyleSheet.create({
  side: { width: 40 },
  tabs: { flexGrow: 1, justifyContent: 'center', gap: size(10) },
  tab: { minWidth: 48, height: 44, alignItems: 'center', justifyContent: 'center' },
  tabText: { fontSize: font(16), color: colors.textSoft },
  chosen: { fontWeight: 'bold', color: colors.text },
  body: { flex: 1 },
  page: { padding: size(16) },
});
