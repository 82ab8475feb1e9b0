import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DefContents } from '../../../components/defaultPages';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { SpacedList } from '../../../components/longLists/SpacedList';
import { useFeature } from '../../../components/question/home/useFeature';
import { StackHeader } from '../../../components/shell/StackHeader';
import { size } from '../../../components/theme';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { navigate, useBackButton, useParams } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { dispatch, getState, useSelector } from '../../../core/store';
import { getForecastOrPass } from '../../../services/papers';
import { PaperCard } from './PaperCard';
import { isForecast, isOpenToAll, takeStep } from './paperLists';
import type { PaperListParams } from './params';
import { hasUpdateRules } from './seenRules';
import { UpdateRules } from './UpdateRules';

function reportView({ name }: PaperListParams) {
  const { subjectName, majorName } = getState().app.currentMajor;
  rnSensorsAnalytics('TExamListView', { original_page: name, subject_name: subjectName, major_name: majorName });
}

/** The lists of the question bank lead back there, any other to the special practice. */
function goBack({ type }: PaperListParams) {
  if ([1, 2, 3].includes(Number(type))) dispatch(navigate('TiKuIndex'));
  else routerNavigate('SpecialPractice', null, '专项练习');
}

/** The whole papers of one kind, by chapter. */
export function Papertestlist() {
  const params = useParams<'Papertestlist'>();
  const { type, name, pop_type } = params;
  const { isLocked, enter, dialog } = useFeature(isForecast(params) ? 'PapertestlistMX' : 'PapertestlistJX', {
    isStatus: isOpenToAll(params),
    pop_type,
  });
  const user = useSelector((state) => state.app.user.id);
  const subject = useSelector((state) => params.subjectid ?? state.app.currentMajor.subjectId);
  const groups = useLoaded(
    () => getForecastOrPass({ subject_id: subject, user_id: user, type }),
    [subject, user, type],
    { onReturn: 'behindAnswers' },
  );
  const [open, setOpen] = useState(0);
  const begin = useEffectEvent(() => reportView(params));
  useEffect(() => begin(), []);
  useBackButton(() => goBack(params));

  return (
    <>
      <StackHeader onBack={() => goBack(params)} title={name} />
      <View style={styles.page}>
        <WhenLoaded empty={<DefContents msg={`当前科目暂无${name}`} />} loaded={groups}>
          {(list) => (
            <>
              {hasUpdateRules(params) && <UpdateRules chapter={list[0]?.id} subject={subject} />}
              <SpacedList
                contentContainerStyle={styles.cards}
                data={list}
                extraData={open}
                keyExtractor={({ id }) => String(id)}
                renderItem={({ item, index }) => (
                  <PaperCard
                    asOf={groups.asOf}
                    group={item}
                    isLocked={isLocked}
                    isOpen={index === open}
                    onPaper={(paper) => enter(() => takeStep(paper, params, groups.asOf))}
                    onPress={() => setOpen(index === open ? -1 : index)}
                  />
                )}
                space={size(12)}
              />
            </>
          )}
        </WhenLoaded>
      </View>
      {dialog}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cards: { paddingVertical: size(12), paddingBottom: size(30) },
});
