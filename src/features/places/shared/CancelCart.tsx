import type { Ref } from 'react';
import type { SheetHandle } from '../../../components/dialogs/BottomSheet';
import { ConfirmSheet } from '../../../components/dialogs/ConfirmSheet';
import { appTheme } from '../../../components/theme';

type Props = {
  reference: Ref<SheetHandle>;
  onPressConfirm: () => void;
  onPressCancel: () => void;
};

/** Asks before the cart is emptied for a place or product of another partner. Only its buttons close the sheet. */
export const CancelCart = (props: Props) => (
  <ConfirmSheet
    {...props}
    question="Você já tem itens de outro distribuidor adicionados no seu carrinho"
    textConfirm="Apagar carrinho"
    textCancel="Cancelar"
    cancelColor={appTheme.cinnabar}
    notCloseOnPressOutside
  />
);
