import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { MarkedTab, type MarkedTabProps } from '../../../components/MarkedTab';
import { noteMove } from '../../../components/strayTap';
import { colors, size } from '../../../components/theme';

export interface LessonTab {
  name: string;
  isThere: boolean;
  body: ReactNode;
  /** It takes the place of the page's bar. */
  hasOwnFoot?: boolean;
}

export type TabLook = Pick<MarkedTabProps, 'nameStyle' | 'chosenStyle' | 'style'>;

/** The student's choice, or what opens until he has made one. */
export function openTab(tabs: readonly LessonTab[], choice: string | undefined) {
  const wanted = [choice, '详情', '讲义'].flatMap((name) => tabs.find((tab) => tab.name === name) ?? []);
  return wanted[0] ?? tabs[0];
}

interface LessonTabsProps {
  tabs: readonly LessonTab[];
  open: LessonTab | undefined;
  look?: TabLook;
  onChoose: (name: string) => void;
}

export function LessonTabs({ tabs, open, look, onChoose }: LessonTabsProps) {
  const names = tabs.map(({ name }) => name).join();
  /** Since when they have stood as they do; at first they push nothing aside. */
  const since = useRef(Number.POSITIVE_INFINITY);
  // biome-ignore lint/correctness/useExhaustiveDependencies: one that comes or goes moves the others.
  useLayoutEffect(() => {
    noteMove(since.current);
    since.current = Date.now();
  }, [names]);
  return (
    <View accessibilityRole="tablist" style={styles.tabs}>
      {tabs.map(({ name }) => (
        <MarkedTab
          chosenStyle={styles.chosen}
          isChosen={name === open?.name}
          key={name}
          markStyle={styles.mark}
          name={name}
          onPress={() => onChoose(name)}
          {...look}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', justifyContent: 'space-evenly', backgroundColor: colors.card },
  chosen: { fontWeight: 'bold', color: colors.text },
  mark: { width: size(16) },
});
