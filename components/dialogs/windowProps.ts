import type { ReactNode } from 'react';

export interface WindowProps {
  visible: boolean;
  animation: 'none' | 'fade' | 'slide';
  onBack?: () => void;
  children: ReactNode;
}
