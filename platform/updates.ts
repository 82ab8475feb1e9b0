import * as Updates from 'expo-updates';

export type SyncStatus = 'checking' | 'downloading' | 'installing' | 'upToDate' | 'installed' | 'other';

/**
 * Replaces the client's script package between runs. The service takes only a package that is intact
 * and signed for this deployment.
 */
export const updates = {
  /** Tells the service that the running package has started well. */
  ready() {
    if (Updates.isEnabled) void Updates.setExtraParamAsync('started', Updates.updateId ?? '').catch(() => {});
  },
  /** Whether there is a new package for the deployment of that key. */
  async check(key: string): Promise<boolean> {
    if (!Updates.isEnabled) return false;
    await Updates.setExtraParamAsync('deployment', key);
    return (await Updates.checkForUpdateAsync()).isAvailable;
  },
  /** Downloads the new package; it runs from the next start of the client. */
  async sync(
    _key: string,
    { onStatus, onProgress }: { onStatus(status: SyncStatus): void; onProgress(received: number, total: number): void },
  ) {
    onStatus('downloading');
    // The service tells the share that has come.
    const progress = Updates.addUpdatesStateChangeListener(({ context }) => onProgress(context.downloadProgress, 1));
    try {
      const { isNew } = await Updates.fetchUpdateAsync();
      onStatus(isNew ? 'installed' : 'upToDate');
    } finally {
      progress.remove();
    }
  },
};
