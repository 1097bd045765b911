/*
 * Puts a button on the page for each dialog, so that it can be opened and closed by hand. Dialogs
 * driven by a flag go through Flagged, which owns the flag and passes it to a render function
 * together with a closer. Sheets driven by a handle are opened through refs held by the page
 * component. Confirming and cancelling lead just to closing, so no sample here cancels an order or
 * deletes an account.
 */
import { type ComponentProps, useRef, useState } from 'react';
import type { SheetHandle } from '../../components/dialogs/BottomSheet';
import { ConfirmSheet } from '../../components/dialogs/ConfirmSheet';
import { CustomAlert } from '../../components/dialogs/CustomAlert';
import { FadeModal } from '../../components/dialogs/FadeModal';
import { ImageViewer } from '../../components/dialogs/ImageViewer';
import { InfoModal } from '../../components/dialogs/InfoModal';
import {
  ModalBottomSheetComponent,
  type SnapSheetHandle,
} from '../../components/dialogs/ModalBottomSheetComponent';
import { TitledFadeModal } from '../../components/dialogs/TitledFadeModal';
import { UpdateMessage } from '../../components/dialogs/UpdateMessage';
import { WarningModal } from '../../components/dialogs/WarningModal';
import { images } from '../../components/images';
import { appTheme } from '../../components/theme';
import { Text } from '../../components/uiKit';
import { OrderReviewModal } from '../../features/orders/shared/OrderReviewModal';
import { CancelCart } from '../../features/places/shared/CancelCart';
import { settings } from '../../utils/settings';
import { Opener } from '../Opener';
import { Samples } from '../Sample';

/** A dialog that opens by a flag, with the button that sets the flag. */
function Flagged({ name, children }: { name: string; children: FlaggedDialog }) {
  // The flag lives in each Flagged instance, so opening one dialog leaves the others closed and
  // does not render the whole page again.
  const [open, setOpen] = useState(false);
  // The render function runs on each render, also while the flag is false. The dialog therefore
  // stays in the tree and sees open change from false to true and back, instead of being mounted
  // on press.
  return (
    <>
      <Opener name={name} onPress={() => setOpen(true)} />
      {children(open, () => setOpen(false))}
    </>
  );
}
/**
 * The first argument is the current flag and the second sets it to false. The function gets no way
 * to open the dialog; that stays with the button in Flagged.
 */
type FlaggedDialog = (open: boolean, close: () => void) => React.ReactNode;

/**
 * Shared by two WarningModal samples, which spread it first and then add their own props, so a
 * prop written after the spread would replace one from here. Leaving open out of the type keeps
 * the flag with Flagged. Emphasised words have the same [b] mark before and after them, with no
 * separate closing form, so the marks must come in pairs.
 */
const warning: Omit<ComponentProps<typeof WarningModal>, 'open'> = {
  title: 'Deseja [b]excluir[b] sua conta?',
  description: [
    'Sua conta será [b]excluída permanentemente[b], com o histórico de compras e as informações de saúde.',
    'Se mudar de ideia, um novo cadastro deverá ser criado.',
  ],
};

/**
 * The addresses are built once, when the module loads. The viewer sample passes index 1, which
 * counts from zero and so means the picture of product 1026, the second of three.
 */
const photos = [1001, 1026, 1100].map(id => `${settings.IMAGE_HOST}/products/${id}.png`);

/**
 * Holds what must outlive a single dialog: the three sheet handles and the typed reason. The flags
 * of the other dialogs are kept lower down, in Flagged.
 */
