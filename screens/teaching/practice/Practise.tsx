import { Image, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { FailedPage } from '../../../components/loading/FailedPage';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { SpacedList } from '../../../components/longLists/SpacedList';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { navigate, push, useParams } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { mapData } from '../../../core/requests';
import { appConfig } from '../../../core/settings';
import { dispatch, getState, useSelector } from '../../../core/store';
import { orderToPractice } from '../../../services/teaching';
import { chances } from './allowance';
import { NoticeBar } from './NoticeBar';
import { QuestionCard } from './QuestionCard';

const guides = [
  {
    name: '面试流程',
    path: appConfig.interview,
    picture: require('../../../app/assets/images/orderPractice/interviewIcon.png'),
  },
  {
    name: '礼仪技巧',
    path: appConfig.etiquette,
    picture: require('../../../app/assets/images/orderPractice/etiquette.png'),
  },
];

/** 顺序练习: the questions of a subject, each to be answered with a lecture. */
export function Practise() {
  const { subjectid } = useParams<'Practise'>();
  const user = useSelector((state) => state.comment.user);
  const practice = useLoaded(
    async () =>
      mapData(
        await orderToPractice({ subject_id: subjectid, user_id: user?.id }),
        ({ number_info, ...practice }) => number_info && { ...practice, ...chances(number_info) },
      ),
    [subjectid, user?.id],
    { onReturn: true },
  );
  return (
    <WhenLoaded empty={<FailedPage onRetry={practice.reload} />} loaded={practice}>
      {({ questions, used, left, is_open, open_message }) => (
        <>
          <NoticeBar text={open_message} />
          <SpacedList
            contentContainerStyle={styles.content}
            data={questions}
            keyExtractor={({ id }) => String(id)}
            ListHeaderComponent={<Top left={left} used={used} />}
            renderItem={({ item }) => (
              <QuestionCard
                onStart={() =>
                  dispatch(
                    push('DoQuestion', {
                      type: '1',
                      id: '',
                      count: left,
                      isOpen: is_open,
                      questionid: item.id,
                      teacherid: user?.teacher_id ?? '',
                      userid: user?.id ?? '',
                      student: getState().app.user.id,
                      testdemand: item.test_demand,
                      testtitle: item.test_title,
                      testmaterial: item.test_material,
                    }),
                  )
                }
                onView={() => routerNavigate('Commentdetails', { id: item.task_id ?? '' }, '查看点评')}
                question={item}
              />
            )}
            showsVerticalScrollIndicator={false}
            space={size(12)}
          />
        </>
      )}
    </WhenLoaded>
  );
}

const Top = ({ used, left }: { used: number; left: number }) => (
  <View style={styles.top}>
    <Image source={require('../../../app/assets/images/orderPractice/orderPractice.png')} style={styles.banner} />
    <View style={styles.guides}>
      {guides.map(({ name, path, picture }, place) => (
        <View key={name} style={styles.half}>
          {place > 0 && (
            <Image source={require('../../../app/assets/images/orderPractice/topLine.png')} style={styles.line} />
          )}
          <PressArea
            onPress={() => dispatch(navigate('webview', { type: 'swiper', routeName: name, path }))}
            style={styles.guide}
          >
            <Image source={picture} style={styles.glyph} />
            <Label style={styles.guideName}>{name}</Label>
          </PressArea>
        </View>
      ))}
    </View>
    <View style={styles.figures}>
      <Image source={require('../../../app/assets/images/orderPractice/trumpet.png')} style={styles.trumpet} />
      <Label style={styles.figuresText}>{`通知：你已使用${used}次点评机会，剩余${left}次`}</Label>
    </View>
  </View>
);

const styles = StyleSheet.create({
  content: { padding: size(15) },
  top: { gap: size(12) },
  banner: { width: size(345), height: size(120), borderRadius: size(10) },
  guides: { paddingVertical: size(12), flexDirection: 'row', borderRadius: 8, backgroundColor: colors.card },
  half: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  line: { width: 2, height: size(44) },
  guide: { flex: 1, gap: size(6), alignItems: 'center' },
  glyph: { width: size(44), height: size(44) },
  guideName: { fontSize: font(14), color: colors.text },
  figures: { flexDirection: 'row', alignItems: 'center', gap: size(6) },
  trumpet: { width: size(18), height: size(18) },
  figuresText: { flex: 1, fontSize: font(12), color: colors.textSoft },
});
