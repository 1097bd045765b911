/*
 * Lists the user's scheduled purchases, or invites them to the promotions if there are none.
 * `useScheduledPurchases` holds the list and both actions; this screen chooses between loading,
 * failure and content, and binds the actions to each entry. A link at the bottom reopens the sheet
 * that explains how scheduling works, with or without purchases.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PresentationScreen } from '../../../components/dialogs/PresentationScreen';
import { images } from '../../../components/images';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { ScreenProps } from '../../../types/navigation';
import { FeatureNewsSheet } from '../../home/shared/FeatureNewsSheet';
import { Purchase } from './Purchase';
import { useScheduledPurchases } from './useScheduledPurchases';

/** Orders that are repeated every month. */
export function ScheduledPurchases({ navigation }: ScreenProps<'ScheduledPurchases'>) {
  const { data, isLoading, load, cancel, changeCard } = useScheduledPurchases();
  // The link sets this to true and closing the sheet sets it back. Without that reset, a second
  // press would set true to true, which changes nothing, and the sheet would get no signal to open
  // again.
  const [openAgain, setOpenAgain] = useState(false);

  // The hook reports loading only while it has no list, so the reload after a card change leaves
  // the page in place instead of swapping it for the loading screen and losing the state of the
  // entries.
  if (isLoading) return <LoadingScreen />;
  // Must come after the loading check: no data means a failure only once loading is over. An empty
  // list is still data and leads to the invitation below.
  if (!data) return <LoadFailed onRetry={load} />;
  // The key is the purchase's id, not its index, so when a cancelled entry disappears, the ones
  // below keep their own state, such as an open card chooser.
  return (
    <ScrollView bg={appTheme.white} contentContainerStyle={styles.page}>
      <Text big bold accessibilityRole="header">
        Compras Programadas
      </Text>
      {data.length > 0 ? (
        <>
          <View style={styles.heading}>
            <Text bold center accessibilityRole="header">
              Próximas Entregas
            </Text>
          </View>
          {data.map(purchase => (
            <Purchase
              key={purchase.id}
              purchase={purchase}
              cancel={() => cancel(purchase)}
              changeCard={card => changeCard(purchase, card)}
            />
          ))}
        </>
      ) : (
        <View mt={50}>
          <PresentationScreen
            Image={images.schedule_purchase}
            title="Você não possui nenhuma compra programada no momento"
            description="Gostaria de ver nossas promoções e começar a economizar?"
            textProps={{ center: true }}
            label="Ver promoções"
            onPress={() =>
              navigation.navigate('Search', { screen: 'UserMyDrugsItems', params: { ic: true } })
            }
          />
        </View>
      )}
      <TouchableOpacity mt={50} alignSelf="center" onPress={() => setOpenAgain(true)}>
        <Text center color={appTheme.dimGray} style={{ textDecorationLine: 'underline' }}>
          Como funciona a compra programada?
        </Text>
      </TouchableOpacity>
      <FeatureNewsSheet
        openUrl="userv2/messages-modal?id=4"
        openAgain={openAgain}
        onClose={() => setOpenAgain(false)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20, paddingBottom: 100 },
  heading: {
    minWidth: '50%',
    alignSelf: 'flex-start',
    marginTop: 20,
    paddingBottom: 8,
    borderBottomWidth: 2,
    borderColor: appTheme.primary,
  },
});
