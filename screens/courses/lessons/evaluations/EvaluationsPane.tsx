import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GradientButton } from '../../../../components/buttons';
import { DefContents } from '../../../../components/defaultPages';
import { Label } from '../../../../components/Label';
import type { Loaded } from '../../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../../components/loading/WhenLoaded';
import { SpacedList } from '../../../../components/longLists/SpacedList';
import { colors, font, size } from '../../../../components/theme';
import { useParams } from '../../../../core/navigation';
import { routerNavigate } from '../../../../core/pages';
import type { Evaluations } from '../../../../services/courses';
import { FootBar } from '../FootBar';
import { useLessonActions } from '../LessonActions';
import { EvaluationCard } from './EvaluationCard';

/** What students say about the course. */
export function EvaluationsPane({ evaluations }: { evaluations: Loaded<Evaluations> }) {
  const { ensureSignedIn } = useLessonActions();
  const { courseIndexId } = useParams<'Livelist'>();
  const { bottom } = useSafeAreaInsets();
  const write = () => {
    if (ensureSignedIn()) routerNavigate('sendLearnExprience', { pageType: 'liveList', courseIndexId }, '课程评价');
  };
  return (
    <View style={styles.pane}>
      <WhenLoaded
        empty={<DefContents msg="暂无评价" type="live" />}
        isEmpty={({ appraise_list }) => appraise_list.length === 0}
        loaded={evaluations}
      >
        {({ appraise_list }) => (
          <SpacedList
            contentContainerStyle={[styles.content, { paddingBottom: size(68) + bottom }]}
            data={appraise_list}
            keyExtractor={(_, place) => String(place)}
            ListFooterComponent={<Label style={styles.end}>已经加载完毕</Label>}
            renderItem={({ item }) => <EvaluationCard evaluation={item} />}
            showsVerticalScrollIndicator={false}
            space={size(12)}
          />
        )}
      </WhenLoaded>
      <FootBar>
        <GradientButton btnText="立即评价" customBtnStyle={styles.button} onClickBtn={write} />
      </FootBar>
    </View>
  );
}

const styles = StyleSheet.create({
  pane: { flex: 1, backgroundColor: colors.page },
  content: { paddingTop: size(12), alignItems: 'center' },
  end: { paddingVertical: size(12), fontSize: font(12), color: colors.textFaint },
  button: { width: size(120) },
});
