import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import type { Id, Subject } from '../../models/app/records';
import { sameId } from '../../models/ids';
import { IconFont } from '../IconFont';
import { MarkedTab } from '../MarkedTab';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';

interface StripProps {
  subjects: readonly Subject[];
  subjectId: Id | null;
  onChoose: (subject: Subject) => void;
  /** Opens and closes the list of all subjects. */
  onList: () => void;
}

/** The major's subjects in a row that keeps the current one in its middle. */
export function SubjectStrip({ subjects, subjectId, onChoose, onList }: StripProps) {
  const strip = useRef<ScrollViewInstance>(null);
  const [width, setWidth] = useState(0);
  /** Where the middle of each subject lies, by its id. */
  const [middles, setMiddles] = useState<Record<string, number>>({});
  const middle = middles[String(subjectId)];
  useEffect(() => {
    if (width && middle) strip.current?.scrollTo({ x: Math.max(0, middle - width / 2), animated: true });
  }, [width, middle]);
  return (
    <View style={styles.row}>
      <ScrollView
        horizontal
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        ref={strip}
        showsHorizontalScrollIndicator={false}
      >
        {subjects.map((subject) => (
          <MarkedTab
            chosenStyle={styles.current}
            isChosen={sameId(subject.id, subjectId)}
            key={subject.id}
            name={subject.subject_name}
            nameStyle={styles.name}
            onLayout={({ nativeEvent: { layout } }) =>
              setMiddles((known) => ({ ...known, [subject.id]: layout.x + layout.width / 2 }))
            }
            onPress={() => onChoose(subject)}
            style={styles.subject}
          />
        ))}
      </ScrollView>
      <PressArea accessibilityLabel="切换科目" onPress={onList} style={styles.list}>
        <IconFont color={colors.text} name="san-xiala" size={16} />
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: size(40), flexDirection: 'row', backgroundColor: colors.page },
  subject: { height: '100%', minWidth: 40, paddingHorizontal: size(16) },
  name: { fontSize: font(16), color: colors.text },
  current: { fontWeight: 'bold' },
  list: { width: size(44), alignItems: 'center', justifyContent: 'center' },
});
