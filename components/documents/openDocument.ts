import { push } from '../../core/navigation';
import { dispatch } from '../../core/store';
import type { DocumentFile } from '../../services/documents';

/** Shows the copy of a document, given by its absolute path. */
export const openDocument = ({ file_name }: DocumentFile, path: string) =>
  dispatch(push('DownDetail', { isPage: 'xue', pdfPath: `file://${path}`, pdfName: file_name }));
