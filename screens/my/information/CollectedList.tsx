import { ScrollView, View } from 'react-native';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { useSelector } from '../../../core/store';
import { basics, type Collected, records, situationOf } from './collected';
import { card, page, text } from './styles';

function CollectedList({ rows, introduction }: { rows: Collected[]; introduction?: string }) {
  const user = useSelector((state) => state.app.user);
  return (
    <ScrollView contentContainerStyle={page}>
      {introduction && <Label style={text.bold}>{introduction}</Label>}
      {rows.map((row) => (
        <View key={row.name} style={card}>
          <Label style={text.title}>{row.name}</Label>
          <Label style={text.plain}>{`使用目的  ${row.purpose}`}</Label>
          <Label style={text.plain}>{`使用场景  ${row.scene}`}</Label>
          <Label style={text.plain}>{`收集情况  ${situationOf(row, user)}`}</Label>
          <PressArea hitSlop={8} onPress={row.open}>
            <Label style={text.plain}>
              {'信息内容  '}
              <Label style={text.link}>{row.link}</Label>
            </Label>
          </PressArea>
        </View>
      ))}
    </ScrollView>
  );
}

const introduction = '为了提供相应产品或服务，并保障系统安全稳定运行，我们可能会收集你的以下信息：';

export const PersonalDetailsCollectInfoView = () => <CollectedList introduction={introduction} rows={basics} />;

export const PersonalDetailsCollectRecordView = () => <CollectedList rows={records} />;
