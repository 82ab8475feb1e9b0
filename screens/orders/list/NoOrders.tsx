import { Image, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { OnPicture } from '../../../components/OnPicture';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { navigate } from '../../../core/navigation';
import { dispatch } from '../../../core/store';

export const NoOrders = () => (
  <View style={styles.page}>
    <Image source={require('../../../app/assets/images/defaultPage/myCourse.png')} />
    <Label style={styles.note}>当前页面没有内容</Label>
    <PressArea onPress={() => dispatch(navigate('ShoppingMall'))}>
      <OnPicture source={require('../../../app/assets/images/usercenter/courseToMallBtn.png')} style={styles.button}>
        <Label style={styles.buttonText}>去商城逛逛</Label>
      </OnPicture>
    </PressArea>
  </View>
);

const styles = StyleSheet.create({
  page: { paddingTop: size(80), alignItems: 'center', gap: size(15) },
  note: { fontSize: font(13), color: colors.textFaint },
  // The picture has a shadow below the button.
  button: {
    width: size(180),
    height: size(48),
    paddingBottom: size(8),
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { fontSize: font(15), color: '#FFFFFF' },
});
