import { StackHeader } from '../../../components/shell/StackHeader';

/** White, for a coloured ground. */
export const PredictionHeader = ({ title, backSize }: { title: string; backSize: number }) => (
  <StackHeader
    backColor="#FFFFFF"
    backSize={backSize}
    background="transparent"
    centred
    title={title}
    titleStyle={{ color: '#FFFFFF' }}
  />
);
