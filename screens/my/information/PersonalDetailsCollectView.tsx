import { ScrollView } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { categories } from './collected';
import { card, page, text } from './styles';

/** 个人信息收集清单: the kinds of information. */
export const PersonalDetailsCollectView = () => (
  <ScrollView contentContainerStyle={page}>
    <Label style={text.bold}>为提供相应的产品或服务，并保障系统安全稳定运行，我们可能会收集你的一下信息：</Label>
    <Label style={text.plain}>数据更新说明：统计数据实时更新，部分可能存在延迟</Label>
    {categories.map(({ title, desc, open }) => (
      <PressArea key={title} onPress={open} style={card}>
        <Label style={text.title}>{title}</Label>
        <Label style={text.plain}>{desc}</Label>
      </PressArea>
    ))}
  </ScrollView>
);
