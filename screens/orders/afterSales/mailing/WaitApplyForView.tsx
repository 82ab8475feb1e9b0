/*
 * Lets the student tick groups of materials and passes their ids on. The choice lives only in this
 * component until the button hands it to onSend. An empty choice is passed on too, and
 * OrderInfoMailingView answers it with a toast.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { GradientButton } from '../../../../components/buttons';
import { Label } from '../../../../components/Label';
import { PressArea } from '../../../../components/PressArea';
import { colors, size } from '../../../../components/theme';
import { toggled } from '../toggled';
import type { ListedGroup } from './groups';
import { Materials, materialStyles } from './Materials';

interface WaitApplyForViewProps {
  groups: readonly ListedGroup[];
  /** Gets the ids of the groups in the order in which they were chosen. */
  onSend: (chosen: readonly number[]) => void;
}

export function WaitApplyForView({ groups, onSend }: WaitApplyForViewProps) {
  // Gone once the component unmounts, as it does when the page above shows its loading view, so
  // ids from before a reload are not carried over. It must stay above the early return, since
  // hooks have to run in the same order on each render.
  const [chosen, setChosen] = useState<readonly number[]>([]);
  // The grey button has no onClickBtn, so it only holds the place of the real one.
  if (!groups.length)
    return (
      <>
        <View style={materialStyles.card}>
          <Label style={materialStyles.nothing}>没有可以申请的资料</Label>
        </View>
        <GradientButton
          btnColors={['#D8D8D8', '#D9D9D9']}
          btnText="去发货"
          customBtnStyle={styles.send}
          customTextStyle={{ color: colors.text }}
          opacity={1}
        />
      </>
    );
  return (
    <>
      {groups.map((group) => {
        // includes compares strictly. It works because listGroups has turned the ids from object
        // keys into numbers; "3" would not match 3.
        const isChosen = chosen.includes(group.id);
        return (
          <View key={group.id} style={materialStyles.card}>
            <PressArea
              accessibilityRole="checkbox"
              aria-checked={isChosen}
              onPress={() => setChosen(toggled(chosen, group.id))}
              style={styles.head}
            >
              <Image
                source={
                  isChosen
                    ? require('../../../../app/assets/images/my/switch_icon.png')
                    : require('../../../../app/assets/images/my/switch_icon_bg.png')
                }
                style={styles.mark}
              />
              <Label style={materialStyles.name}>{group.subject_name}</Label>
            </PressArea>
            <Materials group={group} />
          </View>
        );
      })}
      <GradientButton btnText="去发货" customBtnStyle={styles.send} onClickBtn={() => onSend(chosen)} />
    </>
  );
}

/**
 * The row is 40 high for easy pressing, which leaves 11 above the mark of 18. The negative margin
 * takes 8 of that back from the card's padding.
 */
const styles = StyleSheet.create({
  head: { minHeight: size(40), marginTop: size(-8), flexDirection: 'row', alignItems: 'center', gap: size(10) },
  mark: { width: size(18), height: size(18) },
  send: { width: '100%', height: size(44), marginVertical: size(12) },
});
