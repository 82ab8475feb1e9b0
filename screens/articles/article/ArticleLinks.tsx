import { StyleSheet, View } from 'react-native';
import { type JumpPlace, jump } from '../../../components/adverts/jump';
import { openNamedChat } from '../../../components/customerService';
import { Label } from '../../../components/Label';
import { PressArea, reach } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { os } from '../../../platform/os';
import type { ArticleLink } from '../../../services/articles';

const place: JumpPlace = {
  consult: { title: '资讯' },
  linkTitle: '资讯',
  goods: { originalPage: '资讯' },
  chat: openNamedChat,
  inApp() {},
};

/** What the value of a label has to be for the jump of its type; labels of other types lead nowhere. */
const targets: Record<number, (link: ArticleLink) => ArticleLink['value']> = {
  2: ({ value }) => value,
  3: ({ value }) => value,
  // The shops sell different goods.
  4: ({ value, newValue }) => (os === 'ios' ? newValue : value),
  5: ({ value, account_id }) => value && `${value}_${account_id ?? ''}`,
  6: ({ value }) => value,
  8: ({ value }) => value,
};

function follow(link: ArticleLink) {
  const { link_type: type, newValue } = link;
  const target = targets[Number(type)];
  if (target) jump({ type, value: target(link), newValue }, place);
}

/** The labels under an article. */
export const ArticleLinks = ({ links }: { links: readonly ArticleLink[] }) => (
  <View style={styles.links}>
    {links.map((link) => (
      <PressArea hitSlop={reach(size(28))} key={link.id} onPress={() => follow(link)} style={styles.link}>
        <Label numberOfLines={1} style={styles.text}>
          {link.link_title}
        </Label>
      </PressArea>
    ))}
  </View>
);

const styles = StyleSheet.create({
  links: { paddingHorizontal: size(16), flexDirection: 'row', flexWrap: 'wrap', gap: size(12) },
  link: {
    maxWidth: '100%',
    height: size(28),
    paddingHorizontal: size(14),
    borderRadius: size(14),
    justifyContent: 'center',
    backgroundColor: colors.brandSoft,
  },
  text: { fontSize: font(12), color: colors.brand },
});
