import { useEffect } from 'react';
import { useFront } from '../../../core/navigation';
import { useSelector } from '../../../core/store';
import { library } from '../../../models/downloads/library';

/** The lessons on the phone, read anew each time that the page comes to the front: files may be gone meanwhile. */
export function useLibrary() {
  const isInFront = useFront();
  useEffect(() => {
    if (isInFront) void library.load();
  }, [isInFront]);
  return useSelector((state) => state.courseList.downedFile);
}
