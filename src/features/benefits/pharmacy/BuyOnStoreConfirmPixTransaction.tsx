/*
 * Shows the amount and the details of a Pix payment and lets the user confirm it. The hook
 * supplies the rows, the handler and the phase of a running change, so the component keeps no
 * state of its own. The details scroll while the button stays below them, within reach however
 * many rows there are.
 */
import { GradientButton } from '../../../components/buttons/GradientButton';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import { busyText } from '../../../services/changes';
import type { ScreenProps } from '../../../types/navigation';
import { useConfirmPixTransaction } from './useConfirmPixTransaction';

export function BuyOnStoreConfirmPixTransaction(props: ScreenProps<'BuyOnStoreConfirmPixTransaction'>) {
  // A set `phase` puts the button into its loading state and also chooses the text shown there.
  const { value, infoToRender, phase, handleSubmit } = useConfirmPixTransaction(props);
  return (
    <View flex={1} bg={appTheme.white} p="20px">
      <ScrollView flex={1} contentContainerStyle={{ gap: 12, paddingBottom: 20 }}>
        <Text bold subtitle accessibilityRole="header">
          Confirme a transação
        </Text>
        <Text bold big mb="10px">
          {value}
        </Text>
        {infoToRender.map(row => (
          <View key={row.title} row gap={10}>
            <Text bold style={{ maxWidth: '50%' }}>
              {row.title}
            </Text>
            <Text right flex={1} style={{ minWidth: 0 }}>
              {row.value}
            </Text>
          </View>
        ))}
      </ScrollView>
      <GradientButton
        text="Confirmar Pagamento"
        loading={Boolean(phase)}
        loadingText={busyText(phase)}
        onPress={handleSubmit}
      />
    </View>
  );
}
