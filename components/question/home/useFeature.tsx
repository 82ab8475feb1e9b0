import { useState } from 'react';
import { useSelector } from '../../../core/store';
import { currentSubject } from '../../../models/app/currentSubject';
import { lacksRights } from '../../../models/app/rights';
import type { Id } from '../../../services/records';
import { findRight, isHeld } from './featureRights';
import type { LockedFeature } from './membership';
import { UnlockDialog } from './UnlockDialog';
import { waitsForRights } from './waitsForRights';

const numbers: Record<LockedFeature, number | string> = {
  PapertestlistMX: 5,
  PapertestlistJX: 6,
  SpecialPractice: 7,
  IntelligentAtlasView: 16,
  OftenError: 21,
  TaskListView: 'sprintTask',
};

/** What the page of a feature was told when it was opened. */
interface Opened {
  isStatus?: boolean;
  pop_type?: Id;
}

/**
 * A paid feature on its own page, which may open while the student is there: he buys it, or his rights come late. Draw
 * `dialog`, and let `enter` do what was tapped: it offers what opens the feature where that is locked.
 */
export function useFeature(feature: LockedFeature, { isStatus: wasOpen = false, pop_type }: Opened) {
  const right = useSelector(({ app }) => findRight(currentSubject(app)?.testlib_permission ?? [], numbers[feature]));
  const isAwaited = useSelector(({ app }) => lacksRights(app));
  const [isOffering, setOffering] = useState(false);
  const isOpen = !isAwaited && (wasOpen || isHeld(right));

  function enter(open: () => void) {
    if (isOpen) return open();
    const isWaiting = waitsForRights((rights) =>
      isHeld(findRight(rights, numbers[feature])) ? open() : setOffering(true),
    );
    if (!isWaiting) setOffering(true);
  }
  return {
    isOpen,
    /** Surely: while the rights are on their way, nobody is told to buy. */
    isLocked: !isOpen && !isAwaited,
    enter,
    dialog: (
      <UnlockDialog
        feature={feature}
        onClose={() => setOffering(false)}
        popType={pop_type ?? right?.pop_type}
        visible={isOffering}
      />
    ),
  };
}
