/*
 * Lets the user pick a major from a long pane that holds a section for each college, with a column
 * of colleges beside it as an index. The two sides are tied through the scroll position: a tap in
 * the column only scrolls the pane, and the pane's scroll events then move the highlight, which in
 * turn scrolls the column. For this, each section reports its top when it is laid out. A tap on a
 * major updates the marks and tells the caller, who also decides when the dialog closes.
 */
import { useEffect, useRef, useState } from 'react';
import { Image, Pressable, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { picture } from '../../core/settings';
import { sameId } from '../../models/ids';
import type { College, Id } from '../../services/records';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';
import { Dialog } from './Dialog';

interface AnswerMajorModalProps {
  isMajorModal?: boolean;
  /**
   * The order matters: a college's place in this list is its index in the highlight, in `tops` and
   * in the callback.
   */
  AllMajorInfo: College[];
  /** The college highlighted at the start. */
  collegeIndex?: number;
  /** The major chosen at the start. */
  majorId?: Id | null;
  /**
   * Called for a tap outside, not after a choice; the receiver of the choice has to close the
   * dialog if it should go.
   */
  closeMajorModal: () => void;
  /** Gets the major, the place of its college and "all", the subject to begin with. */
  getSubjectCallBack: (majorId: Id, collegeIndex: number, subject: 'all') => void;
}

/** The section that the pane shows when scrolled to `y`: from 50 units before its top on. */
export function sectionAt(tops: number[], y: number) {
  // With tops 0, 600 and 1300, a `y` of 560 first fails at 1300 (1250 > 560), so `next` is 2 and
  // the answer 1. At 540 the second top already fails (550 > 540) and the answer is 0.
  const next = tops.findIndex((top) => top - 50 > y);
  // No later top means the last section. The answer is -1 when there are no tops yet or the pane
  // is pulled more than 50 beyond a first top of 0; no college is highlighted then.
  return (next < 0 ? tops.length : next) - 1;
}

/** The choice of a college and one of its majors for questions to the teachers. */
export function AnswerMajorModal(props: AnswerMajorModalProps) {
  const { isMajorModal, AllMajorInfo: colleges, closeMajorModal, getSubjectCallBack } = props;
  // The props give only the starting values. Later changes to them do not reach this state while
  // the component stays mounted.
  const [chosen, setChosen] = useState({ collegeIndex: props.collegeIndex, majorId: props.majorId });
  const pane = useRef<ScrollViewInstance>(null);
  // A ref and not state, because the tops are read only in event handlers and a new one needs no
  // render.
  const tops = useRef<number[]>([]);
  // Keeps the major, since scrolling past a college must not change what was chosen. The update
  // builds on the latest state, as scroll events come in quick succession.
  const highlight = (collegeIndex: number) => setChosen((now) => ({ ...now, collegeIndex }));
  return (
    <Dialog dim={0} onOutside={closeMajorModal} place="fill" visible={isMajorModal}>
      <View pointerEvents="none" style={styles.top} />
      <View style={[styles.middle, styles.dimmed]}>
        {colleges.length > 0 && (
          <View style={styles.panel}>
            <Colleges
              chosen={chosen.collegeIndex}
              colleges={colleges}
              onChoose={(place) => pane.current?.scrollTo({ y: tops.current[place] ?? 0, animated: true })}
            />
            <ScrollView
              contentContainerStyle={styles.sections}
              onScroll={({ nativeEvent }) => highlight(sectionAt(tops.current, nativeEvent.contentOffset.y))}
              ref={pane}
              scrollEventThrottle={16}
              style={styles.pane}
            >
              {colleges.map((college, place) => (
                <View
                  key={college.id}
                  onLayout={({ nativeEvent }) => {
                    // Relative to the scrolled content, because the measured view is its direct
                    // child; another wrapper between them would make this useless as a scroll
                    // offset.
                    const { y } = nativeEvent.layout;
                    tops.current[place] = y;
                    // Opens the pane at the highlighted college. This has to wait for the layout,
                    // as the section's top is unknown before, and it jumps so that the pane does
                    // not glide there on opening.
                    if (place === chosen.collegeIndex) pane.current?.scrollTo({ y, animated: false });
                  }}
                >
                  <Section
                    college={college}
                    majorId={chosen.majorId}
                    onChoose={(majorId) => {
                      // Sets the college as well, because the tapped major may lie in a section
                      // further down than the one highlighted by scrolling.
                      setChosen({ collegeIndex: place, majorId });
                      getSubjectCallBack(majorId, place, 'all');
                    }}
                  />
                </View>
              ))}
            </ScrollView>
          </View>
        )}
      </View>
      <View pointerEvents="none" style={[styles.bottom, styles.dimmed]} />
    </Dialog>
  );
}

interface CollegesProps {
  colleges: College[];
  /**
   * A place in `colleges`; undefined or -1 leaves every tab unselected.
   */
  chosen?: number;
  onChoose: (place: number) => void;
}

/** The column of colleges; it moves along with the chosen one. */
function Colleges({ colleges, chosen, onChoose }: CollegesProps) {
  const column = useRef<ScrollViewInstance>(null);
  // State, so that the effect below runs again once the height is known.
  const [height, setHeight] = useState(0);
  useEffect(() => {
    // The middle of the chosen row. With rows 52 high and a column of 400, place 10 has its middle
    // at 546 and scrolls to 346; place 3 has it at 182, which would give -18 and is held at 0.
    const middle = ((chosen ?? 0) + 0.5) * rowHeight;
    // Before the first layout the height is 0 and there is nothing to centre in, so the scroll is
    // left out.
    if (height) column.current?.scrollTo({ y: Math.max(0, middle - height / 2), animated: true });
  }, [chosen, height]);
  return (
    <ScrollView
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      ref={column}
      showsVerticalScrollIndicator={false}
      style={styles.column}
    >
      {colleges.map(({ id, college_name }, place) => (
        <Pressable
          accessibilityRole="tab"
          aria-selected={place === chosen}
          key={id}
          onPress={() => onChoose(place)}
          style={[styles.college, place === chosen && styles.current]}
        >
          <Label numberOfLines={2} style={styles.collegeName}>
            {college_name}
          </Label>
        </Pressable>
      ))}
    </ScrollView>
  );
}

interface SectionProps {
  college: College;
  /**
   * Compared in every section, so a major listed under two colleges is marked in both.
   */
  majorId?: Id | null;
  onChoose: (majorId: Id) => void;
}

const Section = ({ college, majorId, onChoose }: SectionProps) => (
  <>
    <View style={styles.title}>
      <Image source={{ uri: picture('/rn/app/selectitem/title_l.png') }} style={styles.ornament} />
      <Label style={styles.titleText}>{college.college_name}</Label>
      <Image source={{ uri: picture('/rn/app/selectitem/title_r.png') }} style={styles.ornament} />
    </View>
    <View style={styles.majors}>
      {college.majors.map(({ id, major_name }) => (
        <PressArea
          accessibilityRole="radio"
          aria-checked={sameId(id, majorId)}
          key={id}
          onPress={() => onChoose(id)}
          style={[styles.major, sameId(id, majorId) && styles.chosen]}
        >
          <Label style={styles.majorName}>{major_name}</Label>
        </PressArea>
      ))}
    </View>
  </>
);

/**
 * Shared by the row's style and the centring above, which must agree. It has to stay before
 * `styles`, which reads it as soon as the module loads.
 */
const rowHeight = size(52);

/**
 * In a low window the strips above and below shrink, while the middle keeps at least its 200
 * units; in a high one the middle takes the rest.
 */
const styles = StyleSheet.create({
  top: { height: size(100), flexShrink: 1 },
  middle: { flexGrow: 1, flexBasis: size(200) },
  bottom: { height: size(150), flexShrink: 1 },
  dimmed: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  panel: { flex: 1, flexDirection: 'row', backgroundColor: colors.card },
  column: { width: size(82), flexGrow: 0, backgroundColor: '#EFEFEF' },
  college: { height: rowHeight, alignItems: 'center', justifyContent: 'center' },
  current: { backgroundColor: colors.card },
  collegeName: { fontSize: font(14), lineHeight: font(17), color: colors.text, textAlign: 'center' },
  pane: { flex: 1 },
  // The space below lets every college be scrolled to the top.
  sections: { paddingHorizontal: size(24), paddingBottom: size(500) },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: size(16) },
  ornament: { width: size(16), height: size(10) },
  titleText: { marginHorizontal: size(5), fontSize: font(14), fontWeight: 'bold', color: colors.text },
  majors: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  major: {
    width: size(100),
    marginTop: size(12),
    paddingVertical: size(14),
    borderRadius: 8,
    backgroundColor: '#F6F6F6',
    alignItems: 'center',
  },
  chosen: { backgroundColor: '#E4FBF5' },
  majorName: { fontSize: font(12), color: colors.text, textAlign: 'center' },
});
