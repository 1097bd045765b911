/*
 * Draws one row per card or payment method and reports the chosen one through select. The flag
 * isCreditCard decides which kind of list it is, and with it the types of cards and select.
 * Choosing takes effect at once, whereas erasing takes two steps: the trash icon remembers the
 * card and opens a sheet, and only confirming there calls erase. The list itself isn't changed
 * here; the caller has to pass the new cards.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { ConfirmSheet } from '../../../components/dialogs/ConfirmSheet';
import { Icon } from '../../../components/Icon';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { PaymentMethodOption, SavedCard, SelectedPayment } from '../../../types/payment';
import { CreditCardView } from '../shared/CreditCardView';
import { formatCreditCardNumber } from '../shared/cardTexts';

type Props = {
  title: string;
  /**
   * Its id is compared with that of each row. With no selection, no row is highlighted.
   */
  selectedCard?: SelectedPayment | null;
  /** Opens the form for a new card; without it the link isn't shown. */
  add?: () => void;
} & (
  | {
      /**
       * Must be the literal true, so that checking it tells TypeScript that the rows are saved
       * cards. The props stay together in list for this reason: taken apart, cards and select
       * would have to be matched by hand.
       */
      isCreditCard: true;
      cards: SavedCard[];
      select: (card: SavedCard) => void;
      /** Each row gets icons to change and to erase its card. */
      edit?: (card: SavedCard) => void;
      /**
       * Reachable only when edit is given too, because both icons and the confirming sheet depend
       * on edit.
       */
      erase?: (id: SavedCard['id']) => void;
    }
  | {
      isCreditCard?: false;
      cards: PaymentMethodOption[];
      select: (method: PaymentMethodOption) => void;
      /**
       * Declared as undefined so that list.edit can be read without first checking which kind of
       * list it is.
       */
      edit?: undefined;
      erase?: undefined;
    }
);

/** A list of saved cards, or of other ways of paying, to choose one from. */
export function ChooseCard({ title, selectedCard, add, ...list }: Props) {
  const sheet = useRef<SheetHandle>(null);
  // The card that the sheet is asking about. It stays set after a cancel, which has no effect
  // because the trash icon overwrites it before the sheet opens again.
  const [toErase, setToErase] = useState<SavedCard>();
  return (
    <View p="20px">
      <Text bold middle accessibilityRole="header" mb="10px">
        {title}
      </Text>
      {list.isCreditCard
        ? list.cards.map(card => (
            <View key={String(card.id)} row style={rowStyle(card.id === selectedCard?.id)}>
              <CreditCardView
                isCreditCard
                item={card}
                selectedCard={selectedCard}
                onPress={() => list.select(card)}
              />
              {list.edit && (
                <>
                  <RowIcon
                    name="pencil"
                    label={`Alterar ${nameOf(card)}`}
                    onPress={() => list.edit?.(card)}
                  />
                  <RowIcon
                    name="trash-o"
                    label={`Apagar ${nameOf(card)}`}
                    onPress={() => {
                      // Stored before the sheet opens, since the sheet's confirm handler gets no
                      // card and reads it from this state.
                      setToErase(card);
                      sheet.current?.open();
                    }}
                  />
                </>
              )}
            </View>
          ))
        : list.cards.map(method => (
            <View key={String(method.id)} row style={rowStyle(method.id === selectedCard?.id)}>
              <CreditCardView item={method} selectedCard={selectedCard} onPress={() => list.select(method)} />
            </View>
          ))}
      {add && (
        <TouchableOpacity minHeight={44} mt="10px" justifyContent="center" onPress={add}>
          <Text bold center color={appTheme.electricBlue} style={{ textDecorationLine: 'underline' }}>
            Adicionar novo cartão de crédito
          </Text>
        </TouchableOpacity>
      )}
      {list.edit && (
        <ConfirmSheet
          reference={sheet}
          question="Você deseja apagar este cartão?"
          textConfirm="Apagar"
          onPressConfirm={() => {
            // The sheet closes without waiting for the result of erase, so the caller has to show
            // progress and failures.
            sheet.current?.close();
            if (toErase) list.erase?.(toErase.id);
          }}
          textCancel="Não"
          onPressCancel={() => sheet.current?.close()}
        />
      )}
    </View>
  );
}

/**
 * Names the card by brand and number, so that a screen reader can tell the icons of different rows
 * apart.
 */
const nameOf = ({ data }: SavedCard) =>
  `cartão ${data.brand ?? ''} ${formatCreditCardNumber(data.display_number)}`;

type RowIconProps = { name: 'pencil' | 'trash-o'; label: string; onPress: () => void };

/**
 * The icon has no text of its own, so the label is what assistive technology reads out.
 */
const RowIcon = ({ name, label, onPress }: RowIconProps) => (
  <TouchableOpacity accessibilityLabel={label} onPress={onPress} style={styles.icon}>
    <Icon family="FontAwesome" name={name} size={20} color={appTheme.grey60} />
  </TouchableOpacity>
);

/**
 * Both variants keep the row's 2-pixel border and change only its colour, so selecting a row
 * doesn't shift the layout. An unselected row has a white border and a shadow instead.
 */
const rowStyle = (isSelected: boolean) => [styles.row, isSelected ? styles.selected : styles.other];

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    marginVertical: 6,
    padding: 10,
    borderRadius: 10,
    borderWidth: 2,
    alignItems: 'center',
    backgroundColor: appTheme.white,
  },
  selected: { borderColor: appTheme.third },
  other: { borderColor: appTheme.white, boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.15)' },
  icon: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
