import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, Animated, Easing, type GestureResponderEvent, Image, StyleSheet, View } from 'react-native';
import { reasonOf, showToast } from '../../core/messages';
import { succeeded } from '../../core/requests';
import { ensureToken } from '../../core/startUp';
import { getGraphicValidation, submitGraphicValidation } from '../../services/signIn';
import { Dialog } from '../dialogs/Dialog';
import { IconFont } from '../IconFont';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, size } from '../theme';

interface GraphicValidationViewProps {
  visible: boolean;
  userPhone: string;
  /** Called a second after the check was passed. */
  sendVerificationClick: (phone: string) => void;
  closeVisibleModal: () => void;
}

// The picture's own units: what the server checks is measured in them, so nothing here follows the screen's width.
const width = 240;
const pictureHeight = 150;
const knobWidth = 40;

const arrow = require('../../app/assets/images/graphicValidation/slider_rightarrow.png');

/** The looks of the knob and of the trail behind it. */
const looks = {
  ready: { icon: arrow, knob: '#1991FA', border: '#E4E7EB', trail: '#E4E7EB' },
  moving: { icon: arrow, knob: '#1991FA', border: '#E4E7EB', trail: '#D1E9FE' },
  passed: {
    icon: require('../../app/assets/images/graphicValidation/slider_right.png'),
    knob: '#FFFFFF',
    border: '#52CCBA',
    trail: '#D2F4EF',
  },
  failed: {
    icon: require('../../app/assets/images/graphicValidation/slider_error.png'),
    knob: '#FFFFFF',
    border: '#F57A7A',
    trail: '#FCE1E1',
  },
};

