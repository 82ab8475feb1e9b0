import type { ReactNode } from 'react';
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

/** These open by themselves, the first of them that is there. */
const first = ['详情', '讲义'];

/** The student's choice, or what opens until he has made one; nothing while that may still come. */
export function openTab(tabs: readonly LessonTab[], choice: string | undefined, isPending: boolean) {
  const find = (wanted: string | undefined) => tabs.find(({ name }) => name === wanted);
  const chosen = find(choice) ?? find(first[0]);
  return chosen || isPending ? chosen : (find(first[1]) ?? tabs[0]);
}

interface LessonTabsProps {
  tabs: readonly LessonTab[];
  open: LessonTab | undefined;
  look?: TabLook;
  onChoose: (name: string) => void;
}

export const LessonTabs = ({ tabs, open, look, onChoose }: LessonTabsProps) => (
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

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', justifyContent: 'space-evenly', backgroundColor: colors.card },
  chosen: { fontWeight: 'bold', color: colors.text },
  mark: { width: size(16) },
});
