import type { LogisticsStep } from '../../../../services/afterSales';

/** The newest first. */
const stages = ['SIGN', 'DELIVERING', 'TRANSPORT', 'ACCEPT', 'PURCHASED'];

/** What has happened to a parcel, stage by stage. */
export const stagesOf = (steps: readonly LogisticsStep[]) =>
  stages
    .map((stage) => steps.filter(({ logisticsStatus }) => logisticsStatus === stage))
    .filter((ofStage) => ofStage.length > 0);
