/*
 * Loads the shipment of a purchase and lists the steps to follow at the locker, with the QR code
 * drawn in place of the step that is the '<qr_code>' marker. The confirm button opens a bottom
 * sheet, in which ConfirmDelivery records the step and leads on to the order. If the shipment has
 * no code for this delivery type, a notice that points to the support replaces the steps, and the
 * confirm button is left out.
 */
import { useRef } from 'react';
import { BtnGradientDefault } from '../../../components/buttons/BtnGradientDefault';
import { IconButton } from '../../../components/buttons/IconButton';
import { BottomSheet, type SheetHandle } from '../../../components/dialogs/BottomSheet';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { QrCode } from '../../../components/QrCode';
import { ApiText } from '../../../components/texts/ApiText';
import { appTheme, baseStyles } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import { reportError } from '../../../services/errorReport';
import { fetchLockerShipment } from '../../../services/lockers';
import { openSupportChat } from '../../../services/supportChat';
import type { ScreenProps } from '../../../types/navigation';
import { useLoad } from '../../../utils/useLoad';
import { ConfirmDelivery } from './ConfirmDelivery';

/**
 * Taken from the route, so a change of its parameters shows up here as a type error.
 */
type Props = ScreenProps<'LockerInstructions'>['route']['params'];

/** Explains what to do at the locker. The key resets the screen for another order, whose code opens another door. */
export const LockerInstructions = ({ route: { params } }: ScreenProps<'LockerInstructions'>) => (
  <Instructions key={`${params.purchaseId} ${params.deliveryType}`} {...params} />
);

function Instructions({ purchaseId, deliveryType }: Props) {
  // The sheet is opened and closed through this handle, not through state. It is null until the
  // sheet is mounted, hence the optional calls.
  const sheet = useRef<SheetHandle>(null);
  const {
    value: shipment,
    hasFailed,
    reload,
  } = useLoad(() =>
    fetchLockerShipment(purchaseId, deliveryType).catch(cause => {
      // The error is thrown on after the report. If it were swallowed here, the load would seem to
      // succeed without a value, and the user would not get the retry page.
      reportError('Erro ao conectar com SLQ', cause);
      throw cause;
    }),
  );
  // Tested before the missing shipment, because a failed first load has no shipment either and
  // would look like one still loading.
  if (hasFailed) return <LoadFailed onRetry={reload} />;
  if (!shipment) return <LoadingScreen />;

  // The delivery type is itself the key into delivery_info. If its entry is missing, everything
  // below becomes undefined and NoCode is shown.
  const operation = shipment.delivery_info?.[deliveryType];
  const printed = operation?.ds_qr_code;
  // code is what the QR image holds, and printed is the text below it. The || also passes over an
  // empty string, so the printed text is encoded when there is no separate code. With only
  // ds_code_qr_code set, the image appears without text.
  const code = operation?.ds_code_qr_code || printed;
  // Steps are numbered by their place in the list, and the marker takes a place too: with the code
  // as second step, the texts around it read 1. and 3.
  return (
    <ScrollView flex={1} bg="white" contentContainerStyle={{ padding: 20, gap: 20 }}>
      {code ? (
        <>
          <Text middle bold center accessibilityRole="header">
            {shipment.title}
          </Text>
          {operation?.steps?.map((step, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the steps are fixed, and two may say the same
            <View key={place}>
              {step === '<qr_code>' ? (
                <LockerCode code={code} printed={printed} />
              ) : (
                <View row gap={10}>
                  <Text bold>{`${place + 1}.`}</Text>
                  <ApiText text={step} flex={1} />
                </View>
              )}
            </View>
          ))}
        </>
      ) : (
        <NoCode purchaseId={purchaseId} />
      )}
      {!!code && !!shipment.locker_confirm_text_button && (
        <BtnGradientDefault
          btnLabel={shipment.locker_confirm_text_button}
          btnRadius={baseStyles.radius_10}
          onPress={() => sheet.current?.open()}
        />
      )}
      <IconButton
        icon="help-circle-outline"
        label="Preciso de ajuda"
        color={appTheme.grey60}
        onPress={openSupportChat}
      />
      <BottomSheet
        ref={sheet}
        height={220}
        style={{ height: 'auto', minHeight: 220 }}
        label={shipment.locker_confirm_desc}
        closeOnDragDown={false}
      >
        <ConfirmDelivery
          lockerConfirm={shipment}
          purchaseId={purchaseId}
          close={() => sheet.current?.close()}
        />
      </BottomSheet>
    </ScrollView>
  );
}

/** Codes shorter than this are typed at the locker, and shown in large letters, to be read from a distance. */
const LONG_CODE = 10;

function LockerCode({ code, printed }: { code: string; printed?: string | null }) {
  // Measures the printed text, not the encoded one: 9 characters are shown large and bold, 10 in
  // the medium size.
  const isShort = !!printed && printed.length < LONG_CODE;
  return (
    <View alignItems="center" gap={10}>
      <QrCode value={code} size={180} accessibilityLabel="Código QR do locker" />
      {!!printed && (
        <Text center bold={isShort} size={isShort ? appTheme.bigger : appTheme.medium}>
          {printed}
        </Text>
      )}
    </View>
  );
}

/**
 * Stands in for the steps only; the help button is drawn outside that choice and stays below this
 * notice.
 */
const NoCode = ({ purchaseId }: Pick<Props, 'purchaseId'>) => (
  <View gap={20}>
    <Text middle bold center accessibilityRole="header">{`#${purchaseId}`}</Text>
    <Text center>O seu pedido está com problema (Sem QRCode)</Text>
    <Text center>Por favor, entre em contato com o suporte da Saluvia para solucionar este problema</Text>
  </View>
);
