import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { StackHeader } from '../../../components/shell/StackHeader';
import { size } from '../../../components/theme';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { back, useBackButton, useParams } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { dispatch, getState, useSelector } from '../../../core/store';
import { HeadBlock } from './HeadBlock';
import { resultKinds } from './kinds';
import type { TestResultParams } from './params';

function reportView({ isTestType = '', originalPage = '', examName = '' }: TestResultParams) {
  const { subjectName, majorName } = getState().app.currentMajor;
  rnSensorsAnalytics('TestResultView', {
    exam_type: isTestType,
    original_page: originalPage,
    exam_name: examName,
    subject_name: subjectName,
    major_name: majorName,
  });
}

const openAnalysis = (params: TestResultParams) =>
  routerNavigate('ExamAnalysis', { ...params, errtype: 1, targets: null, sourcePage: 'test' }, '查看解析');

/** The report of a finished test of any kind. */
export function ExamTestresult() {
  const params = useParams<'ExamTestresult'>();
  const kind = resultKinds[params.istest];
  const user = useSelector((state) => state.app.user.id);
  const report = useLoaded(async () => kind?.load(params, user), [params.istest, params.testid]);
  useEffect(() => reportView(params), [params]);

  const goBack = () => {
    if (kind) kind.back(params);
    else dispatch(back());
  };
  useBackButton(goBack);

  return (
    <>
      <StackHeader centred onBack={goBack} title="测试报告" />
      <View style={styles.page}>
        <WhenLoaded loaded={report}>
          {(data) =>
            kind && (
              <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
                <HeadBlock
                  head={kind.head(data)}
                  istest={params.istest}
                  onAnalysis={() => openAnalysis(params)}
                  onRetake={() => kind.retake(params)}
                />
              </ScrollView>
            )
          }
        </WhenLoaded>
      </View>
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { paddingBottom: size(24) } });
