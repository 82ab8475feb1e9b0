import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GradientButton } from '../buttons';
import { Label } from '../Label';
import { colors, font, size } from '../theme';
import { CloseIcon } from './CloseIcon';
import { Dialog } from './Dialog';

interface ModalFloatButtonProps {
  isShow: boolean;
  modalTitle?: string;
  butText?: string;
  isShowCloseBtn?: boolean;
  /** The tip `msg` shows; two seconds later `onTips` is asked to take it back. */
  isTips?: boolean;
  msg?: string;
  onTips?: (isTips: false) => void;
  /** Without these, the button and the close icon close it. */
  onClose?: () => void;
  onConfirm?: () => void;
  children?: ReactNode;
}

/** A card with its button floating below it. */
export function ModalFloatButton({
  isShow,
  modalTitle,
  butText = '确定',
  isShowCloseBtn = true,
  isTips = false,
  msg,
  onTips,
  onClose,
  onConfirm,
  children,
}: ModalFloatButtonProps) {
  const [asked, setAsked] = useState(isShow);
  const [isOpened, setOpened] = useState(isShow);
  if (asked !== isShow) {
    setAsked(isShow);
    setOpened(isShow);
  }
  const hide = () => setOpened(false);

  const takeBack = useEffectEvent(() => onTips?.(false));
  useEffect(() => {
    if (!isTips) return;
    const timer = setTimeout(() => takeBack(), 2000);
    return () => clearTimeout(timer);
  }, [isTips]);

  return (
    <Dialog dim={0.3} onBack={onClose ?? hide} visible={isOpened}>
      <View accessibilityViewIsModal style={styles.window}>
        <View style={styles.card}>
          {!!modalTitle && (
            <Label accessibilityRole="header" style={styles.title}>
              {modalTitle}
            </Label>
          )}
          {children}
          {isShowCloseBtn && <CloseIcon onPress={onClose ?? hide} size={20} />}
        </View>
        <GradientButton btnText={butText} onClickBtn={onConfirm ?? hide} />
      </View>
      {isTips && (
        <View accessibilityLiveRegion="polite" pointerEvents="none" style={styles.tip}>
          <Label style={styles.tipText}>{msg}</Label>
        </View>
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  window: { alignSelf: 'stretch', padding: size(16), alignItems: 'center', gap: size(24) },
  card: {
    alignSelf: 'stretch',
    padding: size(16),
    borderRadius: size(8),
    backgroundColor: colors.card,
    alignItems: 'center',
  },
  title: { marginBottom: size(12), fontSize: font(18), fontWeight: 'bold', color: colors.text, textAlign: 'center' },
  tip: { position: 'absolute', top: '50%', borderRadius: 5, backgroundColor: 'rgba(0, 0, 0, 0.6)', padding: 10 },
  tipText: { fontSize: font(16), color: '#FFFFFF' },
});
