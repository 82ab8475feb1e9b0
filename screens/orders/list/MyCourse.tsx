import { StyleSheet, View } from 'react-native';
import { MarkedTab } from '../../../components/MarkedTab';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, size } from '../../../components/theme';
import { OrderForms } from './OrderForms';

/** 我的课程: what the student has bought. */
export const MyCourse = () => (
  <View style={styles.page}>
    <StackHeader backColor="#777777" title="我的课程" />
    <View accessibilityRole="tablist" style={styles.tabs}>
      <MarkedTab chosenStyle={styles.chosen} isChosen name="我的订单" />
    </View>
    <OrderForms />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  tabs: { paddingHorizontal: size(8), flexDirection: 'row' },
  chosen: { fontWeight: 'bold', color: colors.text },
});
