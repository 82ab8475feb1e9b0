import { question } from './fixture';
import { knowledgePoints, optionsOf, typeName } from './kinds';
import { addPhotos, freePhotoPlaces, removePhoto } from './photos';
import { answersStacked, listedOptions } from './review';
import { tagSet, toggleTag } from './tags';

const letters = (options: { letter: string }[]) => options.map(({ letter }) => letter).join('');

test('the options follow the answer kind; E only where it has a text', () => {
  const offered = (test_type: string, test_op5?: string) => letters(optionsOf(question({ test_type, test_op5 })));
  expect([offered('1'), offered('2', ''), offered('4', '戊'), offered('3', '戊')]).toEqual([
    'ABCD',
    'ABCD',
    'ABCDE',
    'AB',
  ]);
  expect([offered('7'), offered('5')]).toEqual(['', '']);
});

test('a type has its name by id, as number or text', () => {
  const names = [{ id: 4, alias_name: '多选题' }];
  expect([typeName(names, '4'), typeName(names, 5), typeName(null, 4)]).toEqual(['多选题', '', '']);
});

test('knowledge points come with their ids, where there are any', () => {
  const asked = question({ knoeledge_name: '刑法,民法', knowledge_id: '7' });
  expect(knowledgePoints({ ...asked, top_knowledge_name: '民法' })).toEqual([
    { name: '刑法', id: '7', current: false },
    { name: '民法', id: undefined, current: true },
  ]);
  expect(knowledgePoints(question())).toEqual([]);
});

test('tags go on and off, and are saved in the order of all tags', () => {
  const tagged = (error_tag: string | null) => question({ error_tag });
  expect(toggleTag(tagged(null), 3)).toBe('3');
  expect(toggleTag(tagged('3'), '1')).toBe('3,1');
  expect(toggleTag(tagged('3,13,1'), '3')).toBe('13,1');
  expect(toggleTag(tagged('3'), '3')).toBe('');
  const all = ['1', '2', '3'].map((id) => ({ id, tag_name: id }));
  expect([tagSet(tagged('3,9,1'), all), tagSet(tagged(''), all)]).toEqual(['1,3', '']);
});

test('an answer holds three photos', () => {
  const pictured = question({ answer_image_url: 'a,b' });
  expect(freePhotoPlaces(pictured)).toBe(1);
  expect(addPhotos(pictured, ['c', 'd'])).toEqual({ answer_image_url: 'a,b,c' });
  expect(addPhotos(question({ answer_image_url: null }), ['c'])).toEqual({ answer_image_url: 'c' });
  expect(removePhoto(pictured, 'a')).toEqual({ answer_image_url: 'b' });
});

test('listed questions show options by their type and by their group', () => {
  const blocks = (alias_id: string | number, kind: string) =>
    listedOptions(question({ alias_id, test_op5: '戊' }), kind).map(letters);
  expect(blocks('2', '2')).toEqual(['ABCDE']);
  expect(blocks('99', '1')).toEqual(['ABCDE']);
  expect(blocks('2', '3')).toEqual(['ABCDE', 'AB']);
  expect(blocks(2, '2')).toEqual([]);
  expect(['6', '7', '16', '17', '18', '35', '36'].filter((alias_id) => answersStacked(question({ alias_id })))).toEqual(
    ['7', '16', '18', '35'],
  );
});
