import { os } from '../../platform/os';
import { type SyncStatus, updates } from '../../platform/updates';
import { appConfig } from '../settings';
import { dispatch } from '../store';

const statusTexts: Record<SyncStatus, string> = {
  checking: 'Checking for updates.',
  downloading: 'Downloading package.',
  installing: 'Installing update.',
  upToDate: 'Up-to-date.',
  installed: 'Update installed.',
  other: 'app',
};

const nothingPending = () => dispatch({ type: 'app/updateState', payload: { isHotUpdatePending: false } });

/** Fetches a newer script package, which runs from the client's next start. */
export async function backgroundUpdate() {
  const key = os === 'ios' ? appConfig.deploymentKeyIos : appConfig.deploymentKey;
  try {
    if (!(await updates.check(key))) return nothingPending();
    await updates.sync(key, {
      onStatus(status) {
        console.log(statusTexts[status]);
        if (status === 'installed') nothingPending();
      },
      onProgress: (received, total) => console.log(`${received} of ${total} received`),
    });
  } catch {
    // What the service throws may name the deployment key, which is a secret.
    console.log(statusTexts.other);
  }
}
