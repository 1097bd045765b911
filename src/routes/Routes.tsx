/*
 * Decides what fills the application: a notice, the alarm, or one of the flows for a signed-out,
 * new or signed-in user. `Routes` gathers the state, `chooseFlow` turns it into one name, and the
 * switch draws the matching component. A change in the store, such as a sign-in, thus swaps the
 * whole flow without a screen having to navigate there.
 */
import type { ComponentProps } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { images } from '../components/images';
import { LoadingComponent } from '../components/pages/LoadingComponent';
import { closeApp } from '../platform/closeApp';
import { useAppSelector } from '../store';
import { lazily } from '../utils/lazily';
import { AddressStack } from './AddressStack';
import { AlarmStack } from './AlarmStack';
import { screenLayout } from './AppStack';
import { B2CStack } from './B2CStack';
import { chooseFlow } from './chooseFlow';
import { LoginStack } from './LoginStack';
import { SignedInStack } from './loadSignedInStack';
import { useBlockNotice } from './useBlockNotice';
import { useStartUp } from './useStartUp';
import { useUpdate } from './useUpdate';

const UpdateMessage = lazily(async () => (await import('../components/dialogs/UpdateMessage')).UpdateMessage);

/**
 * `Notice` sets `open` itself, and without `isSvg` a notice can take nothing but an image source
 * as its `Image`.
 */
type Message = Omit<ComponentProps<typeof UpdateMessage>, 'open' | 'isSvg' | 'Image'> & {
  Image: ImageSourcePropType;
};

/** A window over the empty page. It has no close operation, so that the back button leaves it open. */
const Notice = (message: Message) =>
  screenLayout({
    children: (
      <>
        <LoadingComponent />
        <UpdateMessage open {...message} />
      </>
    ),
  });

/**
 * A component of its own, so that its state ends with a sign-out: a press still under way would otherwise keep the
 * next user's button busy.
 */
const BlockNotice = () => <Notice flex={1} label="Entendi" {...useBlockNotice()} />;

/** Draws the flow that the state asks for. */
export function Routes() {
  // Both hooks stand above the switch, so their state outlives a change of flow, unlike that of
  // `useBlockNotice`.
  const remoteAlert = useStartUp();
  const { openUpdateMessage, onPressRestart } = useUpdate();
  const user = useAppSelector(state => state.user);
  const delivery = useAppSelector(state => state.persistedCart.delivery);
  const alarmId = useAppSelector(state => state.app.alarmId);

  // Only the presence of an alert counts for the choice; its texts are read further down.
  const flow = chooseFlow({
    updateInstalled: openUpdateMessage,
    remoteAlert: Boolean(remoteAlert),
    alarmId,
    user,
    delivery,
  });
  // There is no default branch: a flow added to `chooseFlow` needs a case here, or nothing is
  // drawn for it.
  switch (flow) {
    case 'restartPrompt':
      return (
        <Notice
          Image={images.updateVersion}
          title="Atualização disponível"
          description="Selecione 'Ok' para reiniciar o aplicativo e aplicar a atualização."
          label="Ok"
          onPress={onPressRestart}
        />
      );
    case 'remoteAlert':
      return (
        <Notice
          Image={images.updateVersion}
          title={remoteAlert?.title}
          description={remoteAlert?.msg}
          label="Ok"
          onPress={closeApp}
        />
      );
    case 'alarm':
      return <AlarmStack />;
    case 'signIn':
      return <LoginStack />;
    case 'blockNotice':
      return <BlockNotice />;
    case 'onboarding':
      return <B2CStack />;
    // `AppStack` puts a boundary round each of its screens, but not round itself. This one catches
    // a failure of the stack as a whole, which comes through `loadSignedInStack`.
    case 'signedIn':
      return screenLayout({ children: <SignedInStack /> });
    case 'deliveryPlace':
      return <AddressStack />;
  }
}
