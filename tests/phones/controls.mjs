/** What the phone's native views do by themselves: appear, scroll, take texts and the keyboard, close. */
import { setTimeout as wait } from 'node:timers/promises';
import { isScroll, textOf } from './views.mjs';

/** With the row of suggestions; 320 × 568, 375 × 667, and those with a bar at the lower edge. */
const keyboards = { 568: 253, 667: 260 };

export function createControls(phone) {
  const { os, screen, insets, views } = phone;
  const { emit, stateOf, boxes } = views;
  const boxOf = ({ tag }) => boxes().find(({ node }) => node.tag === tag);
  const wholeWindow = { x: 0, y: 0, width: screen.width, height: screen.height };
  const keyboardHeight = phone.os === 'ios' ? (keyboards[screen.height] ?? 336) : 300;
  let focused;

  const beginnings = {
    RNCSafeAreaProvider: (node) => emit(node, 'topInsetsChange', { insets, frame: wholeWindow }),
    ModalHostView: (node) => emit(node, 'topShow'),
    RNSScreen(node) {
      emit(node, 'topWillAppear');
      emit(node, 'topAppear');
    },
    RCTImageView(node) {
      emit(node, 'topLoadStart');
      emit(node, 'topLoad', { source: [node.props.source].flat()[0] });
      emit(node, 'topLoadEnd');
    },
  };

  /** The keyboard rises or sinks, and the client hears of it as that phone tells it. */
  function moveKeyboard(isShown) {
    const top = screen.height - (isShown ? keyboardHeight : 0);
    phone.keyboardTop = isShown ? top : undefined;
    const height = os === 'android' ? keyboardHeight - insets.bottom : keyboardHeight;
    const end = { screenX: 0, screenY: top, width: screen.width, height: isShown ? height : 0 };
    const event = { endCoordinates: end, startCoordinates: end, easing: 'keyboard', duration: os === 'ios' ? 250 : 0 };
    const name = isShown ? 'Show' : 'Hide';
    if (os === 'ios') phone.device(`keyboardWill${name}`, event);
    phone.device(`keyboardDid${name}`, event);
  }

  /** Gives what tells the script of a view on its way to a place; nothing where it is there already, or gone. */
  function scrolled(node, { x, y }, isByFinger) {
    const box = boxOf(node);
    const content = boxes().find(({ holder }) => holder?.node.tag === node.tag);
    if (!box || !content) return undefined;
    const state = stateOf(node);
    const start = { ...state };
    const end = {
      x: Math.max(0, Math.min(x, content.width - box.width)),
      y: Math.max(0, Math.min(y, content.height - box.height)),
    };
    if (end.x === start.x && end.y === start.y) return undefined;
    return (name, part) => {
      for (const side of ['x', 'y']) state[side] = start[side] + (end[side] - start[side]) * part;
      const event = {
        contentOffset: { x: state.x, y: state.y },
        contentSize: { width: content.width, height: content.height },
        layoutMeasurement: { width: box.width, height: box.height },
        contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
        zoomScale: 1,
        // Else it would take a tap from the button under the finger.
        responderIgnoreScroll: os === 'android' || !isByFinger,
      };
      phone.animations.scrolled(node.tag, event);
      emit(node, name, event, 'Continuous');
    };
  }

  const commands = {
    focus(node) {
      if (focused?.tag === node.tag) return;
      const before = focused;
      focused = node;
      if (before) emit(before, 'topBlur', { text: stateOf(before).text });
      emit(node, 'topFocus', { text: stateOf(node).text });
      if (!before) moveKeyboard(true);
    },
    blur(node) {
      if (focused?.tag !== node.tag) return;
      focused = undefined;
      emit(node, 'topBlur', { text: stateOf(node).text });
      moveKeyboard(false);
    },
    setTextAndSelection(node, _edits, text) {
      if (text != null) stateOf(node).text = text;
    },
    scrollTo(node, x, y, isAnimated) {
      const tell = scrolled(node, { x, y });
      tell?.('topScroll', 1);
      if (isAnimated) tell?.('topMomentumScrollEnd', 1);
    },
    scrollToEnd: (node, isAnimated) => commands.scrollTo(node, Infinity, Infinity, isAnimated),
    flashScrollIndicators() {},
  };

  const controls = {
    appear: (node) => beginnings[node.view]?.(node),

    command(node, name, given) {
      if (!commands[name]) return phone.lack(`${name} of ${node.view}`, given);
      setTimeout(() => commands[name](node, ...given));
    },

    /** TypeScript lets through names with a hyphen, and whatever a style is made of elsewhere. */
    check(view, known, { memoizedProps, pendingProps }) {
      if (view === 'RCTRawText') return;
      const { style, ...props } = memoizedProps ?? pendingProps;
      const given = Object.entries(props).filter(([name]) => name.includes('-'));
      const looks = [style].flat(Infinity).flatMap((look) => Object.entries(look || {}));
      for (const [name, value] of [...given, ...looks]) {
        if (value != null && !(name in (known ?? {}))) phone.fault(`${view} does not know ${name}`);
      }
    },

    /** A finger scrolls the view. */
    async scroll(node, place) {
      const tell = scrolled(node, place, true);
      if (!tell) return;
      tell('topScrollBeginDrag', 0);
      for (const part of [0.5, 1]) {
        tell('topScroll', part);
        await wait(16);
      }
      for (const name of ['topScrollEndDrag', 'topMomentumScrollBegin', 'topMomentumScrollEnd']) tell(name, 1);
      await wait(20);
    },

    /** A text is written into a field that has the keyboard. */
    async write(node, text) {
      commands.focus(node);
      await wait(60);
      await controls.showAboveKeyboard(node);
      const state = stateOf(node);
      state.text = text.slice(0, node.props.maxLength);
      state.edits += 1;
      emit(node, 'topChange', { text: state.text, eventCount: state.edits });
      await wait(40);
    },

    /** Phones scroll a field above the keyboard where it stands in a list that shrinks for it. Elsewhere the client has to. */
    async showAboveKeyboard(node, tries = 40) {
      const box = boxOf(node);
      let scroller = box.holder;
      while (scroller && !isScroll(scroller.node)) scroller = scroller.holder;
      const end = scroller ? scroller.y + scroller.height : screen.height;
      const room = Math.min(phone.keyboardTop, end);
      const lowest = box.y + Math.min(box.height, 40);
      if (lowest <= room) return;
      // An iPhone shows a field of one line by itself, as far as the list around it ends above the keyboard.
      const isShown = node.view === 'RCTSinglelineTextInputView' && end <= phone.keyboardTop + 1;
      const yields = scroller && (os === 'android' || isShown || scroller.node.props.automaticallyAdjustKeyboardInsets);
      if (yields && scroller.y < phone.keyboardTop) {
        stateOf(scroller.node).y += lowest - room + 10;
        return;
      }
      if (tries > 0) {
        await wait(50);
        return controls.showAboveKeyboard(node, tries - 1);
      }
      const name = node.props.placeholder ?? textOf(node);
      const place = `from ${Math.round(box.y)} to ${Math.round(box.y + box.height)}`;
      phone.fault(
        `Of the field “${name}”, ${place}, little shows above the keyboard: room ends at ${Math.round(room)}`,
      );
    },

    /** Android's back button: the foremost window takes it, else the client. */
    async pressBack() {
      const window = boxes().findLast(({ node }) => node.view === 'ModalHostView');
      if (window) emit(window.node, 'topRequestClose');
      else phone.device('hardwareBackPress');
      await wait(60);
    },

    /** The iPhone's swipe from the left edge: the phone takes the screen away, then tells the client. */
    async swipeBack() {
      const stack = boxes().find(({ node }) => node.view === 'RNSScreenStack').node;
      const screens = stack.children;
      const top = screens.at(-1);
      if (screens.length < 2 || top.props.gestureEnabled === false) return false;
      emit(top, 'topWillDisappear');
      emit(top, 'topDisappear');
      emit(top, 'topDismissed', { dismissCount: 1 });
      await wait(300);
      const left = boxes().find(({ node }) => node.view === 'RNSScreenStack').node.children;
      if (left.some(({ tag }) => tag === top.tag))
        phone.fault('The client keeps a screen that the iPhone has taken away');
      return true;
    },
  };
  return controls;
}
