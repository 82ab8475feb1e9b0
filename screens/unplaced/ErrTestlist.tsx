import type { ComponentProps } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { QuestionGroup } from '../../components/question/rules';
import type { Id } from '../../services/records';
import { ErrTestlistView } from '../practice/review/ErrTestlistView';

interface ErrTestlistProps extends Pick<ComponentProps<typeof ErrTestlistView>, 'isCollect' | 'goErrtest'> {
  istestid?: Id | null;
  errTest?: { testset: QuestionGroup[] };
  showLoding?: boolean;
}

/** The questions of one test, without how often they were answered. */
export function ErrTestlist({ istestid, errTest, showLoding, ...list }: ErrTestlistProps) {
  if (showLoding) {
    return (
      <View style={styles.centre}>
        <ActivityIndicator color="#6B6B6B" size="large" />
      </View>
    );
  }
  return <ErrTestlistView {...list} errTest={istestid ? errTest?.testset : undefined} withoutCounts />;
}

const styles = StyleSheet.create({ centre: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
