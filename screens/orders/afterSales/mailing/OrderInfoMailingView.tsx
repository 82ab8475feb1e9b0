/*
 * Loads the mailing information of an order and shows it under two tabs, what can still be asked
 * for and what has been. The ids chosen in the first tab go on to the confirmation page as one
 * string, and an order number from the second opens its logistics. A presale order shows a notice
 * instead of the tabs.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Loading } from '../../../../components/defaultPages';
import { Label } from '../../../../components/Label';
import { FailedPage } from '../../../../components/loading/FailedPage';
import { useLoaded } from '../../../../components/loading/useLoaded';
import { useRenewal } from '../../../../components/loading/useRenewal';
import { PressArea } from '../../../../components/PressArea';
import { colors, font, size } from '../../../../components/theme';
import { showToast } from '../../../../core/messages';
import { navigate, useParams } from '../../../../core/navigation';
import { succeeded } from '../../../../core/requests';
import { readAs } from '../../../../core/requests/shape';
import { dispatch, useSelector } from '../../../../core/store';
import { sameId } from '../../../../models/ids';
import { getMailingInfomation, type MailingInfo, mailingInfo } from '../../../../services/afterSales';
import { PresaleNotice } from '../PresaleNotice';
import { AlreadyApplyFor } from './AlreadyApplyFor';
import { listGroups } from './groups';
import { materialStyles } from './Materials';
import { WaitApplyForView } from './WaitApplyForView';

/**
 * The position counts: 0 shows WaitApplyForView, 1 shows AlreadyApplyFor.
 */
const tabs = ['待申请', '已申请'];

/** 资料邮寄: the printed materials of an order, those to ask for and those asked for. */
export function OrderInfoMailingView() {
  const { orderNo, source, isPresale } = useParams<'OrderInfoMailingView'>();
  const userId = useSelector((state) => state.app.user.id);
  // Kept here, above the loading page, so the same tab is open after a reload.
  const [tabIndex, setTabIndex] = useState(0);
  // A good reply, or one without data, is passed on as it is. A refusal that carries data is
  // turned into a good reply with nothing to list.
  const { state, data, reload } = useLoaded(async () => {
    const reply = await getMailingInfomation({ orderNo, source: source ?? '', userId });
    if (succeeded(reply) || !reply?.data) return reply;
    // Where nothing can be asked for, it may still say who helps.
    const refused = readAs(mailingInfo, reply.data) as MailingInfo | undefined;
    // With ret 200 this counts as loaded, so the student sees empty tabs or the presale notice
    // instead of the failure page. pendingMaterials is left out, which listGroups turns into an
    // empty list.
    return { ret: 200, data: { service: refused?.service, subOrders: [] } };
  }, [orderNo, source, userId]);
  // Coming back from the confirmation page loads again, so materials just asked for can move to
  // the other tab.
  useRenewal(true, reload);

  // The ids keep the order of choosing, so 5 and then 3 give "5,3". The confirmation page sorts
  // its groups by id, so that order does not show there.
  function goToOrderInfoMailingConfirm(chosen: readonly number[]) {
    if (!chosen.length) return showToast({ msg: '请选择要邮寄的资料！' });
    dispatch(navigate('OrderInfoMailingConfirmView', { selectType: chosen.join(','), orderNo, source }));
  }

  // Also when it loads anew: what was chosen may have been asked for meanwhile.
  if (state === 'loading') return <Loading msg="正在加载，请稍后！" />;
  if (state === 'failed') return <FailedPage onRetry={reload} />;
  if (data && sameId(isPresale, 1))
    return <PresaleNotice service={data.service} text="新教材未到，暂不支持申请！具体等待班主任通知。" />;
  // Only the view of the open tab is mounted, so changing tabs drops what was ticked in
  // WaitApplyForView.
  return (
    <>
      <View style={styles.tabs}>
        {tabs.map((name, place) => (
          <PressArea
            accessibilityRole="tab"
            aria-selected={place === tabIndex}
            key={name}
            onPress={() => setTabIndex(place)}
            style={styles.tab}
          >
            <Label style={[styles.name, place === tabIndex && styles.chosen]}>{name}</Label>
          </PressArea>
        ))}
      </View>
      <ScrollView contentContainerStyle={materialStyles.page}>
        {tabIndex === 0 ? (
          <WaitApplyForView groups={listGroups(data?.pendingMaterials)} onSend={goToOrderInfoMailingConfirm} />
        ) : (
          <AlreadyApplyFor
            mailings={data?.subOrders ?? []}
            onOpen={(orderno) => dispatch(navigate('OrderLogistics', { orderno, source }))}
          />
        )}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', backgroundColor: colors.card },
  tab: { flex: 1, height: size(44), alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: font(15), color: colors.textSoft },
  chosen: { fontWeight: 'bold', color: colors.text },
});
