import { StyleSheet, View } from 'react-native';
import { Loading } from '../../../components/defaultPages';
import { IconFont } from '../../../components/IconFont';
import { FailedPage } from '../../../components/loading/FailedPage';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors } from '../../../components/theme';
import { push, useParams } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { DpAppgetExample } from '../../../services/teaching';
import { StudentRows, TeacherRows } from './ExampleRows';
import { TwoTabs } from './TwoTabs';

/** 试讲示范: lectures of teachers, and excellent ones of students. */
export function Demonstrate() {
  const { subjectid } = useParams<'Demonstrate'>();
  const examples = useLoaded(() => DpAppgetExample({ subject_id: subjectid }), [subjectid]);
  return (
    <View style={styles.page}>
      <StackHeader
        centred
        right={
          <PressArea accessibilityLabel="搜索" onPress={() => dispatch(push('SearchForView'))} style={styles.search}>
            <IconFont color={colors.text} name="sousuo" size={18} />
          </PressArea>
        }
        title="试讲示范"
      />
      <WhenLoaded
        empty={<FailedPage onRetry={examples.reload} />}
        loaded={examples}
        loading={<Loading msg="正在加载，请稍后！" />}
      >
        {(data) => (
          <TwoTabs names={['老师示范', '优秀试讲']}>
            {[
              <TeacherRows colon=": " examples={data} key="teacher" />,
              <StudentRows colon=": " examples={data} key="student" />,
            ]}
          </TwoTabs>
        )}
      </WhenLoaded>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
