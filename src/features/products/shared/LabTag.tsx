/*
 * Shows a laboratory's quantity discount as a coloured tag and opens a dialog with its tiers on a
 * press. `labTagTexts` prepares the short texts from the same tiers that go into `dataList`, so
 * tag and dialog agree when a caller uses both.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TouchImage } from '../../../components/buttons/TouchImage';
import { WarningModal } from '../../../components/dialogs/WarningModal';
import { Icon } from '../../../components/Icon';
import { images } from '../../../components/images';
import { ApiText } from '../../../components/texts/ApiText';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { LabDiscountTier } from '../../../types/catalogue';
import { formatMoney } from '../../../utils/formatMoney';

type Props = {
  firstLabel?: string;
  /** With "[b]" around bold pieces. */
  secondLabel: string;
  thirdyLabel?: string;
  backgroundColor?: string;
  /** The discount's tiers, listed after a press. */
  dataList: LabDiscountTier[];
};

/**
 * Just 1 takes the singular: "1 item", but "0 itens" and "3 itens".
 */
const items = (count: number) => `${count} ${count === 1 ? 'item' : 'itens'}`;

/** The tag's texts on product cards: the lowest price, and the quantity from which it applies. */
export function labTagTexts(tiers: LabDiscountTier[]) {
  // Takes the last tier as the cheapest, so the list must not be empty and must end with the
  // lowest price. For tiers of 1 at 20 and 3 at 15, the tag shows 15 "a partir de 3 itens".
  const { q, v } = tiers[tiers.length - 1];
  return {
    firstLabel: 'Desconto de laboratório',
    secondLabel: `[b]${formatMoney(v)}[b] cada\na partir de ${items(q)}`,
    thirdyLabel: 'Sujeito a aprovação',
  };
}

/**
 * Stands outside `LabTag` so that the dialog gets the same component at each render; one created
 * inside would be new each time.
 */
const ChemicalPicture = () => (
  <TouchImage disabled source={images.chemical} imageProps={{ width: 60, height: 60 }} />
);

/** A laboratory's discount; a press lists all its tiers. */
export function LabTag({
  firstLabel,
  secondLabel,
  thirdyLabel,
  backgroundColor = appTheme.quaternary,
  dataList,
}: Props) {
  // The sheet is created at the first press, because a list has many of these tags.
  const [sheet, setSheet] = useState<'none' | 'open' | 'closed'>('none');
  // After the first press the dialog stays mounted and 'closed' merely sets `open` to false; a
  // later press reuses it. Up to three tiers get a height of 40%, four or more get 60%.
  return (
    <>
      <TouchableOpacity row onPress={() => setSheet('open')} style={[styles.tag, { backgroundColor }]}>
        <View flex={1}>
          {!!firstLabel && (
            <Text mediumTiny bold>
              {firstLabel}
            </Text>
          )}
          <ApiText text={secondLabel} size={14} />
          {!!thirdyLabel && (
            <Text mediumTiny bold>
              {thirdyLabel}
            </Text>
          )}
        </View>
        <Icon family="MaterialIcons" name="keyboard-arrow-right" size={24} />
      </TouchableOpacity>
      {sheet !== 'none' && (
        <WarningModal
          open={sheet === 'open'}
          title="Descontos de laboratório"
          description={dataList.map(({ q, v }) => `[b]${formatMoney(v)} cada a partir de ${items(q)}[b]`)}
          Icon={ChemicalPicture}
          size={dataList.length > 3 ? '60%' : '40%'}
          onConfirmText="Ok"
          onConfirm={() => setSheet('closed')}
          closeOnPressBack
          onClose={() => setSheet('closed')}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  tag: { marginVertical: 5, padding: 8, borderRadius: 5, alignItems: 'center' },
});
