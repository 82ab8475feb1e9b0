import { Image, StyleSheet, View } from 'react-native';
import { Avatar } from '../../../components/Avatar';
import { Label } from '../../../components/Label';
import { usePages } from '../../../components/loading/usePages';
import { colors, font, size } from '../../../components/theme';
import { currencyDate } from '../../../core/dates';
import { getState } from '../../../core/store';
import type { Id } from '../../../services/records';
import { type Blessing, GeteachBlessing } from '../../../services/teachers';
import { TabContent } from './TabContent';

/** What students wish the teacher; the page holds it while another tab is shown. */
export const useBlessings = (teacherId?: Id | null) =>
  usePages(
    async (page) =>
      teacherId
        ? GeteachBlessing({ page, teacher_id: teacherId, user_id: getState().app.user.id ?? '' })
        : { ret: 200, data: [] },
    [teacherId],
    {
      entries: (data) => data,
      id: ({ id }) => id,
      isLast: (data) => !data?.length,
      // The student may come back from writing one.
      onReturn: true,
    },
  );

const nothing = {
  picture: require('../../../app/assets/images/teacherDetail/noBlessing.png'),
  text: '教师当前没有获得祝福',
};

export const TeachBlessing = ({ list }: { list: ReturnType<typeof useBlessings> }) => (
  <TabContent list={list} nothing={nothing}>
    {(blessings) => blessings.map((blessing) => <BlessingRow blessing={blessing} key={blessing.id} />)}
  </TabContent>
);

const BlessingRow = ({ blessing }: { blessing: Blessing }) => (
  <View style={styles.blessing}>
    <View style={styles.head}>
      <Avatar address={blessing.image_icon} width={36} />
      <View style={styles.writer}>
        <Label numberOfLines={1} style={styles.name}>
          {blessing.user_nicename}
        </Label>
        {!!blessing.create_time && <Label style={styles.date}>{currencyDate(blessing.create_time, 0)}</Label>}
      </View>
      {blessing.istop === '0' && (
        <Image source={require('../../../app/assets/images/teacherDetail/hot.png')} style={styles.hot} />
      )}
    </View>
    <Label style={styles.text}>{blessing.content}</Label>
  </View>
);

const styles = StyleSheet.create({
  blessing: {
    marginHorizontal: size(16),
    paddingVertical: size(14),
    gap: size(8),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.divider,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(10) },
  writer: { flex: 1, gap: size(3) },
  name: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  date: { fontSize: font(11), color: colors.textFaint },
  hot: { width: size(20), height: size(20) },
  text: { fontSize: font(14), lineHeight: font(22), color: colors.text },
});
