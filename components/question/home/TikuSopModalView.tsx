import { Image, Pressable, StyleSheet } from 'react-native';
import { routerNavigate } from '../../../core/pages';
import { picture } from '../../../core/settings';
import { GradientButton } from '../../buttons';
import { Dialog } from '../../dialogs/Dialog';
import { Label } from '../../Label';
import { colors, font, size } from '../../theme';
import { type FeatureRights, findRight, isHeld } from './featureRights';

/** What the school asks a user to do next. */
export interface SopPop {
  action: string;
  desc: string;
}

interface PopAction {
  img: string;
  button: string;
  open: (rights: FeatureRights) => void;
}

const actions: Record<string, PopAction | undefined> = {
  go_every_day: {
    img: 'sop01',
    button: '每日一练',
    open: () => routerNavigate('DailyPracticeIndex', null, '每日一练'),
  },
  go_intelligent_atlas: {
    img: 'sop02',
    button: '智能图谱',
    open: (rights) => routerNavigate('IntelligentAtlasView', { isStatus: isHeld(findRight(rights, 16)) }, '智能图谱'),
  },
  go_error_roll_back: {
    img: 'sop03',
    button: '错题回滚',
    open: () => routerNavigate('ErrorQuestionType', null, '错题巩固'),
  },
  go_create_task: {
    img: 'sop04',
    button: '新建任务',
    open: () => routerNavigate('TaskListView', null, '任务'),
  },
};

interface SopModalProps {
  pop: SopPop | null | undefined;
  rights: FeatureRights;
  onClose: () => void;
}

/** One that this version doesn't know shows nothing. */
export const isKnown = (pop: SopPop | null | undefined) => !!pop && actions[pop.action] !== undefined;

/** The dialog with which the school leads a user to a feature. */
export function TikuSopModalView({ pop, rights, onClose }: SopModalProps) {
  const action = pop && actions[pop.action];
  return (
    <Dialog dim={0.8} onBack={onClose} onOutside={onClose} opensItself visible={!!action}>
      {action && (
        <Pressable accessible={false} onPress={onClose} style={styles.picture}>
          <Image
            resizeMode="stretch"
            source={{ uri: picture(`/rn/app/tiku/${action.img}.png`) }}
            style={StyleSheet.absoluteFill}
          />
          <Label style={styles.text}>{pop.desc}</Label>
          <GradientButton
            btnText={action.button}
            customBtnStyle={styles.button}
            onClickBtn={() => {
              onClose();
              action.open(rights);
            }}
          />
        </Pressable>
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: size(280),
    height: size(305),
    paddingTop: size(120),
    borderRadius: size(12),
    // The texts can be read before the picture is there, and without it.
    backgroundColor: colors.card,
    alignItems: 'center',
  },
  text: {
    alignSelf: 'stretch',
    marginHorizontal: size(24),
    fontSize: font(15),
    lineHeight: size(25),
    color: colors.text,
    textAlign: 'center',
  },
  button: { width: size(214), height: size(28), marginTop: size(16) },
});
