import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea, reach } from '../../../components/PressArea';
import { findRight, isHeld } from '../../../components/question/home/featureRights';
import { colors, font, size } from '../../../components/theme';
import { navigate } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { dispatch, getState } from '../../../core/store';
import { currentSubject } from '../../../models/app/currentSubject';
import { isGranted } from '../../../models/app/rights';
import type { Suggestion } from '../../../services/studyReport';
import { Block } from './Block';

function openAtlas(tabInxData: number) {
  const rights = currentSubject(getState().app)?.testlib_permission ?? [];
  const access = { isStatus: isHeld(findRight(rights, 16)), specialPracticeStatus: isHeld(findRight(rights, 7)) };
  routerNavigate('IntelligentAtlasView', { pageName: 'StudyReportView', tabInxData, ...access }, '智能图谱');
}

/** Where a suggestion leads, by its `jumpType`. */
const roads: Record<string, () => void> = {
  101: () => dispatch(navigate('TiKuIndex')),
  103: () => dispatch(navigate('SVipIndex')),
  104: () => openAtlas(2),
  105: () => openAtlas(1),
};

/** What the school advises; the newest comes last and stands first. */
export function Suggestions({ suggestions }: { suggestions: readonly Suggestion[] }) {
  const [chosen, setChosen] = useState(0);
  const tabs = [...suggestions].reverse();
  const suggestion = tabs[chosen];
  return (
    <Block title="学习建议">
      <View style={styles.tabs}>
        {tabs.map(({ title }, place) => (
          <PressArea
            accessibilityRole="tab"
            aria-selected={place === chosen}
            hitSlop={reach(size(32))}
            // biome-ignore lint/suspicious/noArrayIndexKey: two may have the same title.
            key={place}
            onPress={() => setChosen(place)}
            style={[styles.tab, place === chosen && styles.chosen]}
          >
            <Label style={[styles.tabName, place === chosen && styles.chosenName]}>{title}</Label>
            {place === chosen && <View style={styles.triangle} />}
          </PressArea>
        ))}
      </View>
      {suggestion && (
        <View style={styles.suggestion}>
          <View style={styles.line}>
            <Label style={styles.subTitle}>{suggestion.subTitle}:</Label>
            {isGranted(suggestion.visible) && (
              <PressArea
                hitSlop={reach(size(20))}
                onPress={() => roads[String(suggestion.jumpType)]?.()}
                style={styles.road}
              >
                <Label style={styles.roadName}>{suggestion.buttonText}</Label>
                <IconFont color={colors.brand} name="san-jinru" size={10} />
              </PressArea>
            )}
          </View>
          <Label style={styles.content}>{suggestion.content}</Label>
        </View>
      )}
    </Block>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', flexWrap: 'wrap', gap: size(12) },
  tab: {
    maxWidth: '100%',
    minHeight: size(32),
    paddingHorizontal: size(14),
    paddingVertical: size(6),
    borderRadius: size(16),
    justifyContent: 'center',
    backgroundColor: colors.page,
  },
  chosen: { backgroundColor: colors.brand },
  tabName: { fontSize: font(13), color: colors.textSoft },
  chosenName: { color: '#FFFFFF' },
  triangle: {
    position: 'absolute',
    bottom: -size(4),
    width: size(8),
    height: size(8),
    alignSelf: 'center',
    transform: [{ rotate: '45deg' }],
    backgroundColor: colors.brand,
  },
  suggestion: { padding: size(12), gap: size(10), borderRadius: 8, backgroundColor: colors.page },
  line: {
    minHeight: size(20),
    gap: size(10),
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
  },
  subTitle: { flex: 1, fontSize: font(14), fontWeight: 'bold', color: colors.text },
  road: { maxWidth: '50%', flexDirection: 'row', alignItems: 'center', gap: size(4) },
  roadName: { flexShrink: 1, fontSize: font(13), color: colors.brand },
  content: { fontSize: font(13), lineHeight: font(20), color: colors.textSoft },
});
