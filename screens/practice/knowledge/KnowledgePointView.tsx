import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { DefContents } from '../../../components/defaultPages';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { MarkedTab } from '../../../components/MarkedTab';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font, size } from '../../../components/theme';
import { back, replace, useBackButton, useParams } from '../../../core/navigation';
import { pageTitle } from '../../../core/pages';
import { dispatch } from '../../../core/store';
import type { KnowledgePoint } from '../../../services/notes';
import type { Id } from '../../../services/records';
import { loadPoints } from './loadPoints';
import { PointDetail } from './PointDetail';

/** The knowledge points behind what the student was looking at, a tab each. */
export function KnowledgePointView() {
  const params = useParams<'KnowledgePointView'>();
  const loaded = useLoaded(() => loadPoints(params));

  function leave() {
    const myNotes = { typeInx: 1, sensorsdataparams: pageTitle('我的笔记') } as const;
    dispatch(params.sourcePage === 'knowledgeNote' ? replace('MyNotesDetails', myNotes) : back());
  }
  useBackButton(leave);

  return (
    <View style={styles.page}>
      <StackHeader backSize={14} onBack={leave} title="知识点扩展" />
      <View style={styles.page}>
        <WhenLoaded empty={<DefContents msg="暂无知识点！" />} loaded={loaded}>
          {(points) => <Points points={points} />}
        </WhenLoaded>
      </View>
    </View>
  );
}

function Points({ points }: { points: KnowledgePoint[] }) {
  const [place, setPlace] = useState(0);
  /** The notes written here, by point. */
  const [notes, setNotes] = useState<Record<Id, string | null>>({});
  const scroller = useRef<ScrollViewInstance>(null);
  const point = points[place];
  return (
    <>
      <View style={styles.strip}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {points.map(({ id, knowledge_name }, index) => (
            <MarkedTab
              chosenStyle={styles.chosen}
              isChosen={index === place}
              key={id ?? index}
              name={knowledge_name}
              onPress={() => setPlace(index)}
            />
          ))}
        </ScrollView>
      </View>
      {point && (
        <ScrollView
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          onContentSizeChange={() => scroller.current?.scrollToEnd({ animated: false })}
          ref={scroller}
        >
          <PointDetail
            key={place}
            note={point.id in notes ? notes[point.id] : point.content}
            onNote={(note) => setNotes((now) => ({ ...now, [point.id]: note }))}
            point={point}
          />
        </ScrollView>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  strip: { backgroundColor: colors.card },
  chosen: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  content: { padding: size(16), paddingBottom: size(40), gap: size(15) },
});
