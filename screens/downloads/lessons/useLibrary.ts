import { useEffect, useState } from 'react';
import { useFront } from '../../../core/navigation';
import { useSelector } from '../../../core/store';
import { library } from '../../../models/downloads/library';

/** The lessons on the phone, read anew each time that the page comes to the front: files may be gone meanwhile. */
export function useLibrary() {
  const isInFront = useFront();
  const [isRead, setRead] = useState(false);
  useEffect(() => {
    if (isInFront) void library.load().then(() => setRead(true));
  }, [isInFront]);
  return { isRead, records: useSelector((state) => state.courseList.downedFile) };
}
