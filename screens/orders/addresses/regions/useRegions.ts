import { useLoaded } from '../../../../components/loading/useLoaded';

/** The tables of all regions. They are large, so they come with the first form that needs them. */
export const useRegions = () => useLoaded(async () => ({ ret: 200, data: await import('./tables') }));
