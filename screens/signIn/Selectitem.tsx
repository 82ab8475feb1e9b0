import { useRef, useState } from 'react';
import { Image, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { Loading } from '../../components/defaultPages';
import { SmipleModal } from '../../components/dialogs/ChoiceModals';
import { Label } from '../../components/Label';
import { OnPicture } from '../../components/OnPicture';
import { PressArea } from '../../components/PressArea';
import { BackButton, HeaderBar, HeaderTitle } from '../../components/shell/StackHeader';
import { colors, font, size } from '../../components/theme';
import { useWaitingSign } from '../../components/useWaitingSign';
import { tellReason } from '../../core/messages';
import { back, useBackButton, useParams } from '../../core/navigation';
import { screenH } from '../../core/screen';
import { appConfig, picture } from '../../core/settings';
import { local } from '../../core/storage';
import { dispatch, useSelector } from '../../core/store';
import type { TabKey } from '../../models/app/effectTypes';
import { dropChoice } from '../../models/app/major';
import type { Id } from '../../services/records';
import type { Catalogue, ShapedCollege, Tile } from './colleges';
import { useCatalogue } from './useCatalogue';

const title = '选择专业';

/** The tab to come back to, by the page that the choice was opened from. */
const tabs: Record<string, TabKey> = { 题库: 'tk', 课程: 'kc', 商城: 'sc' };

async function choose(majorId: Id, isRouterType: TabKey | null) {
  void local.set(appConfig.localMajor, { localMajorId: majorId });
  await dispatch({ type: 'app/getSubjectsByMajor', payload: { majorId, isRouterType } });
}

/** The choice of a major, by college. Its first subject becomes the current one. */
export function Selectitem() {
  const { sourcePage = '' } = useParams<'Selectitem'>();
  const hasSubject = useSelector((state) => state.app.currentMajor.subjectId !== null);
  // As it was when the screen opened: a choice under way must not change the header.
  const [hasBack] = useState(hasSubject);
  const catalogue = useCatalogue();
  const [choices, setChoices] = useState(0);
  const isChoosing = choices > 0;
  const [hasChosen, setChosen] = useState(false);
  useWaitingSign(isChoosing);
  const onChoose = async (majorId: Id) => {
    setChosen(true);
    setChoices((count) => count + 1);
    try {
      await choose(majorId, tabs[sourcePage] ?? null);
    } catch (error) {
      console.log(error);
      tellReason(undefined, error);
    }
    setChoices((count) => count - 1);
  };
  const leave = () => {
    // A major that was refused must not be the next start's.
    if (isChoosing || (hasBack && hasChosen)) dropChoice();
    dispatch(back());
  };
  useBackButton(leave);
  return (
    <View style={styles.page}>
      <HeaderBar>
        {hasBack ? <BackButton onBack={leave} /> : <View style={styles.side} />}
        <HeaderTitle>{title}</HeaderTitle>
        <View style={styles.side} />
      </HeaderBar>
      {catalogue ? <Colleges {...catalogue} onChoose={onChoose} /> : <Loading />}
    </View>
  );
}

const headingHeight = 50;
const rowHeight = size(104) + 15;

const heightOf = ({ tiles }: ShapedCollege) => headingHeight + Math.ceil(tiles.length / 2) * rowHeight;

/** Where each college begins. */
const topsOf = (colleges: readonly ShapedCollege[]) =>
  colleges.map((_, place) => colleges.slice(0, place).reduce((sum, college) => sum + heightOf(college), 0));

function Colleges({ colleges, levels, onChoose }: Catalogue & { onChoose: (majorId: Id) => void }) {
  const [inFront, setInFront] = useState(0);
  const [asksLevel, setAsksLevel] = useState(false);
  const majors = useRef<ScrollViewInstance>(null);
  const tops = topsOf(colleges);
  const follow = (y: number) =>
    setInFront(
      Math.max(
        0,
        tops.findLastIndex((top) => top <= y + 1),
      ),
    );
  const press = ({ majorId }: Tile) => (majorId === undefined ? setAsksLevel(levels.length > 0) : onChoose(majorId));
  const takeLevel = (majorId: number) => {
    setAsksLevel(false);
    onChoose(majorId);
  };
  return (
    <View style={styles.columns}>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.names}>
        {colleges.map(({ id, name }, place) => (
          <PressArea
            accessibilityRole="tab"
            aria-selected={place === inFront}
            key={id}
            onPress={() => majors.current?.scrollTo({ y: tops[place], animated: false })}
          >
            <CollegeName isInFront={place === inFront} name={name} />
          </PressArea>
        ))}
      </ScrollView>
      <ScrollView
        contentContainerStyle={styles.majorsContent}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
        ref={majors}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        style={styles.majors}
      >
        {colleges.map((college) => (
          <View key={college.id} style={{ height: heightOf(college) }}>
            <View style={styles.heading}>
              <Image source={{ uri: picture('/rn/app/selectitem/title_l.png') }} style={styles.ornament} />
              <Label style={styles.headingText}>{college.name}</Label>
              <Image source={{ uri: picture('/rn/app/selectitem/title_r.png') }} style={styles.ornament} />
            </View>
            <View style={styles.tiles}>
              {college.tiles.map((tile) => (
                <PressArea key={tile.key} onPress={() => press(tile)} style={styles.tile}>
                  <Image source={{ uri: picture(`/rn/app/selectitem/${tile.icon}.png`) }} style={styles.icon} />
                  <Label numberOfLines={2} style={styles.name}>
                    {tile.name}
                  </Label>
                </PressArea>
              ))}
            </View>
          </View>
        ))}
      </ScrollView>
      <SmipleModal
        modalVisible={asksLevel}
        msgs={levels}
        onDelModal={() => setAsksLevel(false)}
        onItem={takeLevel}
        onRequestClose={() => setAsksLevel(false)}
      />
    </View>
  );
}

