/*
 * Lays out a plan for reading: a header with name and price, then the terms, then the link to the
 * PDF and whatever buttons the caller passes in. The caller loads the terms and decides which
 * buttons fit; this code only chooses between showing the text and offering a retry. Name, price
 * and PDF come from `item`, so they appear even when the terms are missing.
 */
import type { ReactNode } from 'react';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import { showAlert } from '../../../platform/alert';
import type { ClubPlan, ClubSignature } from '../../../types/club';
import { formatMoney } from '../../../utils/formatMoney';
import { useNavigation } from '../../../utils/useNavigation';
import { planPriceText, verifyFullValue } from '../planRules';
import { PlanDescription } from './PlanDescription';

type Props = {
  item: ClubPlan | ClubSignature;
  /** Undefined if the terms couldn't be loaded. */
  terms?: { descriptionHtml?: string };
  onRetry: () => void;
  /** True inside a page that scrolls as a whole: the terms then don't scroll by themselves. */
  isSheet: boolean;
  /** Buttons for the plan, shown below its terms. */
  children: ReactNode;
};

/** Price, terms and PDF of a plan. */
export function ClubTermsBody({ item, terms, onRetry, isSheet, children }: Props) {
  const navigation = useNavigation();
  // Only missing terms bring up the retry. Terms that arrived without a `descriptionHtml` go to
  // PlanDescription, which reads them as an empty text.
  const text = terms ? (
    <PlanDescription html={terms.descriptionHtml} />
  ) : (
    <View accessibilityLiveRegion="polite" mt="20px">
      <Text center>Não conseguimos mostrar os termos deste plano.</Text>
      <UnderlineBtn btnLabel="Tentar de novo" onPress={onRetry} />
    </View>
  );
  const openPdf = () => {
    const { docUrl, productName } = item;
    // A plan without a document address ends here with an alert, so the next screen never gets an
    // empty `bl` or `share`.
    if (!docUrl) return showAlert('Saluvia', 'PDF indisponível.');
    navigation.navigate('MedicineBottle', {
      medicine: { nm: productName, bl: docUrl },
      term: true,
      share: docUrl,
      text: `Aqui está os detalhas do plano ${productName}`,
    });
  };
  // Outside a sheet, `flex: 1` bounds the height, so that the terms scroll between a fixed header
  // and fixed buttons. In a sheet the content takes its natural height and the surrounding page
  // scrolls it.
  return (
    <View flex={isSheet ? undefined : 1} bg={appTheme.white}>
      <ClubPlanHeader item={item} />
      {isSheet ? (
        <View mx="20px">{text}</View>
      ) : (
        <ScrollView flex={1} contentContainerStyle={{ paddingHorizontal: 20, paddingBottom: 10 }}>
          {text}
        </ScrollView>
      )}
      <View px="20px" pb="20px" pt="10px">
        <Text center color={appTheme.blue} onPress={openPdf} style={{ textDecorationLine: 'underline' }}>
          Ver detalhamento do plano
        </Text>
        {children}
      </View>
    </View>
  );
}

function ClubPlanHeader({ item }: Pick<Props, 'item'>) {
  // `false` means that there is no higher price to strike through. The comparison below is with
  // `false` itself, so a value of 0 would still be shown.
  const fullValue = verifyFullValue(item);
  return (
    <View row flexWrap="wrap" gap={10} p="20px" justifyContent="space-between">
      <View flex={1} minWidth={150}>
        <Text subtitle bold accessibilityRole="header">
          {item.productName}
        </Text>
        <Text bold color={appTheme.economyGreen}>
          {item.productDescription}
        </Text>
      </View>
      <View alignItems="flex-end">
        {fullValue !== false && (
          <Text color={appTheme.gray48} style={{ textDecorationLine: 'line-through' }}>
            {formatMoney(fullValue)}
          </Text>
        )}
        <Text big bold>
          {planPriceText(item)}
        </Text>
      </View>
    </View>
  );
}
