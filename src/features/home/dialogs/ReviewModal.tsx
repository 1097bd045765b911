/*
 * Leads the user through two steps in one dialog, with `stars` deciding which one is drawn. At 0
 * it asks for a rating; the first choice switches to thanks, where the stars get no setter and so
 * can't change the rating. From there the user either closes the dialog for now or has the answer
 * stored on the phone as well.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { MainButton } from '../../../components/buttons/MainButton';
import { FadeModal } from '../../../components/dialogs/FadeModal';
import { images } from '../../../components/images';
import { StarsEvaluation } from '../../../components/inputs/StarsEvaluation';
import { appTheme } from '../../../components/theme';
import { Image, Text, TouchableOpacity } from '../../../components/uiKit';
import { setItem } from '../../../platform/keyValueStore';
import { openStore } from '../shared/openers';

/** Asks the user to rate the application; users with a good rating are then invited to rate it in the store. */
export function ReviewModal({ modalVisible, close }: { modalVisible: boolean; close: () => void }) {
  // 0 means "not rated yet". Above 3 the store is offered, so 4 leads to the store button and 3 to
  // the promise to improve with a single link to close.
  const [stars, setStars] = useState(0);

  /** Stored without the application's prefix, so that the answer is kept after a logout. */
  const closeForGood = () => {
    // The dialog closes without waiting for the write. If the write fails, the error is dropped
    // and no answer is recorded, but the user isn't held up.
    setItem('evaluateOnStore', 'true').catch(() => undefined);
    close();
  };
  // Going to the store counts as a final answer, as does closing after a low rating. Of the links,
  // just "No momento, não" calls `close` directly and stores nothing.
  const rateInStore = () => {
    openStore();
    closeForGood();
  };

  return (
    <FadeModal open={modalVisible} label="Avalie a Saluvia" style={styles.card}>
      {stars === 0 ? (
        <>
          <Image source={images.opinion} width={100} height={100} resizeMode="contain" alignSelf="center" />
          <Text center size={26}>
            Nós gostaríamos de saber o que você está achando da Saluvia!
          </Text>
          <Text center size={16} mt={15}>
            Estamos sempre tentando melhorar a sua experiência e sua opinião é muito importante para nós!
          </Text>
          <StarsEvaluation stars={0} setNumber={setStars} />
        </>
      ) : (
        <>
          <StarsEvaluation stars={stars} />
          <Text center size={26} mb={15}>
            Obrigado pela sua avaliação!
          </Text>
          {stars > 3 ? (
            <>
              <Text center middle mb={20}>
                {'Nos avalie também na loja!\nÉ muito importante para\nnós'}
              </Text>
              <MainButton label="Avaliar Agora!" color={appTheme.amber} onPress={rateInStore} />
              <Link label="No momento, não" onPress={close} />
              <Link label="Não perguntar novamente" onPress={closeForGood} />
            </>
          ) : (
            <>
              <Text center middle>
                Vamos trabalhar para melhorar cada vez mais sua experiência!
              </Text>
              <Link label="Fechar" onPress={closeForGood} />
            </>
          )}
        </>
      )}
    </FadeModal>
  );
}

const Link = ({ onPress, label }: { onPress: () => void; label: string }) => (
  <TouchableOpacity onPress={onPress} mt={20}>
    <Text center middle color={appTheme.gray48} style={{ textDecorationLine: 'underline' }}>
      {label}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({ card: { flex: 0, padding: 35, borderRadius: 20 } });
