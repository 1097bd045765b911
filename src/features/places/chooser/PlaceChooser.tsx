/*
 * Shows the place chooser as one of three views: the list of places, the address search, or the
 * wizard that completes an address. `usePlaceChooser` holds the current view, the loading state
 * and the actions, and this component maps them to the screen and hands the actions down as
 * callbacks. A place pressed in the list goes through the hook's checks, while a search result or
 * the phone's position leads into the wizard. Both bottom sheets are rendered in every view,
 * because the hook opens and closes them through their refs.
 */
import { type Ref, useImperativeHandle } from 'react';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { AppHeader } from '../../../components/headers/AppHeader';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import { useAppSelector } from '../../../store';
import type { Numeric } from '../../../types/values';
import { RegisterNewAddress } from '../addressWizard/RegisterNewAddress';
import { CancelCart } from '../shared/CancelCart';
import { AddressOptions } from './AddressOptions';
import { CreateAddress } from './CreateAddress';
import { ListLocations } from './ListLocations';
import { SearchByName } from './SearchByName';
import { usePlaceChooser } from './usePlaceChooser';

/**
 * The flags and the ids work separately: `exam` and `vaccine` set the title and hide the pick-up
 * points, while the ids go to the hook and the wizard.
 */
export type ChooserProps = {
  /** Closes the chooser: called when the user leaves it, and after a place was chosen. */
  back?: () => void;
  /** The place is for an exam or vaccine visit, so pick-up points aren't listed. */
  exam?: boolean;
  vaccine?: boolean;
  /** Id of the exam's or vaccine's configuration, for which the place's fee and partner are loaded. */
  examId?: Numeric;
  vaccineId?: Numeric;
  /** The user has just joined a company. */
  onCreateB2BAccount?: boolean;
};

/**
 * The ref lets the parent trigger the same step back as the header's button.
 */
type Props = ChooserProps & { modal?: boolean; ref?: Ref<{ goBack: () => void }> };

export function PlaceChooser({ ref, modal, ...props }: Props) {
  const { back, exam, vaccine, examId, vaccineId, onCreateB2BAccount } = props;
  const chooser = usePlaceChooser({ back, examId, vaccineId });
  const { view, isLoading, goBack, here } = chooser;
  const title = useTitle(props);
  // Without a dependency list the handle is renewed after each render. A `goBack` kept from an
  // earlier render would act on the view of that time, for example closing the chooser from the
  // search.
  useImperativeHandle(ref, () => ({ goBack }));

  /** The search stays mounted behind the wizard, so that going back shows the typed text and the results again. */
  const search = view.name === 'wizard' ? view.under : view;
  // The wizard gets no header from here. In the search the back button shows even without a `back`
  // prop, since it returns to the list there. A search under the wizard, or one with a request
  // running, is hidden with `display: 'none'`; a wizard opened from the list has no search to
  // keep. With `onCreateB2BAccount`, a button to leave without choosing replaces the saved
  // addresses, so their loading error is left out too.
  return (
    <View flex={1} bg={appTheme.background}>
      {view.name !== 'wizard' && (
        <AppHeader
          back={view.name === 'search' || Boolean(back)}
          leftFunc={goBack}
          modal={modal}
          customText={
            view.name === 'list' ? title : view.edited ? 'Confirmar localização' : 'Adicione um Endereço'
          }
          customTextCenter
        />
      )}
      {isLoading && <LoadingScreen />}

      {view.name === 'wizard' && (
        <RegisterNewAddress
          {...view.source}
          modal={modal}
          back={back}
          goBackOnCreateAddress={chooser.showList}
          cancelSelect={chooser.cancelSelectNewPlace}
          examId={examId}
          vaccineId={vaccineId}
        />
      )}

      {search.name === 'search' && (
        <View flex={1} display={view === search && !isLoading ? 'flex' : 'none'}>
          <SearchByName
            choose={chooser.chooseAddress}
            onPressMyLocation={() => chooser.startFromPosition()}
            onPressMyLocationNull={() => chooser.startFromPosition(true)}
            myLocation={here?.full_address}
          />
        </View>
      )}

      {view.name === 'list' && !isLoading && (
        <ScrollView flex={1} contentContainerStyle={{ paddingBottom: 30 }}>
          {onCreateB2BAccount && <FreeDeliveryNews />}
          <CreateAddress
            onSearch={chooser.openSearch}
            onPressMyLocation={() => chooser.startFromPosition()}
            myLocation={here?.full_address}
          />
          {chooser.points.length > 0 && !exam && !vaccine && (
            <ListLocations isPickUp places={chooser.points} choose={chooser.selectLocation} />
          )}
          {chooser.havePointsFailed && !exam && !vaccine && (
            <PlacesFailed places="os pontos de retirada da sua empresa" onRetry={chooser.readAgain} />
          )}
          {chooser.haveAddressesFailed && !onCreateB2BAccount && (
            <PlacesFailed places="os seus endereços" onRetry={chooser.loadAddresses} />
          )}
          {onCreateB2BAccount ? (
            <UnderlineBtn btnLabel="Não quero selecionar agora" onPress={back} />
          ) : (
            chooser.addresses.length > 0 && (
              <ListLocations
                isPickUp={false}
                places={chooser.addresses}
                choose={chooser.selectLocation}
                openOptions={chooser.openOptions}
              />
            )
          )}
        </ScrollView>
      )}

      <CancelCart
        reference={chooser.cartSheet}
        onPressConfirm={chooser.eraseCart}
        onPressCancel={() => chooser.cartSheet.current?.close()}
      />
      <AddressOptions
        reference={chooser.optionsSheet}
        address={chooser.optionsOf}
        onEdit={chooser.edit}
        onDelete={chooser.erase}
      />
    </View>
  );
}

/**
 * Both selectors run before the early returns, because hooks must be called in the same order in
 * each render. An exam wins over a vaccine if both are set. The partner is compared with null, so
 * a `pid` of 0 still gives 'Receber pedido'.
 */
function useTitle({ exam, vaccine }: ChooserProps) {
  const isEmployee = useAppSelector(state => Number(state.user.ic) > 0);
  const partner = useAppSelector(state => state.persistedCart.delivery?.pid ?? null);
  if (exam) return 'Realizar exame';
  if (vaccine) return 'Realizar vacina';
  return isEmployee || partner !== null ? 'Receber pedido' : 'Minha localização';
}

/**
 * `places` completes the sentence and needs its article: 'os seus endereços' gives 'Não foi
 * possível carregar os seus endereços.'
 */
const PlacesFailed = ({ places, onRetry }: { places: string; onRetry: () => void }) => (
  <View accessibilityRole="alert" m="15px" mt="20px">
    <Text center>{`Não foi possível carregar ${places}.`}</Text>
    <UnderlineBtn btnLabel="Tentar de novo" onPress={onRetry} />
  </View>
);

const FreeDeliveryNews = () => (
  <View m="20px">
    <Text bold center>
      Agora você pode receber seus pedidos gratuitamente na sua empresa.
    </Text>
    <Text bold center color={appTheme.third} mt="10px">
      Sem taxa de entrega!
    </Text>
  </View>
);
