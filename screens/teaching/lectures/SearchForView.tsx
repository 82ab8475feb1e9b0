import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, TextInput, type TextInputInstance, View } from 'react-native';
import { DefContents, Loading } from '../../../components/defaultPages';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea, reach } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { UniversalBar } from '../../../components/UniversalBar';
import { showToast, tellFailure } from '../../../core/messages';
import { back } from '../../../core/navigation';
import { succeeded } from '../../../core/requests';
import { dispatch, useSelector } from '../../../core/store';
import { type Examples, jzAppDpAppGetExample } from '../../../services/teaching';
import { StudentRows, TeacherRows } from './ExampleRows';
import { forgetSearches, noteSearch, searchesOf } from './searches';

const tellFailed = tellFailure('搜索失败---');

/** Finds lectures by the title of their question. */
export function SearchForView() {
  const barHeight = useSelector((state) => state.app.barHeight);
  const subject = useSelector((state) => state.app.currentMajor.subjectId) ?? '';
  const [text, setText] = useState('');
  const [terms, setTerms] = useState<string[]>([]);
  const [isPastShown, setPastShown] = useState(false);
  const [found, setFound] = useState<Examples>();
  const [isSearching, setSearching] = useState(false);
  const field = useRef<TextInputInstance>(null);
  /** Of the newest search: an older reply doesn't count any more. */
  const newest = useRef(0);
  useEffect(() => {
    searchesOf(subject).then((past) => {
      setTerms(past);
      // The field has had the focus since before they were read.
      if (field.current?.isFocused()) setPastShown(past.length > 0);
    }, console.log);
  }, [subject]);

  async function search(term: string) {
    if (!term) return showToast({ msg: '请输入题目名字进行搜索！' });
    newest.current += 1;
    const mine = newest.current;
    field.current?.blur();
    setPastShown(false);
    setSearching(true);
    try {
      const reply = await jzAppDpAppGetExample({ subject_id: subject, search_str: term });
      if (mine !== newest.current) return;
      setSearching(false);
      if (!succeeded(reply) || !reply.data) return tellFailed(reply);
      setFound(reply.data);
      setText((typed) => (typed === term ? '' : typed));
      setTerms(await noteSearch(subject, term));
    } catch (error) {
      if (mine !== newest.current) return;
      setSearching(false);
      tellFailed(undefined, error);
    }
  }

  function forget() {
    setTerms([]);
    setPastShown(false);
    forgetSearches().catch(console.log);
  }

  return (
    <UniversalBar barHeight={barHeight} bgColor={colors.card}>
      <View style={styles.bar}>
        <View style={styles.box}>
          <IconFont color={colors.textFaint} name="sousuo" size={14} />
          <TextInput
            accessibilityLabel="搜索"
            allowFontScaling={false}
            autoFocus
            enablesReturnKeyAutomatically
            maxLength={100}
            onChangeText={setText}
            onFocus={() => setPastShown(terms.length > 0)}
            onSubmitEditing={() => void search(text)}
            placeholder="请输入题目名字进行搜索"
            placeholderTextColor="#CCCCCC"
            ref={field}
            returnKeyType="done"
            style={styles.field}
            value={text}
          />
          <PressArea
            accessibilityLabel="清空"
            onPress={() => {
              setText('');
              setPastShown(true);
            }}
            style={styles.clear}
          >
            <IconFont color={colors.textFaint} name="lujing1052" size={14} />
          </PressArea>
        </View>
        <PressArea onPress={() => dispatch(back())} style={styles.cancel}>
          <Label style={styles.cancelText}>取消</Label>
        </PressArea>
      </View>
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          {found && <Found examples={found} />}
        </ScrollView>
        {isSearching && <Loading bgColor="rgba(249, 249, 251, 0.85)" />}
        {isPastShown && (
          // A tap beside it closes it; the field may lose the focus before that.
          <PressArea activeOpacity={1} holdsButtons onPress={() => setPastShown(false)} style={styles.layer}>
            <View style={styles.past}>
              <View style={styles.head}>
                <Label style={styles.title}>历史搜索</Label>
                <PressArea accessibilityLabel="删除历史搜索" hitSlop={reach(size(20))} onPress={forget}>
                  <IconFont color={colors.textFaint} name="shanchu" size={16} />
                </PressArea>
              </View>
              <View style={styles.terms}>
                {terms.map((term) => (
                  <PressArea
                    hitSlop={reach(size(28))}
                    key={term}
                    onPress={() => {
                      setText(term);
                      void search(term);
                    }}
                    style={styles.term}
                  >
                    <Label numberOfLines={1} style={styles.termText}>
                      {term}
                    </Label>
                  </PressArea>
                ))}
              </View>
            </View>
          </PressArea>
        )}
      </View>
    </UniversalBar>
  );
}

const Found = ({ examples }: { examples: Examples }) => (
  <>
    <Label style={styles.title}>老师示范</Label>
    {examples.teacher_example.length > 0 ? (
      <TeacherRows colon="：" examples={examples} />
    ) : (
      <DefContents msg="暂无老师示范" type="zlzq" />
    )}
    <Label style={styles.title}>优秀试讲</Label>
    {examples.good_speech_example.length > 0 ? (
      <StudentRows colon="：" examples={examples} />
    ) : (
      <DefContents msg="暂无优秀试讲" type="zlzq" />
    )}
  </>
);

const styles = StyleSheet.create({
  bar: {
    paddingLeft: size(15),
    height: size(52),
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.card,
  },
  box: {
    flex: 1,
    height: size(36),
    paddingHorizontal: size(12),
    gap: size(8),
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: size(18),
  },
  // As wide as a finger, to the field's end.
  clear: { width: 40, height: 40, marginRight: size(-12), alignItems: 'center', justifyContent: 'center' },
  field: { flex: 1, height: '100%', padding: 0, fontSize: font(14), color: colors.text },
  cancel: { height: '100%', paddingHorizontal: size(15), justifyContent: 'center' },
  cancelText: { fontSize: font(14), color: colors.text },
  page: { flex: 1, backgroundColor: colors.page },
  content: { padding: size(15), gap: size(12) },
  title: { fontSize: font(15), fontWeight: 'bold', color: colors.text },
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)', cursor: 'auto' },
  past: {
    padding: size(15),
    gap: size(12),
    borderBottomLeftRadius: size(12),
    borderBottomRightRadius: size(12),
    backgroundColor: colors.card,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  terms: { flexDirection: 'row', flexWrap: 'wrap', gap: size(10) },
  term: {
    maxWidth: '100%',
    height: size(28),
    paddingHorizontal: size(12),
    justifyContent: 'center',
    borderRadius: size(14),
    backgroundColor: colors.chip,
  },
  termText: { fontSize: font(12), color: colors.textSoft },
});
