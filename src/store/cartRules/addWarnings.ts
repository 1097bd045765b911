/*
 * Decides whether the user must answer a dialog before the cart changes, and builds that dialog's
 * data. Nothing here touches the store: both checks read their arguments and return either a
 * warning or undefined, which means the caller may go on. `addToCart` and `onAdd` dispatch a
 * warning through `invalidAddToCart` in place of the new cart, so one call leads to one or the
 * other.
 */
import type { AddToCartWarning, CartItem, CartProduct } from '../../types/cart';
import type { DeliveryType, Section } from '../../types/delivery';
import { isOff, isOn } from '../../utils/amounts';
import { readTiers } from './labTiers';

/**
 * `addToCart` recognises a warning by its `openMessage` key, so every dialog has to be built with
 * it. `more` is spread last and therefore overrides the defaults above it.
 */
const warning = (
  from: string,
  selectedProduct: CartProduct,
  message: string | string[],
  messageConfirm: string,
  messageCancel: string,
  more: Partial<AddToCartWarning> = {},
): AddToCartWarning => ({
  openMessage: true,
  addedToCart: false,
  message,
  messageConfirm,
  messageCancel,
  selectedProduct,
  from,
  size: null,
  differentSection: false,
  messageCpfPermission: false,
  ...more,
});

type Cart = {
  cart: CartItem[];
  /** Id of the section that the lines come from. */
  sectionId: number;
  sections: Section[];
  sectionIndex: number;
  deliveryType: DeliveryType | null;
  hasPbm: boolean;
  expressOnly: boolean;
};

/** The question that the user has to answer before the product is added; only the first of several is asked. */
export function warningBeforeAdding(product: CartProduct, cart: Cart): AddToCartWarning | undefined {
  // An index without a section, such as -1, gives undefined; the comparison below is then skipped
  // and the later questions are still asked.
  const section = cart.sections[cart.sectionIndex];
  // An empty cart can't conflict with the chosen section, whatever `sectionId` holds. With lines
  // from section 1 and section 2 chosen, the user is asked to erase the cart.
  if (cart.cart.length > 0 && section && section.id !== cart.sectionId) {
    return warning(
      'different-section',
      product,
      [
        '[b]Sessão diferente[b]',
        `Para fazer uma compra na sessão de ${section.nm_section}, é preciso apagar o carrinho atual!`,
        'Deseja continuar?',
      ],
      'Apagar carrinho',
      'Cancelar',
      { differentSection: true },
    );
  }
  // `isOff` isn't the opposite of `isOn` here: with `deliveryType` null the flag is undefined,
  // which counts as neither, so an unknown delivery type raises no dialog.
  if (isOn(product.st_need_refrigeration) && isOff(cart.deliveryType?.st_delivery_thermolabile)) {
    return warning(
      'thermolabile',
      product,
      [
        '[b]Produto Termolábil[b]',
        'Olá, infelizmente para o CEP de entrega cadastrado não realizamos entregas de medicamentos termolábeis (que precisam de refrigeração) por conta do risco de perda das propriedades do medicamento. Se for possível receber em outro local, tente um novo CEP, é capaz que consigamos atender :)',
      ],
      '',
      'Ok',
    );
  }
  if ('ds_alert_message' in product && product.ds_alert_message) {
    const { ds_alert_message, tx_alert_message_confirm = '', tx_alert_message_cancel = '' } = product;
    return warning(
      'custom-message',
      product,
      ds_alert_message,
      tx_alert_message_confirm,
      tx_alert_message_cancel,
    );
  }
  if (!cart.hasPbm && readTiers(product).length > 0) {
    return warning(
      'lab-discount',
      product,
      [
        '[b]Descontos de laboratório[b]',
        'Ao selecionar esse medicamento com desconto, a Saluvia poderá compartilhar o seu CPF com a farmácia responsável pela dispensação para cadastro no programa de benefícios da indústria farmacêutica.',
        'ATENÇÃO! Caso necessário, a farmácia responsável pela dispensação poderá entrar em contato com você para completar o seu cadastro no programa de benefícios.',
        'Deseja continuar?',
      ],
      'Aceito compartilhar meu CPF e receber contato da farmácia responsável',
      'Não compartilhar',
      { size: '85%', messageCpfPermission: true },
    );
  }
  // `!isOn` is wider than `isOff`: a product passes only when its express flag is clearly on.
  if (
    isOn(cart.deliveryType?.st_delivery_express) &&
    cart.expressOnly &&
    !isOn(product.st_delivery_express)
  ) {
    return warning(
      'not-fast-delivery',
      product,
      ['Você adicionou em seu carrinho itens [b]indisponíveis[b] para entrega rápida', 'Deseja continuar?'],
      'Sim',
      'Não',
    );
  }
  return undefined;
}

/** Warns only if the next unit is the first one beyond the stock, so that a user who accepted it isn't asked again. */
export function verifyStock(from: string, product: CartProduct, units: number): AddToCartWarning | undefined {
  // `units` is the quantity before the addition. With a stock of 3, the warning comes at 3 units,
  // when the fourth is requested, and no longer at 4. A stock that isn't a number sets no limit.
  const { qt_real_stock: stock, product_status_id, next_product_status_id } = product;
  const isAtLimit = typeof stock === 'number' && stock === units;
  if (from === 'quantity-confirmed' || !isAtLimit || product_status_id !== 1) return undefined;
  // These two statuses get a dialog with an empty confirm text, while the others below offer to
  // add the unit anyway.
  if (next_product_status_id === 3 || next_product_status_id === 4) {
    return warning(
      'unavailable',
      product,
      [
        '[b]Quantidade indisponível[b]',
        `Não é possível pedir mais de ${stock} ${stock === 1 ? 'item' : 'itens'} deste produto no momento.`,
      ],
      '',
      'Ok',
    );
  }
  return warning(
    'forecast-change',
    product,
    [
      '[b]Alteração da previsão de entrega[b]',
      `Compras acima de ${stock} itens deste produto, a previsão de entrega poderá ser alterada devido à quantidade atual em estoque.`,
    ],
    'Adicionar ao carrinho',
    'Cancelar',
  );
}
