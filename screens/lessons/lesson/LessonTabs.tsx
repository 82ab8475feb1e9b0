import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MarkedTab, type MarkedTabProps } from '../../../components/MarkedTab';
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

/** So long, in ms, takes a student to see what stands where, and to aim. */
const glance = 300;

/** Whether tabs that he may have aimed at have just moved, as others came or went. */
function useJustMoved(tabs: readonly LessonTab[]) {
  const names = tabs.map(({ name }) => name).join();
  const [seen, setSeen] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setSeen(names), glance);
    return () => clearTimeout(timer);
  }, [names]);
  return seen !== undefined && seen !== names;
}

export function LessonTabs({ tabs, open, look, onChoose }: LessonTabsProps) {
  const haveJustMoved = useJustMoved(tabs);
  return (
    <View accessibilityRole="tablist" pointerEvents={haveJustMoved ? 'none' : 'auto'} style={styles.tabs}>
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
