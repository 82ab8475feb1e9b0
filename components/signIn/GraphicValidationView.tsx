import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Animated, type GestureResponderEvent, Image, StyleSheet, View } from 'react-native';
import { showToast } from '../../core/messages';
import { succeeded } from '../../core/requests';
import { ensureToken } from '../../core/startUp';
import { getGraphicValidation, submitGraphicValidation } from '../../services/gateway/account';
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

const textOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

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
  const start = useRef(0);
  const asked = useRef(0);
  const passed = useRef<ReturnType<typeof setTimeout>>(undefined);
  const gone = useRef(false);

  async function loadPicture() {
    asked.current += 1;
    const run = asked.current;
    try {
      await ensureToken();
      const reply = await getGraphicValidation();
      if (run !== asked.current || gone.current) return;
      setWaiting(false);
      if (succeeded(reply) && reply.data) setPicture(`data:image/png;base64,${reply.data}`);
      else showToast({ msg: `获取图形验证码失败msg---${reply?.msg ?? ''}` });
    } catch (error) {
      if (run === asked.current && !gone.current) showToast({ msg: `获取图形验证码失败err---${textOf(error)}` });
    }
  }

  function reset() {
    offset.stopAnimation();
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
    clearTimeout(passed.current);
    passed.current = setTimeout(() => {
      sendVerificationClick(userPhone);
      reset();
      closeVisibleModal();
    }, 1000);
  }

  function fail(message: string) {
    showToast({ msg: message });
    setStatus('failed');
    Animated.sequence([
      Animated.delay(500),
      Animated.timing(offset, { toValue: 0, duration: 500, useNativeDriver: false }),
    ]).start(({ finished }) => {
      if (finished && !gone.current) renew();
    });
  }

  async function submit(distance: number) {
    try {
      const reply = await submitGraphicValidation({ offset: distance });
      if (gone.current) return;
      if (succeeded(reply) && reply.data) pass();
      else fail(`提交验证失败msg---${reply?.msg ?? ''}`);
    } catch (error) {
      if (!gone.current) fail(`提交验证失败err---${textOf(error)}`);
    }
  }

  useEffect(() => {
    gone.current = false;
    void loadPicture();
    return () => {
      gone.current = true;
      clearTimeout(passed.current);
    };
  }, []);

  const distance = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageX - start.current;
  const look = looks[status];
  return null;
}
