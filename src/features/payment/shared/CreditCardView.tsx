/*
 * Draws one way to pay as a row: a picture, a title and, if it is the selected one, a tick. A
 * saved card shows its brand and formatted number, Pix its own texts and a help button, and other
 * methods their name. With onPress the row acts as a radio button, and without it the same content
 * is plain. The selection comes from the caller; the only state kept here is that of the Pix help
 * sheet.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Image, Text, TouchableOpacity, View } from '../../../components/uiKit';
import {
  type PaymentMethodOption,
  PaymentType,
  type SavedCard,
  type SelectedPayment,
} from '../../../types/payment';
import { FeatureNewsSheet } from '../../home/shared/FeatureNewsSheet';
import { brandPicture, formatCreditCardNumber } from './cardTexts';

/**
 * The union ties the type of item to isCreditCard: only when it is true may the code read
 * item.data, otherwise item has nm and ic. The entry must therefore stay one object (...entry) for
 * TypeScript to narrow item by the flag.
 */
type Props = {
  selectedCard?: SelectedPayment | null;
  usePixText?: boolean;
  usePixInfo?: boolean;
  /** How wide the Pix texts are. */
  width?: `${number}%`;
  /** Called when the entry is pressed; without it the entry is only shown. */
  onPress?: () => void;
} & ({ isCreditCard: true; item: SavedCard } | { isCreditCard?: false; item: PaymentMethodOption });

/** One saved card or other payment method. */
export function CreditCardView({
  selectedCard,
  usePixText = true,
  usePixInfo = true,
  width = '80%',
  onPress,
  ...entry
}: Props) {
  // Only the ids are compared, so the selected object may be a different copy with other fields
  // than item.
  const isSelected = selectedCard?.id === entry.item.id;
  // Pix is recognised by its exact name, so an option called "PIX" would be drawn like an ordinary
  // method.
  const isPix = !entry.isCreditCard && entry.item.nm === 'Pix';
  const content = (
    <>
      {entry.isCreditCard ? <CardPicture card={entry.item} /> : <MethodPicture url={entry.item.ic} />}
      <View flex={1} ml="12px">
        {entry.isCreditCard && !!entry.item.data.brand && <Text mediumTiny>{entry.item.data.brand}</Text>}
        {isPix ? (
          <View width={width}>
            <View row alignItems="center">
              <Text bold>Pagar com Pix </Text>
              {selectedCard?.id === PaymentType.pix && <Check size={16} />}
            </View>
            {usePixText && (
              <Text mediumTiny color={appTheme.grey60}>
                Você precisa ter uma chave Pix cadastrada em seu banco
              </Text>
            )}
          </View>
        ) : (
          <Text bold>
            {entry.isCreditCard ? formatCreditCardNumber(entry.item.data.display_number) : entry.item.nm}
          </Text>
        )}
      </View>
    </>
  );
  // The help button and the large tick are siblings of the touchable part, not children. A press
  // on the question mark thus opens the help without also choosing Pix.
  return (
    <View row flex={1} alignItems="center">
      {onPress ? (
        <TouchableOpacity
          row
          flex={1}
          minHeight={44}
          alignItems="center"
          accessibilityRole="radio"
          aria-checked={isSelected}
          onPress={onPress}
        >
          {content}
        </TouchableOpacity>
      ) : (
        content
      )}
      {isPix && usePixInfo && <PixInfo />}
      {isSelected && <Check size={22} />}
    </View>
  );
}

const Check = ({ size }: { size: number }) => (
  <Icon family="MaterialIcons" name="check" size={size} color={appTheme.third} />
);

/**
 * A brand without a picture gets a card icon in a box of the same size, so the titles in a list
 * stay aligned.
 */
function CardPicture({ card }: { card: SavedCard }) {
  const picture = brandPicture(card.data.brand);
  if (picture) return <Image source={picture} style={styles.picture} resizeMode="contain" />;
  return (
    <View style={styles.picture}>
      <Icon family="FontAwesome" name="credit-card" size={26} color={appTheme.grey60} />
    </View>
  );
}

const MethodPicture = ({ url }: { url?: string }) => (
  <Image source={{ uri: url }} style={styles.picture} resizeMode="contain" />
);

/**
 * Zero presses means that no sheet is mounted. The first press mounts one with key 1, and a
 * further press without closing gives key 2, which makes React discard the old sheet and mount a
 * new one. Closing resets the count to 0 and unmounts the sheet, so key 1 can be used again.
 */
function PixInfo() {
  /** Each press gives the sheet a new key, so that it loads again after a failed request. */
  const [presses, setPresses] = useState(0);
  return (
    <>
      <TouchableOpacity
        accessibilityLabel="Como pagar com Pix"
        mx="8px"
        onPress={() => setPresses(presses + 1)}
      >
        <Icon family="AntDesign" name="question-circle" size={24} color={appTheme.blue} />
      </TouchableOpacity>
      {presses > 0 && (
        <FeatureNewsSheet
          key={presses}
          openUrl="userv2/messages-modal?id=2"
          openAgain
          onClose={() => setPresses(0)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  picture: { width: 40, height: 30, alignItems: 'center', justifyContent: 'center' },
});
