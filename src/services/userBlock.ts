import { ApiV2 } from './clients';
import { reportError } from './errorReport';
import { getUserId } from './userData';

type BlockInfo = {
  user_block_id?: number;
  st_block?: unknown;
  /** 1 when the user has read the notice. */
  st_accept?: 1;
};

/** Tells the server that the user was shown a block notice. The result has an `error` if that failed. */
export async function sendUserBlockInfo(fields: BlockInfo): Promise<{ error?: unknown } | undefined> {
  try {
    const user_id = await getUserId();
    const { data } = await ApiV2.post('users/user-block-message', { ...fields, user_id });
    return data;
  } catch (error) {
    reportError('Erro ao enviar o aviso de bloqueio', error);
    return { error: true };
  }
}
