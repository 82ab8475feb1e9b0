import { View } from 'react-native';
import { BlockHeader } from '../../../components/BlockHeader';

interface ArticleFeedProps {
  /** How often the tab was pressed: each press begins the feed anew. */
  presses: number;
}

/** The articles of the major, by category. */
export const ArticleFeed = (_: ArticleFeedProps) => (
  <View>
    <BlockHeader title="热点资讯" />
  </View>
);
