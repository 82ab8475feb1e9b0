import { useState } from 'react';
import { showToast } from '../../core/messages';
import { succeeded } from '../../core/requests/succeeded';
import { appConfig } from '../../core/settings';
import { isGranted } from '../../models/app/rights';
import { checkDownloadAuth, type DocumentFile } from '../../services/documents';
import type { Id, User } from '../../services/records';
import { newRoutePushMiniProgram } from '../customerService';
import { DefContents } from '../defaultPages';
import { useSubmission } from '../useSubmission';
import { categoryPage } from './categoryPage';
import { DocumentRow } from './DocumentRow';
import { downloadDocument, useCopies } from './documentCopies';
import { openDocument } from './openDocument';

interface PdfDownloadTypeListProps {
  downloadData: readonly DocumentFile[];
  categoryId: Id;
  majorId: Id | null;
  userInfo: Pick<User, 'union_id'>;
  isLogin: boolean;
  /** The student goes on elsewhere: 0 to a document, else to the sign-in or to WeChat. */
  closeDownload: (toDocument?: 0) => void;
  goLandingPage: () => void;
}

/** The documents of one category, for those who have a right to them. */
export function PdfDownloadTypeList({
  downloadData,
  categoryId,
  majorId,
  userInfo: { union_id },
  isLogin,
  closeDownload,
  goLandingPage,
}: PdfDownloadTypeListProps) {
  const isReady = useCopies();
  const { isSending, submit } = useSubmission();
  const [asked, setAsked] = useState<Id>();
  if (!isReady) return null;
  if (downloadData.length === 0) return <DefContents msg="当前暂无资料!" type="zlzq" />;

  function openMiniProgram(page: string) {
    closeDownload();
    void newRoutePushMiniProgram([appConfig.miniProgram, '0', `/core/core-auto-login/core-auto-login${page}`]);
  }

  function fetchFile({ id, file_name, file_url }: DocumentFile) {
    if (!file_url) return showToast({ msg: '当前暂无下载数据！' });
    const name = `${file_name.replace(/[\s/\\]/g, '')}-${majorId}-${categoryId}-${id}.pdf`;
    void downloadDocument(file_url, name, { majorId, categoryId, id });
  }

  function download(file: DocumentFile) {
    if (!isLogin) {
      closeDownload();
      return goLandingPage();
    }
    if (!union_id) return openMiniProgram(`?targetPageUrl=${encodeURIComponent(categoryPage(categoryId, majorId))}`);
    const mayDownload = () => {
      setAsked(file.id);
      return checkDownloadAuth({ union_id, category_id: categoryId });
    };
    void submit(mayDownload, {
      isDone: (reply) => succeeded(reply) && !!reply.data,
      onDone: (data) => isGranted(data?.permission) && fetchFile(file),
      leadOn(data) {
        if (isGranted(data?.permission)) return;
        // The major and the flag are for the page that signs in, and so are not encoded.
        const target = '/home/home-welfare-society-adv/home-welfare-society-adv';
        openMiniProgram(`.html?targetPageUrl=${target}&majorId=${majorId}&isSyncMajor=true`);
      },
      onFailure(_reply, error) {
        if (error === undefined) return;
        closeDownload();
        showToast({ msg: '资料下载权限获取失败！' });
      },
    });
  }

  return downloadData.map((file) => (
    <DocumentRow
      categoryId={categoryId}
      file={file}
      isAsked={isSending && file.id === asked}
      key={file.id}
      look="texts"
      majorId={majorId}
      onDownload={() => download(file)}
      onOpen={(path) => {
        closeDownload(0);
        openDocument(file, path);
      }}
    />
  ));
}
