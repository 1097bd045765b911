/*
 * Lists the quotes for one order in three groups: ready to choose, held up by a problem with the
 * prescription, and still awaited. The data and the actions come from useCompoundedPartners, while
 * the components here decide what is shown and which press calls which action. A press on a ready
 * quote opens it; a press on one with a problem selects it, which mounts a PrescriptionCard for
 * replacing the files. The order itself can be cancelled through a separate sheet.
 */
import { Fragment } from 'react';
import { RefreshControl } from 'react-native';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { Divider } from '../../../components/pages/pageParts';
import { ScrollView, Text, View } from '../../../components/uiKit';
import type { ScreenProps } from '../../../types/navigation';
import type { CompoundedQuote, Order } from '../../../types/orders';
import { InformationPage } from '../../documents/shared/InformationPage';
import { PrescriptionCard } from '../../prescriptions/shared/PrescriptionCard';
import { CancelOrderSheet } from '../shared/CancelOrderSheet';
import { PartnerInfo } from './PartnerInfo';
import { useCompoundedPartners } from './useCompoundedPartners';

/** The pharmacies' quotes for a compounded medicine. */
export const CompoundedPartners = ({ route }: ScreenProps<'CompoundedPartners'>) => (
  <Quotes key={route.params.id} order={route.params} />
);

/**
 * Mounted with the order's id as key, so opening another order on the same screen starts with
 * fresh state and no selected quote is carried over.
 */
function Quotes({ order }: { order: Order }) {
  const { info, selectedPartner, ...state } = useCompoundedPartners(order);
  // Must come before the test of info. While the hook is leaving a settled order, info is
  // undefined and isLoading is true, so the reverse order would show the failure page for a
  // moment.
  if (state.isLoading) return <LoadingScreen message={state.waiting} />;
  if (!info)
    return <LoadFailed title="Não foi possível carregar os orçamentos" onRetry={state.getPartners} />;

  // Both lists hold quotes. The local name waiting is not the message in state.waiting, which the
  // loading screen shows.
  const { req_prescription_problem: refused, req_waiting_partner_confirmation: waiting } = info;
  // The PrescriptionCard at the end exists while a quote is selected and passes the function that
  // opens its sheet to takeSheet. Its key is the quote's request id, so selecting another quote
  // mounts a new card, which hands over a function of its own.
  return (
    <View flex={1} bg="white">
      <ScrollView
        flex={1}
        refreshControl={<RefreshControl refreshing={false} onRefresh={() => void state.getPartners()} />}
      >
        <Text center mt="10px">{`#${order.id}`}</Text>
        <InformationPage
          title="Escolha um orçamento para seu pedido!"
          description="Escolha, dentro das opções abaixo, o orçamento que mais te agrada, e os tipos de entrega desejados"
          showSearch={false}
          items={info.req_waiting_user_confirmation}
          itemsTitle="Orçamentos prontos"
          itemKey="partner_id"
          customRenderItem={({ item }) => (
            <PartnerInfo
              item={item as CompoundedQuote}
              onPressPartner={() => state.openQuote(item as CompoundedQuote)}
            />
          )}
          FooterComponent={
            <>
              <Group
                title="Problema na receita"
                type="waitingUser"
                quotes={refused}
                onPress={state.openPrescriptions}
              />
              <Group title="Aguardando orçamento" type="notReady" quotes={waiting} />
            </>
          }
        />
      </ScrollView>
      <View pb="14px">
        <UnderlineBtn btnLabel="Cancelar pedido" onPress={() => state.cancelling.current?.open()} />
      </View>
      <CancelOrderSheet reference={state.cancelling} onConfirm={state.cancel} />
      {selectedPartner && (
        <PrescriptionCard
          key={selectedPartner.partner_request_id}
          showCard={false}
          order={order}
          requestId={selectedPartner.partner_request_id}
          isPrescriptionProblem
          canNegociate={false}
          takePrescriptions={state.takeSheet}
          goBackToInitialStatus={state.prescriptionProblemAdjustment}
        />
      )}
    </View>
  );
}

/**
 * The type is passed on to PartnerInfo, where it sets the look of the row and whether it can be
 * pressed. A group of quotes that are not ready needs no onPress.
 */
type GroupProps = {
  title: string;
  type: 'notReady' | 'waitingUser';
  quotes: CompoundedQuote[];
  onPress?: (quote: CompoundedQuote) => void;
};

/**
 * An empty list gives false, which React does not render, so no title stands without quotes. The
 * divider is drawn before each quote but the first, so none is left at either end.
 */
const Group = ({ title, type, quotes, onPress }: GroupProps) =>
  quotes.length > 0 && (
    <View>
      <Title>{title}</Title>
      {quotes.map((quote, index) => (
        <Fragment key={quote.partner_id}>
          {index > 0 && <Divider />}
          <PartnerInfo item={quote} type={type} onPressPartner={() => onPress?.(quote)} />
        </Fragment>
      ))}
    </View>
  );

const Title = ({ children }: { children: string }) => (
  <Text subtitle bold my="10px" accessibilityRole="header">
    {children}
  </Text>
);
