import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { announce } from '../../platform/announce';
import { GradientButton } from '../buttons';
import { FieldList } from '../FieldList';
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

/** A card with its button floating below it. What is too high for the screen scrolls within the card. */
export function ModalFloatButton({
  isShow,
  modalTitle,
  butText = '确定',
  isShowCloseBtn = true,
  isTips = false,
  msg = '',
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
  const { top, bottom } = useSafeAreaInsets();

  const tell = useEffectEvent(() => announce(msg));
  const takeBack = useEffectEvent(() => onTips?.(false));
  useEffect(() => {
    if (!isTips) return;
    tell();
    const timer = setTimeout(() => takeBack(), 2000);
    return () => clearTimeout(timer);
  }, [isTips]);

  return (
    <Dialog dim={0.3} onBack={onClose ?? hide} place="fill" visible={isOpened}>
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={styles.place}>
        {/* The space around it is its own: that view sets its lower padding itself. */}
        <View accessibilityViewIsModal style={[styles.window, { marginTop: top, marginBottom: bottom }]}>
          <View style={styles.card}>
            {!!modalTitle && (
              <Label accessibilityRole="header" style={styles.title}>
                {modalTitle}
              </Label>
            )}
            <FieldList
              alwaysBounceVertical={false}
              contentContainerStyle={styles.content}
              showsVerticalScrollIndicator={false}
              style={styles.scroll}
            >
              {children}
            </FieldList>
            {isShowCloseBtn && <CloseIcon onPress={onClose ?? hide} size={20} />}
          </View>
          {/* With another text it is another button, which the second tap of a double tap does not press. */}
          <GradientButton btnText={butText} key={butText} onClickBtn={onConfirm ?? hide} />
        </View>
      </KeyboardAvoidingView>
      {isTips && (
        <View accessibilityRole="alert" pointerEvents="none" style={styles.tip}>
          <Label style={styles.tipText}>{msg}</Label>
        </View>
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'center' },
  window: { flexShrink: 1, padding: size(16), alignItems: 'center', gap: size(24) },
  card: {
    flexShrink: 1,
    alignSelf: 'stretch',
    padding: size(16),
    borderRadius: size(8),
    backgroundColor: colors.card,
  },
  scroll: { flexGrow: 0 },
  content: { alignItems: 'center' },
  title: { marginBottom: size(12), fontSize: font(18), fontWeight: 'bold', color: colors.text, textAlign: 'center' },
  tip: {
    position: 'absolute',
    top: '50%',
    alignSelf: 'center',
    borderRadius: 5,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
    padding: 10,
  },
  tipText: { fontSize: font(16), color: '#FFFFFF' },
});
