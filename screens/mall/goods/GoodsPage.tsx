import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, type FlatListInstance, Image, StyleSheet, View } from 'react-native';
import { contactService } from '../../../components/customerService';
import { GroupGoods } from '../../../components/groupBuy/GroupGoods';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { useOnReturn } from '../../../components/loading/useOnReturn';
import { colors, font, size } from '../../../components/theme';
import { useParams } from '../../../core/navigation';
import { outOfReach } from '../../../platform/outOfReach';
import { getPurchaseRecord } from '../../../services/goods';
import type { GoodsDetail } from '../../../services/goodsDetail';
import { BottomBar } from '../buying/BottomBar';
import { SkuSheet } from '../buying/SkuSheet';
import { TeamSheet } from '../buying/TeamSheet';
import { useBuying } from '../buying/useBuying';
import { useTeamShare } from '../buying/useTeamShare';
import { OfferViews } from '../coupons/OfferViews';
import { useOffers } from '../coupons/useOffers';
import { AppraisalCard } from './AppraisalCard';
import { Barrage } from './Barrage';
import { GoodsHeader } from './GoodsHeader';
import { GoodsText } from './GoodsText';
import { tellGoods, tellShared, useGoodsVisit } from './goodsEvents';
import { playTrial } from './playTrial';
import { StageCard } from './StageCard';
import { TabBar } from './TabBar';
import { type GoodsRow, type GoodsTab, rowsOf } from './tabs';

interface GoodsPageProps {
  goods: GoodsDetail;
  /** Invites friends to the open group. */
  invite: () => void;
  reload: () => void;
}

const viewEvents = { lessons: 'GoodsAuditionList', appraisals: 'GoodsAppraise' } as const;

export function GoodsPage({ goods, invite, reload }: GoodsPageProps) {
  const params = useParams<'newGoodsDetail'>();
  // Opened for its appraisals, the page sells nothing.
  const isSold = params.originalPage !== '学员评价';
  const firstTab: GoodsTab = isSold ? 'introduction' : 'appraisals';
  const [tab, setTab] = useState<GoodsTab>(firstTab);
  const [isStuck, setStuck] = useState(false);
  const list = useRef<FlatListInstance>(null);
  const [headerHeight, setHeaderHeight] = useState(0);
  const [height, setHeight] = useState(0);
  const [footHeight, setFootHeight] = useState(0);
  const purchases = useLoaded(() => getPurchaseRecord({ goodsId: params.goodsId }), [params.goodsId]);
  const team = useTeamShare(goods);
  const buying = useBuying(goods, { invite, team });
  const offers = useOffers(goods, { onUse: buying.spendCoupon, reloadGoods: reload });
  useGoodsVisit(goods);
  useOnReturn(true, () => setTab(firstTab));

  const tellTab = useEffectEvent(() => {
    if (tab === 'lessons' || tab === 'appraisals') tellGoods(viewEvents[tab], params, goods);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each opening of a tab counts once.
  useEffect(() => tellTab(), [tab]);

  const showTabs = () => list.current?.scrollToOffset({ offset: headerHeight, animated: true });
  function choose(next: GoodsTab) {
    setTab(next);
    if (next === 'lessons') showTabs();
  }
  function consult(isAsked: boolean) {
    if (isAsked) tellGoods('GoodsConsult', params, goods);
    contactService(goods.cs, '商品详情');
  }

  const rows = rowsOf(goods, tab);
  function draw({ item, index }: { item: GoodsRow; index: number }) {
    switch (item.kind) {
      case 'header':
        return (
          <View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>
            <GoodsHeader
              goods={goods}
              onAppraisals={() => {
                choose('appraisals');
                showTabs();
              }}
            />
          </View>
        );
      case 'tabs':
        return <TabBar chosen={tab} goods={goods} onChoose={choose} />;
      case 'html':
        return <GoodsText html={item.html} />;
      case 'stage':
        return <StageCard onTry={(lesson) => playTrial(lesson, goods)} stage={item.stage} />;
      case 'appraisal':
        return (
          <View style={styles.appraisal}>
            <AppraisalCard appraisal={item.appraisal} isLast={index === rows.length - 1} />
          </View>
        );
      case 'noAppraisals':
        return (
          <View style={styles.none}>
            <Image source={require('../../../app/assets/images/goods/studyFeelingPlaceHolder.png')} />
            <Label style={styles.noneText}>留下你的学员评价吧！</Label>
          </View>
        );
    }
  }

  return (
    <View style={styles.page}>
      {goods.activity && <GroupGoods groupon={goods.activity} isFullScreen onEnd={reload} onOpenShareModal={invite} />}
      <View style={styles.page}>
        {/* Under the sheet it can't be seen, nor heard. */}
        <View {...outOfReach(buying.isOpen)} style={styles.page}>
          <FlatList
            // However short a tab is, its bar can stand at the top; its end is clear of what lies over the page's foot.
            contentContainerStyle={{ minHeight: headerHeight + height, paddingBottom: footHeight }}
            data={rows}
            keyExtractor={({ kind }, index) => (index < 2 ? kind : `${tab} ${index}`)}
            onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
            onScroll={({ nativeEvent }) => setStuck(nativeEvent.contentOffset.y > headerHeight - size(40))}
            ref={list}
            renderItem={draw}
            scrollEventThrottle={16}
            stickyHeaderIndices={[1]}
          />
          {purchases.data && (
            <View aria-hidden pointerEvents="none" style={[styles.barrage, { top: size(isStuck ? 80 : 20) }]}>
              <Barrage purchases={purchases.data} />
            </View>
          )}
          <OfferViews goods={goods} offers={offers} onConsult={() => consult(false)} onFoot={setFootHeight} />
        </View>
        {buying.isOpen && <SkuSheet buying={buying} />}
      </View>
      {/* A coupon can be used there all the same. */}
      {(isSold || buying.isOpen) && <BottomBar buying={buying} goods={goods} onConsult={() => consult(true)} />}
      {buying.isTeamOpen && buying.chosen && (
        <TeamSheet
          goodsName={goods.name}
          onClaim={buying.claim}
          onClose={buying.closeTeam}
          onShared={() => tellShared('免费领分享', params, goods)}
          sku={buying.chosen.sku}
          team={team.data}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  barrage: { position: 'absolute', left: size(16) },
  appraisal: { backgroundColor: colors.card },
  none: { padding: size(40), gap: size(15), alignItems: 'center' },
  noneText: { fontSize: font(13), color: colors.textFaint },
});
