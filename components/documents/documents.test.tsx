/*
 * Draws `PdfDownloadTypeView` with made-up types and checks which names are on the screen at
 * first, after a press and after the list has been replaced.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { DocumentType } from '../../services/documents';
import { PdfDownloadTypeView } from './PdfDownloadTypeView';

/**
 * An id is ten times the type's plus the place, so the first category of type 3 has 30, which the
 * press on '汇编' must hand over.
 */
const typeOf = (id: number, name: string, ...documents: string[]): DocumentType => ({
  id,
  name,
  category: documents.map((category_name, place) => ({
    category_id: 10 * id + place,
    category_name,
    cover_img: '',
    file_desc: '',
  })),
});
/**
 * Keeps the order of its arguments, not that of the screen.
 */
const seen = (...texts: string[]) => texts.filter((text) => screen.queryByText(text));

test('the first type with documents is open; another list begins with its own', async () => {
  const open = jest.fn();
  const view = (types: DocumentType[]) => <PdfDownloadTypeView clickDownloadDetail={open} downloadData={types} />;
  const { rerender } = await render(
    view([typeOf(1, '押题'), typeOf(2, '导图', '实务导图'), typeOf(3, '真题', '汇编')]),
  );
  expect(seen('押题', '导图', '真题', '实务导图', '汇编')).toEqual(['导图', '真题', '实务导图']);
  await fireEvent.press(screen.getByText('真题'));
  await fireEvent.press(screen.getByText('汇编'));
  expect(open).toHaveBeenCalledWith(expect.objectContaining({ category_id: 30 }));

  await rerender(view([typeOf(2, '计划', '九十天'), typeOf(3, '真题', '汇编')]));
  expect(seen('九十天', '汇编')).toEqual(['九十天']);
  await rerender(view([typeOf(4, '押题')]));
  expect(seen('电子资料', '押题', '当前暂无资料!')).toEqual(['电子资料', '当前暂无资料!']);
});
