import { StyleSheet, View } from 'react-native';
import { NewMallGoodsList } from '../../../components/goods/NewMallGoodsList';
import { usePages } from '../../../components/loading/usePages';
import { size } from '../../../components/theme';
import { push } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { os } from '../../../platform/os';
import type { Id } from '../../../services/records';
import { GetGoodsListbytId } from '../../../services/teachers';
import { fullPage } from './fullPage';
import { TabContent } from './TabContent';

const nothing = {
  picture: require('../../../app/assets/images/teacherDetail/noCourse.png'),
  text: '教师当前没有相关课程',
};

/** The goods that the teacher recommends. */
export function TeachCurriculum({ teacherId }: { teacherId: Id }) {
  const majorId = useSelector((state) => state.app.currentMajor.majorId) ?? '';
  const platform = os === 'ios' ? '2' : '1';
  const list = usePages(
    (page) => GetGoodsListbytId({ teacher_id: teacherId, page, platform, majorId }),
    [teacherId, majorId],
    { entries: (data) => data, id: ({ id }) => id, isLast: (data) => !fullPage(data) },
  );
  return (
    <TabContent list={list} nothing={nothing}>
      {(goods) => (
        <View style={styles.goods}>
          <NewMallGoodsList
            goCommodityDetails={({ id }) => dispatch(push('newGoodsDetail', { goodsId: id, originalPage: '老师详情' }))}
            goodsList={[...goods]}
          />
        </View>
      )}
    </TabContent>
  );
}

const styles = StyleSheet.create({ goods: { padding: size(16), paddingBottom: 0 } });
