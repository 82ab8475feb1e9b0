import type { RouteTable } from '../../components/shell/routeRecord';
import type { Id } from '../../services/records';
import type { LaterParams } from '../laterParams';

declare module '../../core/navigation/types' {
  interface RouteParams {
    oaDownCenter: LaterParams | undefined;
    oaDownFile: LaterParams | undefined;
    oaDownFileList: LaterParams | undefined;
    DownDetail: LaterParams | undefined;
    PdfDownLoad: undefined;
    pdfDownloadDetails: { categoryId: Id; categoryName?: string };
  }
}

export const downloadsRoutes = {
  oaDownCenter: {},
  oaDownFile: {},
  oaDownFileList: {},
  DownDetail: {},
  PdfDownLoad: {},
  pdfDownloadDetails: {},
} satisfies RouteTable;