export default function Dialogs() {
  // This ref, like the two after it, is null until its sheet has mounted. The optional calls in
  // the handlers make a press before that do nothing instead of throwing. Opening through a ref
  // also changes no state in this component.
  const confirm = useRef<SheetHandle>(null);
  const cancelCart = useRef<SheetHandle>(null);
  // This handle has a different type from the two above: its sheet is opened with expand(), not
  // open(). The sample passes no close handler, so closing is left to the sheet itself.
  const snap = useRef<SnapSheetHandle>(null);
  // Kept here and not inside the dialog, so text typed as a reason is still there when the dialog
  // is closed and opened again. Each keystroke renders this component, which creates a new render
  // function for Flagged, and that is how the new inputValue reaches the open dialog.
  const [reason, setReason] = useState('');
  // The WarningModal samples differ in how they may be left. The first passes none of the closeOn
  // props, the second passes all three plus dragFromTopOnly, and the third passes closeOnDragDown
  // alone. Most dialogs take the flag as open, but CustomAlert takes it as visible.
  // TitledFadeModal and InfoModal have separate props for a close request and for their close
  // button, and both get the same closer.
  return (
    <Samples>
      <Flagged name="ImageViewer, at the second picture">
        {(open, close) => <ImageViewer open={open} onClose={close} images={photos} index={1} />}
      </Flagged>
      <Flagged name="OrderReviewModal">
        {(open, close) => (
          <OrderReviewModal open={open} onRequestClose={close} order={{ request_id: 5004 }} />
        )}
      </Flagged>
      <Flagged name="WarningModal, closed by its buttons only">
        {(open, close) => (
          <WarningModal
            {...warning}
            open={open}
            onClose={close}
            onConfirmText="Confirmar"
            onConfirm={close}
            onCancel={close}
            onCancelText="Cancelar"
          />
        )}
      </Flagged>
      <Flagged name="WarningModal, every gesture">
        {(open, close) => (
          <WarningModal
            {...warning}
            open={open}
            onClose={close}
            size="65%"
            closeOnPressMask
            closeOnPressBack
            closeOnDragDown
            dragFromTopOnly
            onConfirmText="Excluir"
            onConfirmColor={appTheme.cinnabar}
            onConfirm={close}
          />
        )}
      </Flagged>
      <Flagged name="WarningModal, with a typed reason, dragged anywhere">
        {(open, close) => (
          <WarningModal
            title="Cancelar plano"
            open={open}
            onClose={close}
            closeOnDragDown
            useTextInput
            inputValue={reason}
            onChange={setReason}
            onCancel={close}
            onCancelText="Voltar"
          />
        )}
      </Flagged>
      <Opener name="ConfirmSheet" onPress={() => confirm.current?.open()} />
      <ConfirmSheet
        reference={confirm}
        question="Deseja cancelar a compra?"
        textConfirm="Sim, cancelar"
        onPressConfirm={() => confirm.current?.close()}
        textCancel="Não"
        onPressCancel={() => confirm.current?.close()}
      />
      <Opener name="CancelCart: a long question" onPress={() => cancelCart.current?.open()} />
      <CancelCart
        reference={cancelCart}
        onPressConfirm={() => cancelCart.current?.close()}
        onPressCancel={() => cancelCart.current?.close()}
      />
      <Opener name="ModalBottomSheetComponent" onPress={() => snap.current?.expand()} />
      <ModalBottomSheetComponent bottomSheetModalRef={snap}>
        <Text center>Ordenar por</Text>
      </ModalBottomSheetComponent>
      <Flagged name="FadeModal">
        {(open, close) => (
          <FadeModal open={open} onRequestClose={close} style={{ flex: 0.5 }}>
            <Text center>Voltar fecha esta janela.</Text>
          </FadeModal>
        )}
      </Flagged>
      <Flagged name="TitledFadeModal">
        {(open, close) => (
          <TitledFadeModal
            open={open}
            onRequestClose={close}
            onClose={close}
            header
            title="Entenda o processo"
          >
            <Text>Envie seus comprovantes e acompanhe a análise.</Text>
          </TitledFadeModal>
        )}
      </Flagged>
      <Flagged name="InfoModal, three buttons">
        {(open, close) => (
          <InfoModal
            open={open}
            onRequestClose={close}
            closeButton
            onPressCloseButton={close}
            icon={images.attention}
            iconHeight={100}
            title="Atenção!"
            message="Identificamos que seu CPF está ativo com o e-mail [b]ana@saluvia.com.br[b]"
            messageColor={appTheme.grey60}
            message2="Faça o login para ter acesso [b]a todos os benefícios[b]."
            messageColor2={appTheme.grey60}
            mainButtonColor="gradient"
            mainButtonText="Fazer login"
            mainButtonOnPress={close}
            secondButtonColor={appTheme.pumpkin}
            secondButtonText="Alterar CPF"
            secondButtonOnPress={close}
            underlineButtonText="Ignorar"
            underlineButtonOnPress={close}
          />
        )}
      </Flagged>
      <Flagged name="InfoModal, loading">
        {(open, close) => (
          <InfoModal
            open={open}
            onRequestClose={close}
            title="Enviando"
            loading
            mainButtonColor={appTheme.blue}
            loadingMY={50}
          />
        )}
      </Flagged>
      <Flagged name="UpdateMessage">
        {(open, close) => (
          <UpdateMessage
            open={open}
            onRequestClose={close}
            Image={images.attention}
            title="Atualize o aplicativo"
            description="Há uma versão [b]nova[b] à sua espera."
            label="Atualizar"
            onPress={close}
          />
        )}
      </Flagged>
      <Flagged name="CustomAlert">
        {(open, close) => (
          <CustomAlert visible={open} title="Salu Informa" onClose={close}>
            <Text center>O arquivo passa de 10 MB.</Text>
          </CustomAlert>
        )}
      </Flagged>
    </Samples>
  );
}
