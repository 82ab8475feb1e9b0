import type { PdfPagesProps } from './PdfPages';

/** The browser's own view of a document. */
export const PdfPages = ({ file }: PdfPagesProps) => (
  <iframe src={`${file}#toolbar=0&view=FitH`} style={{ flex: 1, border: 0 }} title="PDF" />
);
