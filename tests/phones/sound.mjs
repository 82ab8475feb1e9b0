/** How loud the phone is. The library for it has modules of the older kind, which no spec describes. */
const listening = { addListener() {}, removeListeners() {} };

const ways = {
  /** Fifteen steps, to which the library rounds down. */
  android: { first: 7 / 15, kept: (level) => Math.trunc(level * 15) / 15 },
  ios: { first: 0.5, kept: (level) => level },
};

export function createSound(phone) {
  const { first, kept } = ways[phone.os];
  // What the library begins with on an iPhone; the switch at its side mutes it.
  let category = 'Ambient';
  const sound = { level: first };
  sound.modules = {
    VolumeManager: {
      ...listening,
      setCategory(next) {
        category = next;
      },
      getVolume: async () => ({ volume: sound.level }),
      async setVolume(level) {
        if (phone.os === 'ios' && category === 'Ambient')
          phone.fault('An iPhone on silent plays videos without a sound');
        sound.level = kept(level);
      },
    },
    VolumeManagerSilentListener: listening,
  };
  return sound;
}
