/*
 * Sets a tab's page under the subject strip and lays the subject list over that page while it is
 * open. Strip and list choose through the same function, which closes the list and puts the
 * subject into the store; the new `subjectId` then comes back to both through the selector.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from '../../core/store';
import { currentMajorRecord } from '../../models/app/currentSubject';
import type { Subject } from '../../services/records';
import { chooseSubject } from './chooseSubject';
import { SubjectList } from './SubjectList';
import { SubjectStrip } from './SubjectStrip';

interface SubjectFrameProps {
  /** On the tab: each closes the list. */
  presses: number;
  children: ReactNode;
}

/** A tab's page of the current subject, below the strip with which the student chooses another. */
export function SubjectFrame({ presses, children }: SubjectFrameProps) {
  const { subjectId } = useSelector((state) => state.app.currentMajor);
  const major = useSelector((state) => currentMajorRecord(state.app));
  const subjects = major?.subjects ?? [];
  // The list is open only for the visit on which it was opened. With major 7 and 2 presses that is
  // `7 2`; a third press makes it `7 3`, which no longer equals `listedOn`, so the list goes
  // without an effect. The space keeps a visit from ever equalling the empty string of a closed
  // list.
  const visit = `${major?.id} ${presses}`;
  const [listedOn, setListedOn] = useState('');
  const isListed = listedOn === visit;
  const closeList = () => setListedOn('');
  const choose = (chosen: Subject) => {
    closeList();
    chooseSubject(chosen);
  };
  return (
    <>
      {subjects.length > 0 && (
        <SubjectStrip
          onChoose={choose}
          onList={() => setListedOn(isListed ? '' : visit)}
          subjectId={subjectId}
          subjects={subjects}
        />
      )}
      <View style={styles.page}>
        {children}
        {isListed && <SubjectList onChoose={choose} onClose={closeList} subjectId={subjectId} subjects={subjects} />}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
