/*
 * Draws the panel under an open chapter: a row of practice buttons, a line, and a bottom row with
 * the counts of mistakes and favourites. Which buttons appear depends on the chapter alone, and
 * each press goes straight to a callback of the list. The panel has a fixed height that the list
 * adds to the open row, so its content has to fit that height.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import type { Chapter } from '../../../services/questions';
import { Label } from '../../Label';
import { PressArea, reach } from '../../PressArea';
import { colors, font, size } from '../../theme';

/** 3 practice, 4 tests, 5 reciting. */
export type PracticeCode = '3' | '4' | '5';

/**
 * The buttons stand in this order, after the one for sections if there is one. Each picture needs
 * its own require with a literal path, since the bundler finds images by reading the path in the
 * source. The code goes unchanged to onPractise.
 */
const practices: { code: PracticeCode; name: string; picture: ImageSourcePropType }[] = [
  { code: '3', name: '章节练习', picture: require('../../../app/assets/images/tiku/chapterPractice.png') },
  { code: '4', name: '章节测试', picture: require('../../../app/assets/images/tiku/chapterTest.png') },
  { code: '5', name: '背题模式', picture: require('../../../app/assets/images/tiku/backProblemModel.png') },
];

interface Props {
  chapter: Chapter;
  /**
   * Can be called only for a chapter with hassection set and at least one section; otherwise its
   * button is left out.
   */
  onSections: () => void;
  onPractise: (code: PracticeCode) => void;
  /**
   * Its button shows unless chaptertest_id is null or undefined. The comparison is with null and
   * not for truth, so an id of 0 keeps the button.
   */
  onClear: () => void;
}

export const panelHeight = size(134);

/** What hangs below the card of the open chapter. */
export const OpenChapter = ({ chapter, onSections, onPractise, onClear }: Props) => (
  <View style={styles.panel}>
    <View style={styles.buttons}>
      {chapter.hassection && chapter.sections.length > 0 && (
        <PracticeButton
          name="分节练习"
          onPress={onSections}
          picture={require('../../../app/assets/images/tiku/segmentalPractice.png')}
        />
      )}
      {practices.map(({ code, name, picture }) => (
        <PracticeButton key={code} name={name} onPress={() => onPractise(code)} picture={picture} />
      ))}
    </View>
    <View style={styles.line} />
    <View style={styles.bottom}>
      <Label style={styles.count}>{chapter.errorcount}错题</Label>
      <Label style={styles.count}>{chapter.collectcount}收藏</Label>
      {chapter.chaptertest_id != null && (
        <PressArea hitSlop={reach(size(18))} onPress={onClear} style={styles.clear}>
          <Label style={styles.clearText}>清空记录</Label>
        </PressArea>
      )}
    </View>
  </View>
);

const PracticeButton = (props: { name: string; picture: ImageSourcePropType; onPress: () => void }) => (
  <PressArea onPress={props.onPress} style={styles.button}>
    <Image source={props.picture} style={styles.picture} />
    <Label style={styles.name}>{props.name}</Label>
  </PressArea>
);

/**
 * The panel's lower margin takes the place of the one that the open card gives up, so it must stay
 * equal to the card's margin. The size(18) height of the clear button is also what its hitSlop is
 * worked out from; change both together.
 */
const styles = StyleSheet.create({
  panel: {
    alignSelf: 'center',
    width: size(345),
    height: panelHeight,
    marginBottom: size(10),
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: colors.card,
  },
  buttons: { flex: 1, flexDirection: 'row', justifyContent: 'space-evenly' },
  button: { alignItems: 'center', justifyContent: 'center', gap: size(15), paddingHorizontal: size(8) },
  picture: { width: size(20), height: size(20) },
  name: { fontSize: font(12), fontWeight: 'bold', color: colors.text },
  line: { alignSelf: 'center', width: size(305), height: 1, backgroundColor: colors.line },
  bottom: { height: size(48), paddingHorizontal: size(20), flexDirection: 'row', alignItems: 'center', gap: size(10) },
  count: { fontSize: font(12), color: colors.muted },
  clear: {
    width: size(65),
    height: size(18),
    marginLeft: 'auto',
    backgroundColor: colors.brandSoft,
    alignItems: 'center',
    justifyContent: 'center',
  },
  clearText: { fontSize: font(12), color: colors.brand },
});
