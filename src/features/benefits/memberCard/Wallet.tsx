/*
 * Shows the loaded wallet page and controls the modal with the premium offer. `useWallet` supplies
 * the texts and the card, while the store tells whether the user subscribes, which sets the look
 * of the card and hides the offer. The offer's button opens the modal, and the modal's callbacks
 * close it or lead on to the subscription.
 */
import { useState } from 'react';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { SafeAreaModal } from '../../../components/dialogs/SafeAreaModal';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { TextList } from '../../../components/texts/TextList';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import { useAppSelector } from '../../../store';
import type { ScreenProps } from '../../../types/navigation';
import { isOn } from '../../../utils/amounts';
import { Card } from './Card';
import { PremiumPlanModal } from './PremiumPlanModal';
import { useWallet } from './useWallet';

/** The member card with its explanations and, for users without the premium plan, the offer of it. */
export function Wallet({ navigation }: ScreenProps<'Wallet'>) {
  // A card that fails to load doesn't count as a failure here: `wallet.card` is then undefined and
  // `Card` draws its fallbacks. Only missing wallet information sets `hasFailed`.
  const { value: wallet, hasFailed, reload } = useWallet();
  const isSubscriber = useAppSelector(state => isOn(state.user.isub));
  const [isOffering, setOffering] = useState(false);
  // This check must come before the next one, or a failed first load, which leaves no wallet,
  // would show the loading screen instead of a way to retry.
  if (hasFailed) return <LoadFailed onRetry={reload} />;
  if (!wallet) return <LoadingScreen />;
  const { info, card } = wallet;
  const close = () => setOffering(false);
  return (
    <ScrollView
      flex={1}
      bg={appTheme.white}
      contentContainerStyle={{ padding: 20, paddingBottom: 40, gap: 20 }}
    >
      <Card card={card} isSubscriber={isSubscriber} />
      {!!info.detail_text && (
        <Text
          center
          bold
          color={appTheme.electricBlue}
          style={{ paddingVertical: 10 }}
          onPress={() => navigation.navigate('Signature', {})}
        >
          {info.detail_text}
        </Text>
      )}
      <View>
        <Text bold accessibilityRole="header">
          {info.title}
        </Text>
        {info.wallet_info?.map(text => (
          <TextList key={text} item={text} navigate={name => navigation.navigate(name)} />
        ))}
      </View>
      {!isSubscriber && !!info.button_text && (
        <View>
          <Text center>{info.button_info}</Text>
          <GradientButton text={info.button_text} onPress={() => setOffering(true)} />
        </View>
      )}
      <SafeAreaModal
        visible={isOffering}
        animationType="slide"
        onRequestClose={close}
        accessibilityLabel="Saluvia Onyx"
        background={appTheme.dark}
      >
        <PremiumPlanModal
          info={info}
          onBack={close}
          goToCollaborator={() => {
            navigation.navigate('Collaborator');
            // The modal's visibility is state of this page, not of the navigator, so navigating
            // alone would leave it set to open.
            close();
          }}
        />
      </SafeAreaModal>
    </ScrollView>
  );
}
