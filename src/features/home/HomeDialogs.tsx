/*
 * Maps the name of the due dialog to the one element to render, so the rules that choose a dialog
 * stay apart from its drawing. What the popup, news, order review and phone dialogs show comes
 * from the home's configuration in the store, not from props. The rating, popup, order review and
 * phone dialogs hand their own name back through `close`, which tells the parent which one was
 * dismissed.
 */
import { UpdateMessage } from '../../components/dialogs/UpdateMessage';
import { images } from '../../components/images';
import { useAppSelector } from '../../store';
import { OrderReviewModal } from '../orders/shared/OrderReviewModal';
import type { DueDialog, HomeDialog } from './dialogRules';
import { BackgroundModal } from './dialogs/BackgroundModal';
import { PhoneModal } from './dialogs/PhoneModal';
import { ReviewModal } from './dialogs/ReviewModal';
import { VitacoopModal } from './dialogs/VitacoopModal';
import { FeatureNewsSheet } from './shared/FeatureNewsSheet';
import { openStore } from './shared/openers';

type Props = {
  dialog: HomeDialog;
  close: (dialog: DueDialog) => void;
  /**
   * Taken from the modal's own prop, so a change of that signature shows up here as a type error.
   */
  navigateFeed: Parameters<typeof BackgroundModal>[0]['onPress'];
};

/** The dialog that is open above the home; there is never more than one. */
export function HomeDialogs({ dialog, close, navigateFeed }: Props) {
  const config = useAppSelector(state => state.app.homeInfo.config);
  switch (dialog) {
    case 'update':
      return (
        <UpdateMessage
          open
          Image={images.updateVersion}
          title="Você precisa atualizar a versão do aplicativo para ter acesso às novas funcionalidades."
          description="Estamos trabalhando sempre em correções e melhorias!"
          label="Atualizar agora!"
          onPress={openStore}
        />
      );
    case 'rating':
      return <ReviewModal modalVisible close={() => close('rating')} />;
    case 'popup': {
      // Just the first popup is used. Without a configuration, or with a missing or empty list,
      // this is undefined and nothing is drawn.
      const popup = config?.popups?.[0];
      return popup ? (
        <BackgroundModal open popupsData={popup} closeButton={() => close('popup')} onPress={navigateFeed} />
      ) : null;
    }
    case 'news':
      return <FeatureNewsSheet info={config?.messages_modal} />;
    case 'partnerLogin':
      return <VitacoopModal open />;
    case 'orderReview': {
      const order = config?.requests_evaluation?.[0];
      return order ? (
        <OrderReviewModal open order={order} onRequestClose={() => close('orderReview')} />
      ) : null;
    }
    case 'phone':
      return <PhoneModal open oldPhone={config?.nu_user_phone} onRequestClose={() => close('phone')} />;
  }
}
