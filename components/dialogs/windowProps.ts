import type { ReactNode } from 'react';

export interface WindowProps {
  visible: boolean;
  aboveAll: boolean;
  animation: 'none' | 'fade' | 'slide';
  onBack?: () => void;
  children: ReactNode;
}
