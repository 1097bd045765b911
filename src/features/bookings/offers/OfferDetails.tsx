/*
 * Lists the offers of one exam or vaccine with their free hours, and mounts the checkout of that
 * kind once an hour is picked. Loading, the choice and the checkout's visibility live in
 * `useOffers`, and this screen draws their states in turn: failure, loading, a notice in place of
 * offers, then the list. Tapping a chip stores the offer together with its slot. The button at the
 * bottom calls `book`, which checks the choice before it makes the checkout visible.
 */
import { useState } from 'react';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { FlatList } from '../../../components/lists/FlatList';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { HealthOffer, OfferDay, OfferKind } from '../../../types/bookings';
import { useNavigation } from '../../../utils/useNavigation';
import { Help } from '../parts/Help';
import { HourGrid } from '../parts/HourGrid';
import { howTexts } from '../parts/howTexts';
import { NothingOffered } from '../parts/NothingOffered';
import { OfferItem } from './OfferItem';
import { offerKinds } from './offerKinds';
import { useOffers } from './useOffers';
import { countVacancies, oncePerHour } from './vacancies';

/** The second step of booking an exam or a vaccine: choosing the laboratory and the hour. */
export function OfferDetails({ kind, itemId }: { kind: OfferKind; itemId: number }) {
  const navigation = useNavigation();
  // `checkout` gathers what is left, `visible`, `onRequestClose` and `reloadHours`, which go
  // straight to the checkout component.
  const { found, hasFailed, reload, choice, setChoice, book, ...checkout } = useOffers(kind, itemId);
  const [isHelpOpen, setHelpOpen] = useState(false);
  const { nothing, book: label, Checkout } = offerKinds[kind];

  // Comes before the check of `found`, since a load that failed without a value would otherwise
  // leave the user on the loading screen with no way to retry.
  if (hasFailed) {
    return (
      <LoadFailed
        title="Não foi possível carregar os horários"
        subtitle="Tente novamente em alguns instantes"
        onRetry={reload}
      />
    );
  }
  if (!found) return <LoadingScreen />;
  if (found.notice) {
    return <NothingOffered notice={found.notice} title={nothing} onBack={() => navigation.goBack()} />;
  }

  // For vaccines every slot counts as a vacancy, but each hour gets one chip: slots at 08:00,
  // 08:00 and 09:00 give "3 vagas disponíveis" and two chips. A chip is marked only if both the
  // offer and `dt_time` match, since two offers may have the same time.
  const renderDay = (offer: HealthOffer, { description_day, available_times }: OfferDay) => (
    <>
      <Text bold center mt="10px">
        {description_day}
      </Text>
      {kind === 'vaccine' && <Text center>{countVacancies(available_times)}</Text>}
      <HourGrid
        label={[description_day, offer.lab_name].filter(Boolean).join(', ')}
        slots={kind === 'vaccine' ? oncePerHour(available_times) : available_times}
        isChosen={({ offerId, dt_time }) =>
          offerId === choice?.schedule.offerId && dt_time === choice.schedule.dt_time
        }
        onPress={schedule => setChoice({ offer, schedule })}
      />
    </>
  );
  // The checkout is mounted from the first choice on, even before `book` is pressed; `visible`
  // decides whether it shows.
  return (
    <View flex={1} bg={appTheme.white}>
      <FlatList
        flex={1}
        data={found.list}
        keyExtractor={({ id }, place) => `${id} ${place}`}
        renderItem={({ item }) => <OfferItem offer={item} renderDay={day => renderDay(item, day)} />}
        ItemSeparatorComponent={() => <View height={1} bg={appTheme.gray83} />}
      />
      <View px="15px" pb="15px">
        <UnderlineBtn
          btnLabel="Precisa de ajuda?"
          textColor={appTheme.electricBlue}
          onPress={() => setHelpOpen(true)}
        />
        <GradientButton text={label} onPress={book} />
      </View>
      <Help
        wpp={found.nu_whatsapp}
        link={found.help_url}
        visible={isHelpOpen}
        onRequestClose={() => setHelpOpen(false)}
        howText={howTexts[kind]}
      />
      {choice && <Checkout {...choice} {...checkout} />}
    </View>
  );
}
