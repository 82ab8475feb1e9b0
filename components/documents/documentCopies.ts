import { useEffect } from 'react';
import { appendRecord, checkFile, readFile, removeFile } from '../../core/downloads';
import { showToast } from '../../core/messages';
import { observable, useObservable } from '../../core/observable';
import { appConfig } from '../../core/settings';
import { watchProgress } from '../../core/watchProgress';
import { sameId } from '../../models/ids';
import { files } from '../../platform/files';
import type { Id } from '../../services/records';

/** The place of a document at the school. */
export interface DocumentPlace {
  majorId: Id | null;
  categoryId: Id;
  id: Id;
}

/** A document on the phone, as the record file has it. */
interface DocumentCopy {
  majorid: Id | null;
  id: Id;
  /** The category's id. */
  cid: Id;
  /** Absolute. */
  path: string;
}

const folder = `${appConfig.downFolder}/XUE`;
const records = `${folder}/${appConfig.recordFile}`;

/** All that are on the phone, the oldest first; null until they have been looked for. */
const copies = observable<readonly DocumentCopy[] | null>(null);

/** The one on its way, whichever list asked for it. It has a percentage once the school sends it. */
const arriving = observable<(DocumentPlace & { percent?: number }) | null>(null);

let searches = 0;

async function findCopies() {
  searches += 1;
  const search = searches;
  const found = await checkFile(await readFile<DocumentCopy>(records));
  if (search === searches) copies.set(found.flatMap((copy) => copy ?? []));
}

/** Looks for the documents on the phone when a list opens. Gives whether they are known. */
export function useCopies() {
  useEffect(() => void findCopies(), []);
  return useObservable(copies, (found) => found !== null);
}

/**
 * Removes a copy, given as "file://" and its path, that can't be read, as when a network's sign-in page came in place of the
 * document. It can be fetched again then.
 */
export async function removeCopy(file: string) {
  await removeFile(file.slice(`file://${files.documents}/`.length));
  await findCopies();
}

/** Where a document's copy lies; nothing without one. */
export const useCopy = ({ majorId, categoryId, id }: DocumentPlace) =>
  useObservable(
    copies,
    (found) =>
      found?.find((copy) => sameId(copy.majorid, majorId) && sameId(copy.cid, categoryId) && sameId(copy.id, id))?.path,
  );

/** A document on its way, with how much of it has arrived, in per cent; nothing where it isn't. */
export const useArrival = ({ categoryId, id }: DocumentPlace) =>
  useObservable(arriving, (document) =>
    document && sameId(document.categoryId, categoryId) && sameId(document.id, id) ? document : undefined,
  );

async function fetchCopy(address: string, name: string, place: DocumentPlace) {
  const path = `${folder}/ppt/${name}`;
  // Without a network, an iPhone waits for one as long as it takes.
  const progress = watchProgress(() => transfer.stop());
  const transfer = files.download(address, path, ({ percent }) => {
    progress.moved();
    arriving.set({ ...place, percent });
  });
  await transfer.done.finally(progress.stop);
  const { majorId, categoryId, id } = place;
  const copy: DocumentCopy = { majorid: majorId, id, cid: categoryId, path: `${files.documents}/${path}` };
  try {
    await appendRecord(records, copy);
  } catch (error) {
    // Without its record nobody would find it again.
    await files.remove(path);
    throw error;
  }
  await findCopies();
}

/** Fetches a document, also after the list has closed; one at a time. */
export async function downloadDocument(address: string, name: string, place: DocumentPlace, onDone?: () => void) {
  if (arriving.get()) return showToast({ msg: '当前正在下载，请稍候！' });
  arriving.set(place);
  try {
    await fetchCopy(address, name, place);
  } catch (error) {
    console.log(error);
    return showToast({ msg: '下载失败，请稍后再试！' });
  } finally {
    arriving.set(null);
  }
  onDone?.();
}
