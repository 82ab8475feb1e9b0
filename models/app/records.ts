export type * from '../../services/records';
