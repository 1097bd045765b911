/*
 * Lays out one order on a page, from its status and dates to its products and costs.
 * `DetailsScreen` hands the order down, and `detailRules` decides which dates, cost rows and total
 * there are, so the parts here mainly format and leave out what is empty. Of these parts only
 * `Receiver` keeps state, because its data must survive a change of status.
 */
import { useState } from 'react';
import { StatusHeader } from '../../../components/headers/StatusHeader';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import { type Order, OrderStatus, type OrderStatusStep } from '../../../types/orders';
import { PriceRow } from '../../payment/shared/PriceRow';
import { OrderLocker } from '../locker/OrderLocker';
import { hasStatus, isRegistering } from '../status/statusRules';
import { type DateLine, deliveryDate, prescriptionDate, totalText, valueRows } from './detailRules';
import { Products } from './Products';
import { StatusAnimation } from './StatusAnimation';

/** Everything about one order: its status, where it goes, what it holds and what it costs. */
export function DetailsScreen({ order }: { order: Order }) {
  const note = order.client_note ?? '';
  return (
    <View>
      <Status order={order} />
      <OrderLocker order={order} />
      <View px="20px" gap={10}>
        <RecallDateText line={prescriptionDate(order)} />
        <RecallDateText line={deliveryDate(order)} />
        <Section title="Local de entrega">
          <View row alignItems="center" gap={8}>
            <Icon family="MaterialCommunityIcons" name="map-marker" size={22} color={appTheme.blue} />
            <Text flex={1}>{order.tp_req === 'P' ? order.store : order.full_address}</Text>
          </View>
        </Section>
        <Receiver order={order} />
        {!!order.ds_pix_refund_key && (
          <Section title="Informações para reembolso" isApart>
            <Labelled label="Titular" value={order.nm_holder_pix_refund_key} />
            <Labelled label="Chave pix" value={order.ds_pix_refund_key} />
          </Section>
        )}
        {!!note.trim() && (
          <Section title="Observação" isApart>
            <Text>{note}</Text>
          </Section>
        )}
        <Divider />
        <Products order={order} />
        <Divider />
      </View>
      <Values order={order} />
    </View>
  );
}

/** Shows the status, except on pages whose heading already does. */
function Status({ order }: { order: Order }) {
  const { status_id, status_name, status_note } = order;
  if (isRegistering(order) || hasStatus(order, OrderStatus.inLocker, OrderStatus.awaitsDeposit)) return null;
  // `status_id` may be a number or a text, so it is read as a whole number for the animation. A
  // text that isn't a number gives NaN, which `animationOf` answers with its default.
  return (
    <View mb="10px">
      <StatusHeader
        big
        showBorder={false}
        Image={() => <StatusAnimation status={Number.parseInt(String(status_id), 10)} />}
        title={status_name}
        description={status_note}
      />
      <Divider />
    </View>
  );
}

function RecallDateText({ line }: { line?: DateLine }) {
  // The divider belongs to the row, so an order without this date shows neither.
  if (!line) return null;
  // A reason made of spaces trims to an empty text and is left out.
  const motive = line.motive?.trim();
  return (
    <>
      <Section title={line.text}>
        <Text bold mediumTiny>
          {line.date}
        </Text>
        {!!motive && <Text mediumTiny color={appTheme.cinnabar}>{`Motivo: ${motive}`}</Text>}
      </Section>
      <Divider />
    </>
  );
}

/** Who received the order. If the current status isn't in `statuses`, the data of the previous status stay. */
function Receiver({ order }: { order: Order }) {
  // The ids of the steps are numbers while `status_id` may be a text, so it is converted for the
  // strict comparison.
  const found = order.statuses?.find(({ id }) => id === Number(order.status_id));
  const [known, setKnown] = useState<OrderStatusStep | undefined>(found);
  // Setting state during rendering makes React render this component again at once, before its
  // children. The comparison ends that: in the next pass `found` and `known` are the same object.
  // If the order moves from status 3 to 4 and `statuses` lists just 3, `found` is undefined and
  // the step of 3 remains.
  if (found && found !== known) setKnown(found);
  const step = found ?? known;
  const rows = [
    ['Nº de identificação', step?.ds_delivery_doc_number],
    ['Nome do recebedor', step?.ds_delivery_receiver_name],
    ['Descrição do local de entrega', step?.ds_delivery_local_details],
  ].filter(([, value]) => value);
  // Fields without a value were dropped above; if none is left, the heading and its divider go
  // too.
  if (rows.length === 0) return null;
  return (
    <Section title="Informações de entrega" isApart>
      {rows.map(([label, value]) => (
        <Labelled key={label} label={String(label)} value={value} />
      ))}
    </Section>
  );
}

function Values({ order }: { order: Order }) {
  // Missing savings become NaN and null becomes 0. Neither is above 0, so the block is left out.
  const savings = Number(order.vl_total_savings) > 0;
  return (
    <View>
      {valueRows(order).map(row => (
        <PriceRow key={row.label} {...row} color={row.discount ? undefined : appTheme.gray44} />
      ))}
      <PriceRow label="Total" value={totalText(order)} isText big alwaysShow />
      {Number(order.qtd_installment) > 1 && (
        <Text right mediumTiny mx="20px">{`Dividido em ${order.qtd_installment}x`}</Text>
      )}
      <View px="20px" mt="20px">
        <Divider />
      </View>
      {savings && (
        <>
          <PriceRow
            label="Desconto total"
            value={order.vl_total_savings}
            discount
            color={appTheme.economyGreen}
          />
          <View px="20px" mt="20px">
            <Divider />
          </View>
        </>
      )}
    </View>
  );
}

const Divider = () => <View height={1} bg={appTheme.gray83} />;

/**
 * `isApart` puts a divider above the heading. It is meant for sections that may be absent, so that
 * the line comes and goes with them.
 */
type SectionProps = { title: string; isApart?: boolean; children: React.ReactNode };

const Section = ({ title, isApart, children }: SectionProps) => (
  <>
    {isApart && <Divider />}
    <View gap={4}>
      <Text mediumTiny color={appTheme.gray44} accessibilityRole="header">
        {title}
      </Text>
      {children}
    </View>
  </>
);

const Labelled = ({ label, value }: { label: string; value?: string | null }) => (
  <Text>
    <Text bold>{`${label}: `}</Text>
    {value}
  </Text>
);