const CollegeName = ({ name, isInFront }: { name: string; isInFront: boolean }) => {
  const text = (
    <View>
      {isInFront && <View style={styles.dot} />}
      <Label numberOfLines={2} style={styles.college}>
        {name}
      </Label>
    </View>
  );
  if (!isInFront) return <View style={styles.collegeRow}>{text}</View>;
  return (
    <OnPicture source={{ uri: picture('/rn/app/selectitem/letbg.png') }} style={styles.collegeRow}>
      {text}
    </OnPicture>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F8F8F8' },
  side: { width: 40, height: 40 },
  columns: { flex: 1, flexDirection: 'row' },
  names: { width: size(76), flexGrow: 0, flexShrink: 0, backgroundColor: colors.card },
  collegeRow: { height: size(52), paddingHorizontal: size(8), alignItems: 'center', justifyContent: 'center' },
  college: { fontSize: font(14), lineHeight: font(17), color: colors.text, textAlign: 'center' },
  dot: {
    position: 'absolute',
    top: size(-1),
    left: size(-4),
    width: size(12),
    height: size(12),
    borderRadius: size(6),
    backgroundColor: colors.brand,
  },
  majors: { flex: 1, marginLeft: 10 },
  // Enough room below for the last college to be scrolled to the top.
  majorsContent: { paddingRight: 10, paddingBottom: screenH - 200 },
  heading: { height: headingHeight, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  headingText: { marginHorizontal: size(5), fontSize: 16, fontWeight: 'bold', color: colors.text },
  ornament: { width: 16, height: 10 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  tile: {
    width: size(128),
    height: size(104),
    marginBottom: 15,
    paddingTop: 15,
    borderRadius: size(8),
    backgroundColor: colors.card,
    alignItems: 'center',
  },
  icon: { width: 40, height: 40 },
  name: { marginTop: 8, fontSize: 12, color: colors.text, textAlign: 'center' },
});
