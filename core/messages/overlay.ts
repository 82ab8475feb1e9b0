import type { ReactNode } from 'react';
import { observable } from '../observable';

/** What the tips dialog shows; see `OverlayTips` for the defaults. */
export interface TipsProps {
  /** How dark the screen behind gets, from 0 to 1; also behind an element of the caller's own. */
  dim?: number;
  /** Android's back button, likewise; without it the press does nothing. */
  onBack?: () => void;
  title?: string;
  content?: string;
  iconPath?: string;
  confirmText?: string;
  cancelText?: string;
  isShowConfirmBtn?: boolean;
  isShowCancelBtn?: boolean;
  isShowBorderCancelBtn?: boolean;
  onConfirm?: () => void;
  onCancel?: () => void;
  onClose?: () => void;
}

export interface Overlay {
  tips: TipsProps;
  /** Shown in place of the tips dialog. */
  element?: ReactNode;
  /** Slides up over a mask whose tap closes it, where a centred dialog's does not. */
  sheet?: boolean;
}

export const currentOverlay = observable<Overlay | null>(null);

/** Shows a dialog above all screens, in the place of the one shown now. */
export const modelShow = (tips: TipsProps, element?: ReactNode) => currentOverlay.set({ tips, element });

export const modelHide = () => currentOverlay.set(null);

const nextOverlay = () =>
  new Promise<void>((resolve) => {
    const stop = currentOverlay.subscribe(() => {
      stop();
      resolve();
    });
  });

/** Calls once no dialog stands above all screens, at once if none does: a late one would take its place unread. */
export async function onceUncovered(show: () => void) {
  while (currentOverlay.get()) await nextOverlay();
  show();
}

/** Shows an element that slides up and that a tap beside it closes. */
export const popupShow = (element: ReactNode) =>
  currentOverlay.set({ tips: { onBack: modelHide }, element, sheet: true });
