import type { ComponentProps } from 'react';
import { WarningModal } from '../../../components/dialogs/WarningModal';

type Props = Pick<
  ComponentProps<typeof WarningModal>,
  'open' | 'description' | 'Icon' | 'onConfirm' | 'onConfirmText' | 'onCancel' | 'onCancelText'
> & { title?: string };

/** Asks the user to confirm a change of an order's payment. Its buttons don't close it: the caller does. */
export const PaymentWarningModal = ({
  title = 'Tem certeza que deseja alterar a forma de pagamento?',
  onCancelText = 'Voltar',
  ...props
}: Props) => <WarningModal title={title} onCancelText={onCancelText} {...props} />;
