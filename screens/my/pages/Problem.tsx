import { ScrollView } from 'react-native';
import { OnlyTextList } from '../../../components/lists';
import { routerNavigate } from '../../../core/pages';
import { questions } from './questions';

/** 常见问题. */
export const Problem = () => (
  <ScrollView>
    {questions.map(({ question }, type) => (
      <OnlyTextList key={question} onPress={() => routerNavigate('Anser', { type }, '常见问题')} text={question} />
    ))}
  </ScrollView>
);
