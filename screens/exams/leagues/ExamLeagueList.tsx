import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font, size } from '../../../components/theme';
import { navigate, useBackButton } from '../../../core/navigation';
import { picture } from '../../../core/settings';
import { dispatch } from '../../../core/store';
import { PracticeComNewCard } from '../atlas/cards/PracticeComNewCard';
import { RaceCard } from './RaceCard';
import { loadRaces } from './races';

const leave = () => dispatch(navigate('TiKuIndex'));

const NoRaces = () => <Label style={styles.none}>当前科目暂无模考联赛</Label>;

/** The races of the mock-exam league, and its rules. */
export function ExamLeagueList() {
  const league = useLoaded(loadRaces, [], { onReturn: 'behindAnswers' });
  useBackButton(leave);
  return (
    <>
      <StackHeader centred onBack={leave} title="模考联赛" />
      <View style={styles.page}>
        <WhenLoaded empty={<NoRaces />} loaded={league}>
          {({ races, rules }) => (
            <ScrollView contentContainerStyle={styles.content}>
              {races.map((race) => (
                <RaceCard asOf={league.asOf} isCurrent={league.state !== 'loading'} key={race.id} race={race} />
              ))}
              {races.length === 0 && <NoRaces />}
              <PracticeComNewCard customStyle={styles.rules} title="赛事规则">
                <Label style={styles.rule}>{rules.join('\n')}</Label>
                <Image source={{ uri: picture('/rn/app/tiku/league/leagueBottom.png') }} style={styles.picture} />
              </PracticeComNewCard>
            </ScrollView>
          )}
        </WhenLoaded>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: size(16), gap: size(12) },
  none: { paddingVertical: size(48), textAlign: 'center', fontSize: font(14), color: colors.textFaint },
  rules: { paddingBottom: 0 },
  rule: {
    marginTop: size(10),
    marginHorizontal: size(16),
    fontSize: font(14),
    lineHeight: size(24),
    color: colors.textSoft,
  },
  picture: { alignSelf: 'flex-end', width: size(110), height: size(80) },
});
