/*
 * Puts the order's details above a column of actions, each shown only if the order allows it. The
 * rules in `statusRules` or a filled field of the order decide that, so this component keeps no
 * state. Receipt, tracking and help are opened from here, while sharing, the footer action and
 * cancelling are handed to the caller.
 */
import type { ReactNode } from 'react';
import { BrandGradient } from '../../../components/buttons/BrandGradient';
import { IconButton } from '../../../components/buttons/IconButton';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import { openAddress } from '../../../platform/openAddress';
import type { Order } from '../../../types/orders';
import { settings } from '../../../utils/settings';
import { useNavigation } from '../../../utils/useNavigation';
import { openOrderRoute } from '../openOrderRoute';
import { canBeShared, canCancel, footerOf, hasReceipt, showsFooterButton } from './statusRules';

type Props = {
  order: Order;
  /** The order's details. */
  children: ReactNode;
  share: () => void;
  onPressFooter: () => void;
  /**
   * Only asks for the sheet to open; pressing the button doesn't cancel anything yet.
   */
  openBottomSheetCancel: () => void;
};

/**
 * Builds the address of the receipt page, which is then opened in the `Feeds` screen.
 */
const receiptOf = ({ iu, id, request_hash }: Order) => {
  // Each value is encoded so that it can't break the query: a hash 'a&b' becomes 'a%26b'. Missing
  // values become empty, where `encodeURIComponent` alone would write "undefined" or "null".
  const [user, order, hash] = [iu, id, request_hash].map(value => encodeURIComponent(value ?? ''));
  return `${settings.SHARE_LINK_URL}/?action=purchase&iu=${user}&id=${order}&hash=${hash}`;
};

/** The lower part of every status page: the order's details and its actions. */
export function DefaultScreen({ order, children, share, onPressFooter, openBottomSheetCancel }: Props) {
  const navigation = useNavigation();
  // Both fields also decide whether their rows appear. The help link puts the country code 55
  // before `nu_whatsapp`, so the field must not contain it already.
  const { ds_tracking_code, nu_whatsapp } = order;
  return (
    <View pb="20px">
      {children}
      <View px="20px" gap={10} mt="20px">
        {showsFooterButton(order) && <FooterButton order={order} onPress={onPressFooter} />}
        {hasReceipt(order) && (
          <Row
            label="Comprovante do pedido"
            onPress={() => navigation.navigate('Feeds', { url: receiptOf(order) })}
          />
        )}
        {!!ds_tracking_code && (
          <Row
            label="Rastrear código do pedido"
            onPress={() => openOrderRoute(navigation, 'TrackingCode', { trackingCode: ds_tracking_code })}
          />
        )}
        {canBeShared(order) && <Row label="Compartilhar" onPress={share} />}
        {!!nu_whatsapp && (
          <Row label="Ajuda" onPress={() => openAddress(`whatsapp://send?phone=55${nu_whatsapp}`)} />
        )}
        {canCancel(order) && (
          <IconButton
            icon="close-circle-outline"
            label="Cancelar pedido"
            color={appTheme.cinnabar}
            onPress={openBottomSheetCancel}
          />
        )}
      </View>
    </View>
  );
}

const Row = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <TouchableOpacity
    row
    alignItems="center"
    minHeight={50}
    px="16px"
    border={`1px solid ${appTheme.gray83}`}
    borderRadius={10}
    onPress={onPress}
  >
    <Text bold flex={1}>
      {label}
    </Text>
    <Icon family="FontAwesome" name="chevron-right" size={16} color={appTheme.gray48} />
  </TouchableOpacity>
);

/**
 * Replaces the usual gradient only when the footer's action is 'negotiate'.
 */
const warning = ['#ED213A', '#93291E'] as const;

/**
 * Rendered only if `showsFooterButton` holds. `footerOf` supplies the label and the action, but
 * the action affects just the colours here; what a press does is up to `onPressFooter`.
 */
function FooterButton({ order, onPress }: { order: Order; onPress: () => void }) {
  const { action, label } = footerOf(order);
  return (
    <TouchableOpacity onPress={onPress}>
      <BrandGradient
        colors={action === 'negotiate' ? warning : undefined}
        style={{
          minHeight: 50,
          padding: 10,
          borderRadius: 25,
          alignItems: 'center',
          justifyContent: 'center',
        }}
      >
        <Text bold center color={appTheme.white}>
          {label}
        </Text>
      </BrandGradient>
    </TouchableOpacity>
  );
}