/** The check before every SMS code: the user slides a piece of a picture into its gap, and the server judges. */
export function GraphicValidationView({
  visible,
  userPhone,
  sendVerificationClick,
  closeVisibleModal,
}: GraphicValidationViewProps) {
  const [picture, setPicture] = useState<string>();
  const [status, setStatus] = useState<keyof typeof looks>('ready');
  const [waiting, setWaiting] = useState(true);
  const [offset] = useState(() => new Animated.Value(0));
  const touchedAt = useRef(0);
  const request = useRef(0);
  const runBack = useRef<Animated.CompositeAnimation>(undefined);
  const hostCall = useRef<ReturnType<typeof setTimeout>>(undefined);
  const gone = useRef(false);

  async function loadPicture() {
    request.current += 1;
    const own = request.current;
    const isLate = () => own !== request.current || gone.current;
    try {
      await ensureToken();
      const reply = await getGraphicValidation();
      if (isLate()) return;
      setWaiting(false);
      if (succeeded(reply) && reply.data) setPicture(`data:image/png;base64,${reply.data}`);
      else showToast({ msg: `获取图形验证码失败msg---${reply?.msg ?? ''}` });
    } catch (error) {
      if (!isLate()) showToast({ msg: `获取图形验证码失败err---${reasonOf(undefined, error)}` });
    }
  }

  function reset() {
    runBack.current?.stop();
    offset.setValue(0);
    setStatus('ready');
    setWaiting(false);
  }

  function renew() {
    reset();
    void loadPicture();
  }

  function close() {
    renew();
    closeVisibleModal();
  }

  function pass() {
    setStatus('passed');
    clearTimeout(hostCall.current);
    hostCall.current = setTimeout(() => {
      sendVerificationClick(userPhone);
      reset();
      closeVisibleModal();
    }, 1000);
  }

  function fail(message: string) {
    showToast({ msg: message });
    setStatus('failed');
    runBack.current = Animated.sequence([
      Animated.delay(500),
      Animated.timing(offset, { toValue: 0, easing: Easing.linear, useNativeDriver: false }),
    ]);
    runBack.current.start(({ finished }) => {
      if (finished && !gone.current) renew();
    });
  }

  async function submit(distance: number) {
    const reply = await submitGraphicValidation({ offset: distance }).catch((error: unknown) => ({ error }));
    if (gone.current) return;
    if (reply && 'error' in reply) fail(`提交验证失败err---${reasonOf(undefined, reply.error)}`);
    else if (succeeded(reply) && reply.data) pass();
    else fail(`提交验证失败msg---${reply?.msg ?? ''}`);
  }

  const load = useEffectEvent(loadPicture);
  useEffect(() => {
    gone.current = false;
    void load();
    return () => {
      gone.current = true;
      runBack.current?.stop();
      clearTimeout(hostCall.current);
    };
  }, []);
  // A first picture that could not be had is asked for again when the user needs it.
  const loadMissing = useEffectEvent(() => {
    if (!picture) void loadPicture();
  });
  useEffect(() => {
    if (visible) loadMissing();
  }, [visible]);

  const moved = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageX - touchedAt.current;
  const look = looks[status];
  return (
    <Dialog animation="slide" dim={0.3} onBack={close} place="fill" visible={visible}>
      <View pointerEvents="box-none" style={styles.area}>
        <View accessibilityViewIsModal style={styles.card}>
          <View style={styles.window}>
            {picture && (
              <>
                <Image source={{ uri: picture }} style={styles.background} />
                <Animated.View style={[styles.piece, { transform: [{ translateX: offset }] }]}>
                  <Image source={{ uri: picture }} style={styles.pieceImage} />
                </Animated.View>
              </>
            )}
            <View style={styles.bar}>
              <PressArea accessibilityLabel="换一张" hitSlop={12} onPress={renew}>
                <IconFont color={colors.text} name="lujing981" size={16} />
              </PressArea>
              <PressArea accessibilityLabel="关闭" hitSlop={12} onPress={close}>
                <IconFont color={colors.text} name="chahao" size={18} />
              </PressArea>
            </View>
          </View>
          <View style={styles.track}>
            {status === 'ready' && <Label style={styles.tip}>滑动箭头验证</Label>}
            <Animated.View
              style={[styles.trail, { width: offset, backgroundColor: look.trail, borderColor: look.border }]}
            />
            <Animated.View
              accessibilityLabel="滑块"
              accessibilityRole="adjustable"
              accessible
              onResponderGrant={({ nativeEvent }) => {
                touchedAt.current = nativeEvent.pageX;
                setStatus('moving');
              }}
              onResponderMove={(event) => offset.setValue(Math.min(Math.max(moved(event), 0), width - knobWidth))}
              onResponderRelease={(event) => void submit(moved(event))}
              onResponderTerminate={reset}
              onResponderTerminationRequest={() => false}
              onStartShouldSetResponderCapture={() => status === 'ready'}
              style={[
                styles.knob,
                { backgroundColor: look.knob, borderColor: look.border, transform: [{ translateX: offset }] },
              ]}
            >
              {waiting ? (
                <ActivityIndicator color={look.trail} size="small" />
              ) : (
                <Image resizeMode="contain" source={look.icon} style={styles.icon} />
              )}
            </Animated.View>
          </View>
        </View>
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, marginTop: 22, alignItems: 'center', justifyContent: 'center' },
  card: {
    padding: 16,
    borderRadius: 8,
    backgroundColor: colors.card,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.15)',
  },
  window: { width, height: pictureHeight, overflow: 'hidden', backgroundColor: colors.line },
  background: { width, height: 3 * pictureHeight, resizeMode: 'cover' },
  piece: { position: 'absolute', top: 0, left: 0 },
  pieceImage: { width, height: pictureHeight, resizeMode: 'cover' },
  bar: {
    position: 'absolute',
    top: 5,
    left: 5,
    right: 5,
    height: size(20),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  track: {
    width,
    height: 45,
    marginTop: 20,
    borderWidth: 1,
    borderColor: '#E4E7EB',
    backgroundColor: '#F7F9FA',
  },
  tip: { position: 'absolute', top: 13, left: '40%', fontSize: 14, color: colors.textSoft },
  trail: { position: 'absolute', top: 0, left: 0, height: 43, borderWidth: 1, borderRightWidth: 0 },
  knob: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: knobWidth,
    height: 43,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
    userSelect: 'none',
  },
  icon: { width: 25, height: 25 },
});
