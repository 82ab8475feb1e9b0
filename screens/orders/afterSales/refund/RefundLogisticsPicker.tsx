import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../../../components/buttons';
import { IconFont } from '../../../../components/IconFont';
import { Label } from '../../../../components/Label';
import { Spinner } from '../../../../components/loading/Spinner';
import type { Loaded } from '../../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../../components/loading/WhenLoaded';
import { PressArea } from '../../../../components/PressArea';
import { colors, font, size } from '../../../../components/theme';
import { screenH } from '../../../../core/screen';
import type { LogisticsCompany } from '../../../../services/afterSales';
import { SheetHead } from './SheetHead';

interface RefundLogisticsPickerProps {
  companies: Loaded<LogisticsCompany[]>;
  chosen?: LogisticsCompany;
  onClose: () => void;
  /** Gets nothing where there are no companies. */
  onSave: (company?: LogisticsCompany) => void;
}

/** Who carries the goods back. */
export function RefundLogisticsPicker({ companies, chosen, onClose, onSave }: RefundLogisticsPickerProps) {
  const [marked, setMarked] = useState(chosen);
  const current = marked ?? companies.data?.[0];
  return (
    <View style={styles.sheet}>
      <SheetHead onClose={onClose} title="选择物流公司" />
      <ScrollView style={styles.list}>
        <WhenLoaded loaded={companies} loading={<Spinner style={styles.loading} />}>
          {(list) =>
            list.map((company) => {
              const isMarked = company.company_code === current?.company_code;
              return (
                <View key={company.company_code} style={styles.row}>
                  <Label aria-hidden style={styles.name}>
                    {company.logistics_name}
                  </Label>
                  <PressArea
                    accessibilityLabel={company.logistics_name}
                    accessibilityRole="radio"
                    aria-checked={isMarked}
                    hitSlop={size(14)}
                    onPress={() => setMarked(company)}
                    style={[styles.ring, isMarked && styles.marked]}
                  >
                    {isMarked && <IconFont color={colors.brand} name="san-xiazaiwancheng" size={12} />}
                  </PressArea>
                </View>
              );
            })
          }
        </WhenLoaded>
      </ScrollView>
      <Button onPress={() => onSave(current)} style={styles.save} text="保存" textStyle={styles.saveText} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { height: 0.7 * screenH },
  list: { flex: 1, paddingHorizontal: size(12), borderRadius: size(8), backgroundColor: colors.card },
  loading: { marginTop: size(20) },
  row: {
    height: size(48),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  name: { fontSize: font(14), color: colors.text },
  ring: {
    width: size(20),
    height: size(20),
    borderWidth: 1,
    borderRadius: size(10),
    borderColor: '#CCCCCC',
    alignItems: 'center',
    justifyContent: 'center',
  },
  marked: { borderColor: colors.brand },
  save: { height: size(44), marginVertical: size(16), borderRadius: size(22), backgroundColor: colors.brand },
  saveText: { fontSize: font(16), color: '#FFFFFF' },
});
