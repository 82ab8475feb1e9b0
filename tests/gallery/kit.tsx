import { RenderHTMLSource, TRenderEngineProvider, RenderHTMLConfigProvider } from '@native-html/render';
import { useState } from 'react';
import { ScrollView, Text } from 'react-native';

const html = '<p>已知函数 f(x)=ax<sup>2</sup>+bx，下列说法<strong>正确</strong>的是（&nbsp;&nbsp;）。</p><p>第二段，<em>强调</em>文字说明。</p>';
const base = { fontSize: 14, lineHeight: 25 };
function Bench() {
  const [n, setN] = useState(0);
  return (
    <ScrollView>
      <Text onPress={() => setN(n + 20)}>more {n}</Text>
      <TRenderEngineProvider baseStyle={base}><RenderHTMLConfigProvider>
      {Array.from({ length: n }, (_, i) => (
        <RenderHTMLSource key={String(i)} source={{ html: `${i}${html}` }} contentWidth={300} />
      ))}
      </RenderHTMLConfigProvider></TRenderEngineProvider>
    </ScrollView>
  );
}
export const pages = { Bench: () => <Bench /> };
