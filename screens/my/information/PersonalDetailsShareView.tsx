import { ScrollView, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { type SharedService, sharedServices } from './sharedServices';
import { page, text } from './styles';

const lines = ({ purpose, scene, info, partnership, privacy, official }: SharedService) => [
  ['使用目的: ', purpose],
  ['使用场景: ', scene],
  ['收集信息类型: ', info],
  ['收集方式: ', 'SDK收集'],
  ['合作方主体: ', partnership],
  ['SDk隐私政策链接: ', privacy],
  ...(official ? [['官网链接: ', official]] : []),
];

/** 第三方共享个人信息清单. */
export const PersonalDetailsShareView = () => (
  <ScrollView contentContainerStyle={page}>
    <Label style={text.bold}>我们仅会在获得您同意或其他依法可向第三方共享的情况下，向其提供您的信息：</Label>
    <Label style={text.plain}>
      为保障服务稳定运行、实现相关功能，我们会在平台中嵌入第三方服务商的SDK，并依照隐私协议共享部分收集到的信息。本平台使用的SDK包括：
    </Label>
    {sharedServices.map((service, place) => (
      <View key={service.name} style={styles.service}>
        <Label style={text.bold}>
          {place + 1}、{service.name}
        </Label>
        {lines(service).map(([name, value]) => (
          <Label key={name} style={text.plain}>
            <Label style={text.bold}>{name}</Label>
            {value}
          </Label>
        ))}
      </View>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({ service: { gap: 6, marginTop: 8 } });
