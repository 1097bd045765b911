import { useEffect, useState } from 'react';
import { images } from '../components/images';
import { showAlert } from '../platform/alert';
import { closeApp } from '../platform/closeApp';
import { sendUserBlockInfo } from '../services/userBlock';
import { getUserDataFromServer } from '../services/userData';
import { useAppSelector } from '../store';
import { isOn } from '../utils/amounts';

const blocked = {
  title: 'Seu usuário foi bloqueado!',
  advice:
    'Para desbloquear o seu usuário novamente, por favor, entre em contato com o setor responsável da sua empresa. (Normalmente RH, área de benefícios e outros)',
  Image: images.padlock,
};
const unblocked = {
  title: 'Seu usuário foi desbloqueado!',
  advice:
    'Fique atento as regras de uso da Saluvia. Queremos te ajudar a economizar tempo e dinheiro no cuidado de sua saúde e bem-estar, para que possa desfrutar de uma vida mais longa e saudável ao lado das pessoas que mais ama!',
  Image: images.unlocked,
};

/** The notice that the user was blocked or unblocked. Tells the server when it is shown and when it is confirmed. */
export function useBlockNotice() {
  const { st_block, st_user_after_block, user_block_id, tx_user_block_reason_user } = useAppSelector(
    state => state.user,
  );
  const [loading, setLoading] = useState(false);
  const { title, advice, Image } = isOn(st_user_after_block) ? blocked : unblocked;

  // biome-ignore lint/correctness/useExhaustiveDependencies: one report for each notice, not for each refresh of the user
  useEffect(() => {
    if (isOn(st_block)) sendUserBlockInfo({ user_block_id, st_block });
  }, [st_block]);

  const acknowledge = async () => {
    const reply = await sendUserBlockInfo({ user_block_id, st_block: st_user_after_block, st_accept: 1 });
    if (reply?.error) return false;
    // The refreshed user decides what the application shows next. An empty reply means that loading them failed.
    const user = await getUserDataFromServer();
    return !user || 'dd' in user;
  };

  const onPress = async () => {
    if (isOn(st_user_after_block)) return closeApp();
    setLoading(true);
    if (!(await acknowledge().catch(() => false))) {
      showAlert('Erro', 'Erro ao atualizar status do seu usuário. Entre em contato para mais informações.');
    }
    setLoading(false);
  };

  return {
    title,
    description: ['Confira o motivo abaixo:', `[b]${tx_user_block_reason_user ?? ''}[b]`, advice],
    Image,
    loading,
    onPress,
  };
}
