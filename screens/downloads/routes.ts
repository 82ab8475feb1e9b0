import type { RouteTable } from '../../components/shell/routeRecord';
import type { LaterParams } from '../laterParams';

declare module '../../core/navigation/types' {
  interface RouteParams {
    oaDownCenter: LaterParams | undefined;
    oaDownFile: LaterParams | undefined;
    oaDownFileList: LaterParams | undefined;
    DownDetail: LaterParams | undefined;
    PdfDownLoad: LaterParams | undefined;
    pdfDownloadDetails: LaterParams | undefined;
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
