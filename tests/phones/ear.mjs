/**
 * Who finds his way on the phone by ear: he gets from one stop of its screen reader to the next, and knows each by what is
 * said there. Nothing else of the screen exists for him.
 */
import { isText } from './layout.mjs';
import { isField, isWindow, textOf } from './views.mjs';

/** The glyphs of the icon font say nothing. */
const spoken = (text) => String(text ?? '').replace(/[\uE000-\uF8FF]/g, '');

/** Native views that can be used without the client's doing. */
const isControl = ({ view }) => /Slider|Switch|TextInput/.test(view);
const isPressable = ({ node }) => !!node.props.focusable || isControl(node);

export function createEar(phone) {
  const { os, views } = phone;
  const isIPhone = os === 'ios';
  const isHidden = ({ props }) =>
    isIPhone ? props.accessibilityElementsHidden : props.importantForAccessibility === 'no-hide-descendants';
  const isGroup = (box) => !!box.node.props.accessible || isPressable(box);

  /** A hidden password is heard as so many dots. */
  function written(node) {
    const text = views.stateOf(node).text || node.props.text || '';
    return node.props.secureTextEntry ? '•'.repeat(text.length) : text;
  }

  function ownWords({ node }) {
    const { accessibilityLabel: label, accessibilityValue: value, placeholder } = node.props;
    const shown = isField(node) ? written(node) || placeholder : isText(node) && !label && textOf(node);
    return [label, shown || '', value?.text ?? value?.now].map(spoken).filter((word) => word.trim());
  }

  /** Every stop of the screen reader, in its order, with the words that are said there. */
  function stops() {
    const all = views.boxes();
    const held = Map.groupBy(all, ({ holder }) => holder);
    const partsOf = (box) => (held.get(box) ?? []).filter(({ node }) => !isHidden(node) && !isWindow(node));
    /** The view's own words, else those of all in it; on Android less what is a stop of its own. */
    function wordsOf(box) {
      const own = ownWords(box);
      const parts = own.length ? [] : partsOf(box).filter((part) => isIPhone || !isGroup(part));
      return [...own, ...parts.flatMap(wordsOf)];
    }
    const found = [];
    function visit(box, isInGroup) {
      const isStop = isGroup(box) || (!isIPhone && !isInGroup && ownWords(box).length > 0);
      const words = isStop ? wordsOf(box) : [];
      if (words.length) found.push({ ...box, words });
      else if (isPressable(box)) {
        phone.fault(
          `A screen reader has no word for the ${box.node.view} at ${Math.round(box.x)}, ${Math.round(box.y)}`,
        );
      }
      // An iPhone takes all that is in a stop as one; on Android, what can be pressed there is one of its own.
      if (!isStop || !isIPhone) for (const part of partsOf(box)) visit(part, isInGroup || isStop);
    }
    // Nothing under a window can be reached.
    const front = all.findLast(({ node }) => isWindow(node)) ?? all[0];
    if (front) visit(front, false);
    return found;
  }

  return {
    /** Each stop as it is heard, with what it is and how it stands. */
    texts: () =>
      stops().map(({ words, node: { props } }) => {
        const { accessibilityRole = '', accessibilityState = {} } = props;
        const states = Object.keys(accessibilityState).filter((name) => accessibilityState[name]);
        const marks = [accessibilityRole, ...states].filter(Boolean);
        return words.join(', ') + (marks.length ? ` (${marks.join(', ')})` : '');
      }),
    /** The stops where that is said, alone or among other words. What can be pressed comes first: a title often has its name. */
    find(wanted) {
      const fits = (text) => (wanted instanceof RegExp ? wanted.test(text) : text.trim() === wanted);
      return stops()
        .filter(({ words }) => [words.join(', '), ...words].some(fits))
        .toSorted((one, other) => isPressable(other) - isPressable(one));
    },
    /** The view that a press on that stop clicks without a finger; where there is none, the phone touches its middle. */
    clicked(box) {
      for (let one = box; one; one = one.holder) {
        const { focusable, onAccessibilityTap } = one.node.props;
        if (isIPhone ? onAccessibilityTap : focusable) return one.node;
      }
    },
  };
}
