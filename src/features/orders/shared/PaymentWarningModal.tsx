import type { ComponentProps } from 'react';
import { WarningModal } from '../../../components/dialogs/WarningModal';

type Props = Pick<
  ComponentProps<typeof WarningModal>,
  'open' | 'description' | 'Icon' | 'onConfirm' | 'onConfirmText' | 'onCancel' | 'onCancelText'
> & { title?: string };

/** Asks before an order is paid in another way. Only its owner closes it. */
export const PaymentWarningModal = ({
  title = 'Tem certeza que deseja alterar a forma de pagamento?',
  onCancelText = 'Voltar',
  ...props
}: Props) => <WarningModal title={title} onCancelText={onCancelText} {...props} />;
