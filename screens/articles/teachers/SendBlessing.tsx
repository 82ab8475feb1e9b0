import { Image, ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { FormFields } from '../../../components/FormFields';
import { Detailheader } from '../../../components/headers';
import { Label } from '../../../components/Label';
import { Spinner } from '../../../components/loading/Spinner';
import { useLoaded } from '../../../components/loading/useLoaded';
import { PressArea } from '../../../components/PressArea';
import { passes } from '../../../components/passes';
import { colors, font, size } from '../../../components/theme';
import { useHeldForm, type WrittenForm } from '../../../components/writing/useHeldForm';
import { useWriting } from '../../../components/writing/useWriting';
import { showToast, tellFailure } from '../../../core/messages';
import { back, useParams } from '../../../core/navigation';
import { succeeded } from '../../../core/requests/succeeded';
import { dispatch, useSelector } from '../../../core/store';
import { sameId } from '../../../models/ids';
import type { Id } from '../../../services/records';
import { teacherAddTeacherBless, teacherGetcansendblesscourse } from '../../../services/teachers';

interface Blessing extends WrittenForm {
  /** The class that it goes with. */
  picked?: Id;
}

const most = 300;
const none = { id: 0 as Id, course_name: '无' };

/** 我的祝福: a student writes to a teacher. The school reads it before others do. */
export function SendBlessing() {
  const { teacherId } = useParams<'SendBlessing'>();
  const user_id = useSelector((state) => state.app.user.id) ?? '';
  const courses = useLoaded(
    () => teacherGetcansendblesscourse({ teacher_id: teacherId, user_id }),
    [teacherId, user_id],
  );
  const offered = courses.data?.course ?? [];
  const { form, isSending, write, send } = useHeldForm<Blessing>(useWriting('blessing'), {
    about: `${teacherId}`,
    text: '',
  });
  const { text, picked } = form;
  /** Who has no course with the teacher need not say so. */
  const chosen = picked ?? (courses.data && offered.length === 0 ? none.id : undefined);

  function sendBlessing() {
    const isComplete = passes([
      [text !== '', '您暂未编辑内容!'],
      [chosen !== undefined, '您暂未选择班级!'],
    ]);
    if (!isComplete || chosen === undefined || isSending) return;
    const blessing = { teacher_id: teacherId, user_id, content: text, course_id: chosen };
    void send(() => teacherAddTeacherBless(blessing), {
      isDone: (reply) => succeeded(reply) && sameId(reply.data?.code, 1),
      onDone: () => showToast({ msg: '添加评论成功，后台审核通过后支持查看！' }),
      leadOn: () => void dispatch(back()),
      onFailure: (reply, error) =>
        error === undefined && succeeded(reply) && reply.data
          ? showToast({ msg: '您已对该课程的老师发送过祝福' })
          : tellFailure('发送失败，')(reply, error),
    });
  }

  return (
    <>
      <Detailheader backColor="#707070" title="评论" />
      <ScrollView
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.page}
        keyboardShouldPersistTaps="handled"
      >
        <FormFields isSending={isSending}>
          <Label accessibilityRole="header" style={styles.title}>
            我的祝福
          </Label>
          <View style={styles.box}>
            <TextInput
              accessibilityLabel="我的祝福"
              allowFontScaling={false}
              maxLength={most}
              multiline
              onChangeText={(typed) => write(() => ({ text: typed }))}
              placeholder="请写下您对老师的祝福~"
              placeholderTextColor="#777777"
              style={styles.input}
              value={text}
            />
            <Label style={styles.count}>{`${text.length}/${most}`}</Label>
          </View>
          <Label accessibilityRole="header" style={styles.title}>
            我的班级
          </Label>
          {[...offered, none].map(({ id, course_name }) => {
            const isChosen = sameId(id, chosen);
            return (
              <PressArea
                accessibilityLabel={course_name}
                accessibilityRole="radio"
                aria-checked={isChosen}
                key={id}
                onPress={() => write(() => ({ picked: id }))}
                style={styles.course}
              >
                <View style={[styles.circle, isChosen && styles.chosen]}>
                  {isChosen && <Label style={styles.tick}>✓</Label>}
                </View>
                <Label style={styles.courseName}>{course_name}</Label>
              </PressArea>
            );
          })}
        </FormFields>
        <PressArea accessibilityLabel="立即发送" aria-busy={isSending} onPress={sendBlessing} style={styles.send}>
          <Image
            source={require('../../../app/assets/images/teacherDetail/llfs.png')}
            style={[styles.sendPicture, isSending && styles.busy]}
          />
          {isSending && <Spinner style={StyleSheet.absoluteFill} says="正在提交" />}
        </PressArea>
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: size(16) },
  title: { marginVertical: size(10), fontSize: font(16), fontWeight: 'bold', color: colors.text },
  box: { borderRadius: size(8), backgroundColor: colors.card },
  input: {
    height: size(150),
    padding: size(12),
    fontSize: font(14),
    lineHeight: font(22),
    color: colors.text,
    textAlignVertical: 'top',
  },
  count: { padding: size(8), fontSize: font(12), color: colors.textFaint, textAlign: 'right' },
  course: { minHeight: Math.max(40, size(40)), flexDirection: 'row', alignItems: 'center', gap: size(10) },
  circle: {
    width: size(18),
    height: size(18),
    borderRadius: size(9),
    borderWidth: 1,
    borderColor: '#CCCCCC',
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: { borderColor: colors.brand, backgroundColor: colors.brand },
  tick: { fontSize: font(11), lineHeight: size(16), color: '#FFFFFF' },
  courseName: { flex: 1, fontSize: font(14), color: colors.text },
  send: { marginTop: size(30), alignSelf: 'center' },
  busy: { opacity: 0.3 },
  sendPicture: { width: size(170), height: size(41) },
});
