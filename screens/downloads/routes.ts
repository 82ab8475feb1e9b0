import { type RouteTable, titleOf } from '../../components/shell/routeRecord';
import { colors } from '../../components/theme';
import type { PageTitle } from '../../core/navigation';
import type { LaterParams } from '../laterParams';
import type { DownCenterParams, DownFileListParams, DownFileParams } from './lessons/params';

declare module '../../core/navigation/types' {
  interface RouteParams {
    oaDownCenter: DownCenterParams;
    oaDownFile: DownFileParams;
    oaDownFileList: DownFileListParams;
    /** Of a server, or "file://" and the path of a file of the phone, in which nothing is encoded. */
    DownDetail: {
      pdfPath: string;
      pdfName: string;
      /** What opens it: course documents, downloaded handouts, or a lesson list. The first two can be shared. */
      isPage?: 'xue' | 'courseDown' | 'live';
      sensorsdataparams?: PageTitle;
    };
    PdfDownLoad: LaterParams | undefined;
    pdfDownloadDetails: LaterParams | undefined;
  }
}

export const downloadsRoutes = {
  oaDownCenter: {
    load: async () => (await import('./lessons/centre/DownCenter')).DownCenter,
    title: '下载中心',
    background: colors.card,
    swipeBack: false,
  },
  oaDownFile: {
    load: async () => (await import('./lessons/mine/DownFile')).DownFile,
    title: '我的下载',
    header: 'own',
    swipeBack: false,
  },
  oaDownFileList: {
    load: async () => (await import('./lessons/group/DownFileList')).DownFileList,
    title: '下载详情',
    header: 'own',
  },
  DownDetail: {
    load: async () => (await import('./viewer/DownDetail')).DownDetail,
    title: titleOf<'DownDetail'>('pdfName'),
    header: 'own',
  },
  PdfDownLoad: {},
  pdfDownloadDetails: {},
} satisfies RouteTable;
