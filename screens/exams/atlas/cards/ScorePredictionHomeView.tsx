import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Avatar } from '../../../../components/Avatar';
import { GradientButton } from '../../../../components/buttons';
import { IconFont } from '../../../../components/IconFont';
import { Label } from '../../../../components/Label';
import { colors, font, size } from '../../../../components/theme';
import { currencyDate } from '../../../../core/dates';
import { navigate } from '../../../../core/navigation';
import { picture } from '../../../../core/settings';
import { dispatch, useSelector } from '../../../../core/store';
import { trackAtlas, useAtlas } from './atlasParams';
import { styles } from './atlasStyles';

/** 2024.03.05  09:07 */
export const dayAndTime = (now: Date) => currencyDate(now, 11);

/** 考分预测: the way to the prediction of a score. */
export function ScorePredictionHomeView() {
  const { image_icon, user_nicename } = useSelector((state) => state.app.user);
  const [now] = useState(() => dayAndTime(new Date()));
  const { isLocked, enter, dialog } = useAtlas();
  const { bottom } = useSafeAreaInsets();
  useEffect(() => trackAtlas('DoPredictionScore'), []);
  // Its colour goes on below the phone's lower bar, for which the page leaves room.
  return (
    <View style={[own.page, { marginBottom: -bottom, paddingBottom: size(32) + bottom }]}>
      <Image
        resizeMode="cover"
        source={{ uri: picture('/rn/app/tiku/atlas/background.png') }}
        style={StyleSheet.absoluteFill}
      />
      <View style={own.card}>
        <View style={styles.row}>
          <View style={[styles.legendEntry, own.user]}>
            <Avatar address={image_icon} width={36} />
            <Label numberOfLines={1} style={own.name}>
              {user_nicename || '默认昵称'}
            </Label>
          </View>
          <Label style={own.time}>{now}</Label>
        </View>
        <Label style={own.text}>
          参考您在题库的做题总量、正确率、知识点覆盖率等数据，
          结合题库百万学子整体答题数据及今年考情，运用大数据及云计算手段， 预测目前该科目您的通过概率！
        </Label>
        <GradientButton
          customBtnStyle={own.button}
          onClickBtn={() => enter(() => dispatch(navigate('IntelligentScorePredictionView')))}
        >
          <Label style={own.buttonText}>开始测试</Label>
          {isLocked && <IconFont accessibilityLabel="未解锁" color="#FFFFFF" name="suoding" size={16} />}
        </GradientButton>
      </View>
      {dialog}
    </View>
  );
}

const own = StyleSheet.create({
  page: {
    flexGrow: 1,
    minHeight: size(670),
    backgroundColor: colors.brand,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  card: { width: size(343), padding: size(16), borderRadius: size(8), backgroundColor: colors.card },
  user: { flexShrink: 1 },
  name: { flexShrink: 1, fontSize: font(14), color: colors.textSoft },
  time: { marginLeft: size(8), fontSize: font(12), color: colors.textFaint },
  text: { marginVertical: size(16), fontSize: font(14), lineHeight: size(25), color: colors.text },
  button: { width: size(280), height: size(40), marginTop: size(4), alignSelf: 'center' },
  buttonText: { marginRight: size(6), fontSize: font(16), color: '#FFFFFF' },
});
