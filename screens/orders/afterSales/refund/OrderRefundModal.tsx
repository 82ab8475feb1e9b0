import { useState } from 'react';
import { routePushConsultWeChat } from '../../../../components/customerService';
import { Sheet } from '../../../../components/dialogs/Sheet';
import { useLoaded } from '../../../../components/loading/useLoaded';
import { colors, size } from '../../../../components/theme';
import { appConfig } from '../../../../core/settings';
import { getNewPayLogistics } from '../../../../services/afterSales';
import type { OrderDetail } from '../../../../services/orders';
import { emptyApplication } from './application';
import { RefundApplyView } from './RefundApplyView';
import { RefundLogisticsPicker } from './RefundLogisticsPicker';
import { RefundProgressView } from './RefundProgressView';

interface OrderRefundModalProps {
  nowData: Pick<OrderDetail, 'order_no' | 'refund_status'>;
  /** Closes it: it is there as long as it is drawn. */
  clickRefundModal: () => void;
  /** A refund was asked for: the order is no longer what it was. */
  getOrderList: () => void;
}

/** The sheet in which a student asks for his money back, or sees how far that is. */
export function OrderRefundModal({ nowData, clickRefundModal, getOrderList }: OrderRefundModalProps) {
  const { order_no, refund_status } = nowData;
  const [view, setView] = useState<'form' | 'companies' | 'progress'>(refund_status == null ? 'form' : 'progress');
  const [application, setApplication] = useState(emptyApplication);
  const companies = useLoaded(getNewPayLogistics);
  const views = {
    form: () => (
      <RefundApplyView
        application={application}
        onChange={(changed) => setApplication((before) => ({ ...before, ...changed }))}
        onChooseCompany={() => setView('companies')}
        onClose={clickRefundModal}
        onConsult={consult}
        onSent={() => {
          setView('progress');
          getOrderList();
        }}
        orderNo={order_no}
      />
    ),
    companies: () => (
      <RefundLogisticsPicker
        chosen={application.company}
        companies={companies}
        onClose={clickRefundModal}
        onSave={(company) => {
          if (company) setApplication((before) => ({ ...before, company }));
          setView('form');
        }}
      />
    ),
    progress: () => (
      <RefundProgressView
        companies={companies.data ?? []}
        onChangeKind={() => setView('form')}
        onClose={clickRefundModal}
        onConsult={consult}
        order={nowData}
      />
    ),
  };

  function consult() {
    clickRefundModal();
    void routePushConsultWeChat(appConfig.customerServiceAfterSales);
  }

  return (
    <Sheet
      dim={0.8}
      onBack={clickRefundModal}
      onOutside={clickRefundModal}
      style={{ maxHeight: '90%', paddingHorizontal: size(15), backgroundColor: colors.page }}
    >
      {views[view]()}
    </Sheet>
  );
}
