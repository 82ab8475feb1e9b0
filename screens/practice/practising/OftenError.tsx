import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Gradient } from '../../../components/Gradient';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { useFeature } from '../../../components/question/home/useFeature';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font, size } from '../../../components/theme';
import { navigate, useParams } from '../../../core/navigation';
import { picture } from '../../../core/settings';
import { dispatch } from '../../../core/store';

const name = '高频错题';

const practise = () =>
  dispatch(navigate('TikuChapterall', { typeid: '7', examName: name, chapterName: name, chapterid: '999999' }));

/** The door to the questions that many students get wrong. */
export function OftenError() {
  const { isLocked, enter, dialog } = useFeature('OftenError', useParams<'OftenError'>());
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <StackHeader onBack={() => dispatch(navigate('TiKuIndex'))} title={name} />
      <View style={styles.page}>
        <Image
          resizeMode="stretch"
          source={{ uri: picture('/rn/app/tiku/oftenError.png') }}
          style={[StyleSheet.absoluteFill, { bottom: -bottom }]}
        />
        {/* At its place in the picture, which goes on below the phone's bar. */}
        <PressArea
          onPress={() => enter(practise)}
          style={[styles.button, { marginBottom: Math.max(size(50) - bottom, size(16)) }]}
        >
          <Gradient style={styles.gradient}>
            <Label style={styles.text}>{isLocked ? '升级智能题库' : '开始刷题'}</Label>
            {isLocked && <IconFont color="#FFFFFF" name="suoding" size={16} />}
          </Gradient>
        </PressArea>
      </View>
      {dialog}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', backgroundColor: colors.page },
  button: { width: size(280), height: Math.max(40, size(40)) },
  gradient: {
    flex: 1,
    borderRadius: size(20),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(6),
  },
  text: { fontSize: font(16), color: '#FFFFFF' },
});
