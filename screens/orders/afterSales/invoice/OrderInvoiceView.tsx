/*
 * Loads the invoice record of an order and chooses by it what stands under the header: loading,
 * the record, a failed page, a notice that there is none, or the form. A record is shown until 修改
 * is pressed; the form then takes its place and sends a change of that record instead of a new
 * application. What is typed lives in `application`, which isn't filled from the record. The
 * callbacks given to `submit` tell the outcome and lead back.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GradientButton } from '../../../../components/buttons';
import { routePushConsultWeChat } from '../../../../components/customerService';
import { DefContents, Loading } from '../../../../components/defaultPages';
import { FootedForm } from '../../../../components/FootedForm';
import { FormFields } from '../../../../components/FormFields';
import { Label } from '../../../../components/Label';
import { FailedPage } from '../../../../components/loading/FailedPage';
import { useLoaded } from '../../../../components/loading/useLoaded';
import { PressArea } from '../../../../components/PressArea';
import { SendButton } from '../../../../components/SendButton';
import { StackHeader } from '../../../../components/shell/StackHeader';
import { colors, font, size } from '../../../../components/theme';
import { useSubmission } from '../../../../components/useSubmission';
import { filterDataisNull, filterDicisEmpty } from '../../../../core/checks';
import { showToast, tellLost } from '../../../../core/messages';
import { back, useParams } from '../../../../core/navigation';
import { sendOnce } from '../../../../core/sendOnce';
import { appConfig } from '../../../../core/settings';
import { dispatch } from '../../../../core/store';
import { orderApplyForInvoice, orderEditInvoice, orderGetInvoice } from '../../../../services/afterSales';
import { emptyApplication, fieldsOf, isComplete } from './application';
import { InvoiceFillIn } from './InvoiceFillIn';
import { InvoiceResult } from './InvoiceResult';

/** 发票申请: asks for the invoice of an order, shows how far it is, and changes it until it is issued. */
export function OrderInvoiceView() {
  const { orderNo, isListInvoice } = useParams<'OrderInvoiceView'>();
  const { state, data, isRefused, reload } = useLoaded(() => orderGetInvoice({ orderNo }), [orderNo], {
    onFailure: tellLost('获取发票申请数据失败---'),
  });
  const record = filterDicisEmpty(data) ? data : undefined;
  // This starts as the very object `emptyApplication`, and `drawBody` compares with it by
  // identity. The first change makes a copy, so a form counts as touched even when its text is
  // deleted again.
  const [application, setApplication] = useState(emptyApplication);
  const [isChanging, setChanging] = useState(false);
  const { isSending, submit } = useSubmission();

  function submitInvoice() {
    // The check itself tells which field is missing, so there is nothing more to say here.
    if (!isComplete(application)) return;
    const fields = { order_no: orderNo, ...fieldsOf(application) };
    const id = record?.id;
    // The record's id decides between editing and applying. `send` is handed over uncalled, so the
    // request starts only when `sendOnce` calls it.
    const send = () => (filterDataisNull(id) ? orderEditInvoice({ id, ...fields }) : orderApplyForInvoice(fields));
    void submit(() => sendOnce(`invoice ${orderNo}`, fields, send), {
      onDone: () => showToast({ msg: '提交成功！' }),
      leadOn: () => void dispatch(back()),
      onFailure: tellLost('提交发票申请失败err--'),
    });
  }

  function modifyInvoice() {
    // The form opens blank and with 个人 chosen, also where the record is a company's.
    setApplication(emptyApplication);
    setChanging(true);
  }

  // The order of these cases matters. A record comes before the failures, so one that is at hand
  // is shown whatever `state` says, and the form is what remains when nothing above applies.
  function drawBody() {
    // What was typed stays where the page asks again by itself.
    if (state === 'loading' && data === undefined && application === emptyApplication)
      return <Loading msg="正在提交，请耐心等待..." />;
    // An invoice with the status '2' is issued and gets no button to change it.
    if (record && !isChanging)
      return (
        <Body
          foot={
            record.status !== '2' && (
              <GradientButton btnText="修改" customBtnStyle={styles.button} onClickBtn={modifyInvoice} />
            )
          }
        >
          <InvoiceResult invoiceData={record} />
        </Body>
      );
    // Trying again is offered for a failure that isn't a refusal; a refusal goes on to the notice
    // below. Without `isListInvoice` both cases are skipped, and an order without a record gets
    // the form.
    if (isListInvoice && !record && state === 'failed' && !isRefused) return <FailedPage onRetry={reload} />;
    if (isListInvoice && !record)
      return <DefContents msg="暂无发票信息，请点击页面右上角按钮，联系客服咨询详情。" type="ptjc" />;
    // Changes are merged into the latest state through the update function, so two that come
    // before the next drawing are both kept.
    return (
      <Body foot={<SendButton isSending={isSending} onPress={submitInvoice} style={styles.button} text="提交" />}>
        <FormFields isSending={isSending}>
          <InvoiceFillIn
            application={application}
            onChange={(changed) => setApplication((before) => ({ ...before, ...changed }))}
          />
        </FormFields>
      </Body>
    );
  }

  return (
    <>
      <StackHeader
        backColor="#777777"
        backSize={16}
        centred
        right={
          <PressArea
            onPress={() => void routePushConsultWeChat(appConfig.customerServiceAfterSales, '发票申请')}
            style={styles.consult}
          >
            <Label style={styles.consultText}>联系客服</Label>
          </PressArea>
        }
        rightWidth={consultWidth}
        title="发票申请"
      />
      <View style={styles.page}>{drawBody()}</View>
    </>
  );
}

/**
 * A `foot` of false or null is passed on as it is, so no empty padded strip is left at the bottom.
 */
const Body = ({ children, foot }: { children: ReactNode; foot: ReactNode }) => (
  <FootedForm foot={foot && <View style={styles.foot}>{foot}</View>} style={styles.body}>
    {children}
  </FootedForm>
);

/**
 * The header's `rightWidth` and the button itself share this width. It has to stand above
 * `styles`, which reads it as soon as the module loads.
 */
const consultWidth = size(80);

const styles = StyleSheet.create({
  consult: { width: consultWidth, height: 40, alignItems: 'center', justifyContent: 'center' },
  consultText: { fontSize: font(14), color: colors.brand },
  page: { flex: 1 },
  body: { padding: size(16), gap: size(12) },
  foot: { paddingHorizontal: size(16), paddingVertical: size(12) },
  button: { width: '100%', height: size(44) },
});
