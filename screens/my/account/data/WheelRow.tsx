import { useRef } from 'react';
import type { Entry } from '../../../../components/picker/columns';
import { PickerDate, type PickerHandle } from '../../../../components/picker/PickerDate';
import { useSelector } from '../../../../core/store';
import { isVisitor } from '../../../../models/app/rights';
import { useFieldSaving } from '../useFieldSaving';
import { birthdays, placeOf } from './birthdays';
import { OwnRow } from './OwnRow';

interface Wheels {
  name: string;
  field: 'sex' | 'birthday';
  /** Nothing where none has been chosen. */
  textOf: (value: string | number | undefined) => string | undefined;
  entries: () => readonly Entry[];
  placeOf: (value: string | number | undefined) => string[];
}

/** A field that is chosen with wheels. A visitor's choice is saved, but not shown. */
function WheelRow({ name, field, textOf, entries, placeOf }: Wheels) {
  const user = useSelector((state) => state.app.user);
  const { save, isSending } = useFieldSaving();
  const picker = useRef<PickerHandle>(undefined);
  const value = user[field];
  return (
    <>
      <OwnRow
        isSaving={isSending}
        name={name}
        onPress={() => picker.current?._showDatePicker(entries(), placeOf(value))}
        value={(!isVisitor(user) && textOf(value)) || '请选择'}
      />
      <PickerDate
        confirmDate={(chosen) => void save({ [field]: chosen })}
        onRef={(handle) => {
          picker.current = handle;
        }}
      />
    </>
  );
}

const sexOf = (sex: string | number | undefined) => (Number(sex) === 1 ? '男' : '女');

export const SexRow = () => (
  <WheelRow
    entries={() => ['男', '女']}
    field="sex"
    name="性别"
    placeOf={(sex) => [sexOf(sex)]}
    // The text "0" is 女, the number 0 nothing.
    textOf={(sex) => (sex ? sexOf(sex) : undefined)}
  />
);

export const BirthdayRow = () => (
  <WheelRow
    entries={birthdays}
    field="birthday"
    name="生日"
    placeOf={(birthday) => placeOf(String(birthday ?? ''))}
    textOf={(birthday) => String(birthday ?? '')}
  />
);
