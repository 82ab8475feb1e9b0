/*
 * Lets the user pick one subject, or all of them, from a horizontal strip or from a list that
 * drops down over the page. Both end in choose, which marks the choice, closes the list, tells the
 * parent and scrolls the strip to the chosen item. The scrolling relies on positions and widths
 * that the strip's layout events have left in refs.
 */
import { useRef, useState } from 'react';
import { FlatList, Pressable, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { Gradient } from '../../components/Gradient';
import { IconFont } from '../../components/IconFont';
import { Label } from '../../components/Label';
import { colors, font, size } from '../../components/theme';
import { screenH } from '../../core/screen';
import type { Subject } from '../../services/records';

type NamedSubject = Pick<Subject, 'id' | 'subject_name'>;

interface AccountSelectionProps {
  /**
   * The ids serve as keys in both the strip and the list, so they have to be distinct.
   */
  subjectInfo: NamedSubject[];
  /** Gets nothing for "全部". */
  onSubject?: (subject?: NamedSubject) => void;
}

/** A strip of subjects to filter by, with the same subjects in a drop-down list. */
export function AccountSelection({ subjectInfo, onSubject }: AccountSelectionProps) {
  // Holds a place in subjectInfo, not a subject's id, so the mark stays at that place if the array
  // changes its order.
  const [current, setCurrent] = useState<'all' | number>('all');
  const [isOpen, setOpen] = useState(false);
  const strip = useRef<ScrollViewInstance>(null);
  // Measurements are kept in refs because they matter only at the next choice; storing them need
  // not render anything.
  const items = useRef<{ x: number; width: number }[]>([]);
  const stripWidth = useRef(0);

  // Tells the parent on every press, even when the same subject is chosen again.
  const choose = (place: 'all' | number) => {
    setCurrent(place);
    setOpen(false);
    onSubject?.(place === 'all' ? undefined : subjectInfo[place]);
    const item = place === 'all' ? undefined : items.current[place];
    // Puts the item's middle at the strip's middle. An item at 300, 60 wide, in a strip of 200
    // gives 300 + 30 - 100 = 230. One at 20 gives -50, which is raised to 0 below. "全部" stands
    // outside the strip, and like an item not yet measured it scrolls to the start.
    const x = item ? item.x + item.width / 2 - stripWidth.current / 2 : 0;
    strip.current?.scrollTo({ x: Math.max(0, x), animated: true });
  };

  return (
    <View style={[styles.all, isOpen && styles.opened]}>
      <View style={styles.row}>
        <Item isChosen={current === 'all'} name="全部" onPress={() => choose('all')} />
        <ScrollView
          horizontal
          onLayout={({ nativeEvent }) => {
            stripWidth.current = nativeEvent.layout.width;
          }}
          ref={strip}
          showsHorizontalScrollIndicator={false}
          snapToInterval={100}
          style={styles.strip}
        >
          {subjectInfo.map(({ id, subject_name }, place) => (
            <View
              key={id}
              onLayout={({ nativeEvent }) => {
                // Measured on the wrapper, whose x counts from the start of the strip's content.
                // Inside the wrapper, an item's x would say nothing of its place in the strip.
                items.current[place] = nativeEvent.layout;
              }}
            >
              <Item isChosen={current === place} name={subject_name} onPress={() => choose(place)} />
            </View>
          ))}
        </ScrollView>
        <Pressable
          accessibilityLabel="全部科目"
          accessibilityRole="button"
          onPress={() => setOpen(true)}
          style={styles.open}
        >
          <IconFont color={colors.text} name="xia" size={11} />
        </Pressable>
      </View>
      {isOpen && (
        <View style={styles.layer}>
          <Pressable
            accessibilityLabel="收起"
            onPress={() => setOpen(false)}
            style={[StyleSheet.absoluteFill, styles.dimmed]}
          />
          <FlatList
            contentContainerStyle={styles.listContent}
            data={subjectInfo}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item, index }) => (
              <Pill isChosen={current === index} name={item.subject_name} onPress={() => choose(index)} />
            )}
            showsVerticalScrollIndicator={false}
            style={styles.list}
          />
        </View>
      )}
    </View>
  );
}

/**
 * Shared by the strip's items and the list's pills, so both show the same choice and call the same
 * choose.
 */
interface ItemProps {
  name: string;
  isChosen: boolean;
  onPress: () => void;
}

const Item = ({ name, isChosen, onPress }: ItemProps) => (
  <Pressable accessibilityRole="tab" aria-selected={isChosen} hitSlop={7} onPress={onPress} style={styles.item}>
    <Label style={[styles.name, isChosen && styles.chosenName]}>{name}</Label>
    {isChosen && <View style={styles.underline} />}
  </Pressable>
);

/**
 * The gradient comes before the label so that it lies behind the text; the pill's hidden overflow
 * cuts it to the rounded corners.
 */
const Pill = ({ name, isChosen, onPress }: ItemProps) => (
  <Pressable accessibilityRole="button" aria-selected={isChosen} hitSlop={5} onPress={onPress} style={styles.pill}>
    {isChosen && <Gradient style={StyleSheet.absoluteFill} />}
    <Label style={[styles.pillName, isChosen && styles.chosenPillName]}>{name}</Label>
  </Pressable>
);

/**
 * Opening the list must not move what follows on the page: the padding of one screen height is
 * taken back by an equal negative margin. The layer starts at 70, which is the row's 24 above, 30
 * of height and 16 below, so the strip stays uncovered. The zIndex puts all this over later
 * siblings.
 */
const styles = StyleSheet.create({
  all: { zIndex: 99 },
  // Android scrolls a list only within its parents.
  opened: { paddingBottom: screenH, marginBottom: -screenH },
  row: {
    flexDirection: 'row',
    height: size(30),
    marginTop: size(24),
    marginBottom: size(16),
    marginHorizontal: size(16),
  },
  strip: { flex: 1 },
  item: { height: size(26), marginRight: size(16), alignItems: 'center' },
  name: { fontSize: font(16), color: colors.text },
  chosenName: { fontWeight: 'bold' },
  underline: { width: size(12), height: 2, marginTop: 1, borderRadius: 1, backgroundColor: colors.brand },
  open: { width: 40, height: 40, marginTop: -8, marginRight: -14, alignItems: 'center', justifyContent: 'center' },
  layer: { position: 'absolute', top: size(70), left: 0, right: 0, height: screenH },
  dimmed: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  list: {
    maxHeight: '60%',
    flexGrow: 0,
    backgroundColor: colors.card,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
  },
  listContent: { alignItems: 'center', paddingVertical: size(10) },
  pill: {
    height: size(30),
    borderRadius: size(15),
    paddingHorizontal: size(16),
    marginBottom: size(10),
    justifyContent: 'center',
    overflow: 'hidden',
  },
  pillName: { fontSize: font(14), color: colors.text },
  chosenPillName: { color: '#FFFFFF' },
});
