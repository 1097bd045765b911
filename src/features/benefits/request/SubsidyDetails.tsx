/*
 * Shows one subsidy or reimbursement request: its status, reasons, medicines, files and any debt.
 * Nearly all of it is read from the row in the route's parameters, while usePendingValue looks
 * after the debt and its Pix code. Three overlays lie above the page: the code to pay, a viewer
 * for the pressed file, and the explanation of the process. Closing the code triggers a new look
 * at the request, since the user may have paid in the meantime.
 */
import { useState } from 'react';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { Icon } from '../../../components/Icon';
import { ApiText } from '../../../components/texts/ApiText';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import { openSupportChat } from '../../../services/supportChat';
import type { RequestFile, RequestRow, StatusMessage } from '../../../types/benefits';
import type { ScreenProps } from '../../../types/navigation';
import { PixCodeModal } from '../../payment/shared/PixCodeModal';
import { ImageOrPdf } from '../../prescriptions/shared/ImageOrPdf';
import { RowButtons, TileButton } from '../RowButtons';
import { ListOfEans, TotalPendentValue } from './ListOfEans';
import { ListOfFiles } from './ListOfFiles';
import { ProcessSteps } from './ProcessSteps';
import { payrollDiscountSteps, pixSteps, refundSteps } from './processSteps';
import { usePendingValue } from './usePendingValue';

/**
 * Translates the file types of the services for the viewer. Another number gives undefined, so the
 * viewer then gets no type.
 */
const viewerKinds: Record<number, string> = { 1: 'pdf', 2: 'image' };

/**
 * A type of 1 or '1' is a reimbursement. Of the rest, only 'payroll_discount' has its own steps,
 * and all others get the Pix steps. The flex value is the height of the dialog, where 1 fills the
 * window.
 */
const processOf = ({ type }: RequestRow) => {
  if (Number(type) === 1) return { steps: refundSteps, flex: 0.7 };
  return { steps: type === 'payroll_discount' ? payrollDiscountSteps : pixSteps, flex: 1 };
};

/**
 * A message with this id carries its own text in ds_message; for other ids the text is in
 * tp_prescription. If the chosen field is null or missing, the result is an empty text.
 */
const FREE_TEXT = 99;
const textOf = ({ refund_message_id, ds_message, tp_prescription }: StatusMessage) =>
  String((Number(refund_message_id) === FREE_TEXT ? ds_message : tp_prescription) ?? '');

/** The details of one request, at first with the data from the list in which it was opened. */
export function SubsidyDetails({ navigation, route: { params: row } }: ScreenProps<'SubsidyDetails'>) {
  // Also decides whether the viewer is open: a pressed file opens it, and undefined closes it.
  const [file, setFile] = useState<RequestFile>();
  const [isExplaining, setExplaining] = useState(false);
  // Gets the same row that the page draws. The page keeps no copy of the row in its state, so a
  // new status appears only once the route's parameters hold it.
  const pending = usePendingValue(row);
  // The note may be a list, a single text or missing. The set drops repeated texts, which would
  // otherwise give two elements the same key: ['a', 'b', 'a'] shows two notes.
  const notes = new Set(Array.isArray(row.note) ? row.note : row.note ? [row.note] : []);
  // Compares the texts, not the ids, so two messages with the same wording appear once. Without a
  // list the set is empty and the heading is left out.
  const motives = new Set(row.motivesList?.map(textOf));

  // The double negations turn an empty text or a length of 0 into false; React Native would
  // otherwise try to draw the value itself outside a Text. The button to pay and the total have
  // separate conditions, because a debt can still exist while it can't be paid at the moment. Both
  // that button and "Tentar de novo" call pending.open, so a retry takes the same path as the
  // first try.
  return (
    <View flex={1} bg={appTheme.white}>
      <ScrollView flex={1} contentContainerStyle={{ padding: 20, paddingBottom: 40, gap: 10 }}>
        <View
          size={44}
          alignItems="center"
          justifyContent="center"
          bg={appTheme.background_smooth}
          borderRadius={8}
        >
          {row.icon && <Icon family="MaterialIcons" name={row.icon} size={24} />}
        </View>
        <View gap={4}>
          <Text bold big accessibilityRole="header">
            {row.name}
          </Text>
          <Text bold big color={row.statusColor}>
            {row.status}
          </Text>
          {!!row.substatus && (
            <Text bold color={row.substatusColor}>
              {row.substatus}
            </Text>
          )}
          {!!row.description && <Text>{row.description}</Text>}
        </View>

        <RowButtons row={row} buttons={row.buttons.filter(({ notShow }) => !notShow)}>
          {pending.isPayable && (
            <TileButton
              label="Pagar valor pendente"
              color={appTheme.redOrange}
              textColor={appTheme.white}
              onPress={pending.open}
            />
          )}
          <TileButton label="Entenda o processo" onPress={() => setExplaining(true)} />
        </RowButtons>

        {motives.size > 0 && (
          <View gap={4}>
            <Text bold accessibilityRole="header">
              Motivos:
            </Text>
            {[...motives].map(text => (
              <Text key={text}>{`⤵ ${text}`}</Text>
            ))}
          </View>
        )}
        {[...notes].map(text => (
          <ApiText key={text} text={text} navigate={name => navigation.navigate(name)} />
        ))}
        {!!row.eans?.length && <ListOfEans data={row.eans} />}
        {!!row.eans_invalidated?.length && <ListOfEans data={row.eans_invalidated} hasPendentValues />}
        {pending.isOwed && <TotalPendentValue totalPendentValue={row.vl_return} />}
        {row.files.map(group => (
          <ListOfFiles key={group.label} {...group} onPress={setFile} />
        ))}
        <UnderlineBtn btnLabel="Fale conosco!" onPress={openSupportChat} />
      </ScrollView>

      <PixCodeModal
        reference={pending.sheet}
        code={pending.code}
        loading={pending.isLoading}
        value={row.vl_return}
        onClose={pending.refresh}
      >
        <Text center>{pending.failure}</Text>
        <UnderlineBtn btnLabel="Tentar de novo" onPress={pending.open} />
      </PixCodeModal>
      <ImageOrPdf
        imageOrPdf={file && { uri: file.url, type: viewerKinds[Number(file.type)] }}
        open={Boolean(file)}
        onClose={() => setFile(undefined)}
      />
      <ProcessSteps
        {...processOf(row)}
        open={isExplaining}
        onClose={() => setExplaining(false)}
        currentStatus={row.statusId}
      />
    </View>
  );
}
