import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { FormFields } from '../../../../components/FormFields';
import { IconFont } from '../../../../components/IconFont';
import { Label } from '../../../../components/Label';
import { Spinner } from '../../../../components/loading/Spinner';
import { PressArea } from '../../../../components/PressArea';
import { colors, font, size } from '../../../../components/theme';
import { showToast } from '../../../../core/messages';
import { useSelector } from '../../../../core/store';
import { isVisitor } from '../../../../models/app/rights';
import { openForm } from '../openForm';
import { tellRefusal, useFieldSaving } from '../useFieldSaving';
import { EditDialog, useTip } from './EditDialog';
import { draftOf, longestDraft, nicknameOf } from './nickname';
import { OwnRow } from './OwnRow';

/** The first nickname is given in a form of its own. */
export function NicknameRow() {
  const user = useSelector((state) => state.app.user);
  const { save, isSending } = useFieldSaving();
  const [isOpen, setOpen] = useState(false);
  const nickname = isVisitor(user) ? '' : user.user_nicename;
  const close = () => setOpen(false);
  const change = (user_nicename: string) =>
    save(
      { user_nicename },
      {
        onDone() {
          close();
          showToast({ msg: '保存成功' });
        },
        onFailure(reply, error) {
          close();
          tellRefusal(reply, error);
        },
      },
    );
  return (
    <>
      <OwnRow
        isSaving={isSending}
        name="昵称"
        onPress={() => (nickname ? setOpen(true) : openForm('设置昵称'))}
        value={nickname || '未设置'}
      />
      {isOpen && <NicknameDialog isSaving={isSending} nickname={nickname ?? ''} onClose={close} onSave={change} />}
    </>
  );
}

interface NicknameDialogProps {
  isSaving: boolean;
  nickname: string;
  onClose: () => void;
  onSave: (nickname: string) => unknown;
}

function NicknameDialog({ isSaving, nickname, onClose, onSave }: NicknameDialogProps) {
  const [draft, setDraft] = useState(nickname);
  const [tip, tell] = useTip();
  const tellTooLong = () => tell('昵称长度不能超过20个字符');
  function type(text: string) {
    const typed = draftOf(text, draft);
    if (typed.isRefused) tellTooLong();
    setDraft(typed.draft);
  }
  function save() {
    const written = nicknameOf(draft);
    if (written === undefined) tellTooLong();
    else if (written) onSave(written);
    else tell('昵称不能为空');
  }
  const saveButton = (
    <PressArea accessibilityLabel="保存" onPress={save} style={styles.save}>
      {isSaving ? <Spinner says="正在提交" /> : <Label style={styles.saveText}>保存</Label>}
    </PressArea>
  );
  return (
    <EditDialog onClose={onClose} right={saveButton} tip={tip} title="昵称">
      <FormFields isSending={isSaving} style={styles.field}>
        <TextInput
          accessibilityLabel="输入昵称"
          allowFontScaling={false}
          maxLength={longestDraft}
          onChangeText={type}
          placeholder="输入昵称"
          placeholderTextColor={colors.textFaintest}
          style={styles.input}
          value={draft}
        />
        <PressArea accessibilityLabel="清空" onPress={() => setDraft('')} style={styles.clear}>
          <IconFont color={colors.textFaintest} name="lujing1052" size={14} />
        </PressArea>
      </FormFields>
      <Label style={styles.note}>10个字以内：允许输入汉字/数字/字母</Label>
    </EditDialog>
  );
}

const styles = StyleSheet.create({
  save: { minWidth: 56, height: 40, alignItems: 'center', justifyContent: 'center' },
  saveText: { fontSize: font(16), color: colors.brand },
  field: {
    height: size(50),
    marginHorizontal: size(16),
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  input: { flex: 1, minWidth: 0, height: '100%', padding: 0, fontSize: font(16), color: colors.text },
  clear: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  note: { marginTop: size(10), marginHorizontal: size(16), fontSize: font(12), color: colors.textFaint },
});
