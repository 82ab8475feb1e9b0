import { StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font, size } from '../../../components/theme';
import { useParams } from '../../../core/navigation';
import { currentStudent } from '../../../models/app/currentStudent';
import { getWanExamRanking } from '../../../services/leagues';
import { Ranking } from './Ranking';

/** The ranking of a league's paper, over the report of the student's own. */
export function ExamLeagueRanjingList() {
  const { paperid = '' } = useParams<'ExamLeagueRanjingList'>();
  const ranking = useLoaded(() => {
    const { userId, subjectId } = currentStudent();
    return getWanExamRanking({ subject_id: subjectId, paper_type: paperid, user_id: userId });
  }, [paperid]);
  if (ranking.data?.user100.length) return <Ranking ranking={ranking.data} />;

  const none = <Label style={styles.none}>暂无排名信息</Label>;
  return (
    <>
      <StackHeader backColor="#000000" centred title="模考联赛" />
      <View style={styles.page}>
        <WhenLoaded empty={none} loaded={ranking}>
          {() => none}
        </WhenLoaded>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  none: { marginTop: size(120), textAlign: 'center', fontSize: font(14), color: colors.textFaint },
});
