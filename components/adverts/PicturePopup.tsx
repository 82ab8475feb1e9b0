import { useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Dialog } from '../dialogs/Dialog';
import { Spinner } from '../loading/Spinner';
import { pictured } from '../named';
import { PressArea } from '../PressArea';
import { usePictureSize } from '../usePictureSize';

interface PicturePopupProps {
  /** Its address. */
  picture: string;
  /** What it offers, for who can't see it. */
  name?: string | null;
  visible?: boolean;
  /** How dark the page behind gets, from 0 to 1. */
  dim?: number;
  /** The share of the picture's height that closes it; a tap below leads on. */
  closingPart?: number;
  /** What a tap has asked for is on its way. */
  isBusy?: boolean;
  /** Under which names analytics counts the taps on its two parts. */
  elements?: { close?: string; leadOn?: string };
  onClose: () => void;
  onLeadOn: () => void;
  /** The picture can't be loaded: then there is no window, each time that it should open. */
  onMissing?: () => void;
}

/** A picture over the page, at half its pixel size, with which the school offers something. */
export function PicturePopup({
  picture,
  visible = true,
  dim,
  closingPart = 0.25,
  isBusy = false,
  name,
  elements,
  onClose,
  onLeadOn,
  onMissing,
}: PicturePopupProps) {
  const window = useWindowDimensions();
  // One that got lost is asked for again each time that the window should open.
  const pixels = usePictureSize(picture, visible);
  const isMissing = pixels === null;
  const tellMissing = useEffectEvent(() => onMissing?.());
  useEffect(() => {
    if (isMissing && visible) tellMissing();
  }, [isMissing, visible]);
  if (!pixels) return null;
  const scale = Math.min(0.5, window.width / pixels.width, window.height / pixels.height);
  return (
    <Dialog dim={dim} onBack={onClose} onOutside={onClose} opensItself visible={visible}>
      <View accessibilityViewIsModal style={{ width: pixels.width * scale, height: pixels.height * scale }}>
        <Image
          {...pictured(name || undefined)}
          resizeMode="stretch"
          source={{ uri: picture }}
          style={StyleSheet.absoluteFill}
        />
        <PressArea
          accessibilityLabel="关闭"
          element={elements?.close}
          onPress={onClose}
          style={{ height: `${closingPart * 100}%` }}
        />
        <PressArea accessibilityLabel="查看详情" element={elements?.leadOn} onPress={onLeadOn} style={styles.rest}>
          {isBusy && <Spinner color="#FFFFFF" size="large" style={styles.busy} says="请稍候" />}
        </PressArea>
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  rest: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  busy: { width: 60, height: 60, borderRadius: 30, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
});
