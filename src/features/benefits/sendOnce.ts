import { showAlert } from '../../platform/alert';
import { Refusal } from '../../services/replies';

const UNKNOWN =
  'Não recebemos a resposta, e ainda não sabemos se a sua solicitação foi concluída. Verifique antes de enviar outra vez.';

type Change<Seen> = {
  /** What the service knows of the matter, before the change and after an answer that was lost. */
  read: () => Promise<Seen>;
  send: () => Promise<unknown>;
  isDone: (now: Seen, before: Seen) => boolean;
};

/**
 * Makes a change that must not be made twice. When its answer is lost, it reads whether the change was made; for as
 * long as that can't be read, the person can only look again, or leave for the wallet, which shows it later.
 *
 * Fails when the change was not made. "unknown" means that the person left for the wallet.
 */
export async function sendOnce<Seen>({ read, send, isDone }: Change<Seen>): Promise<'done' | 'unknown'> {
  const before = await read();
  try {
    await send();
    return 'done';
  } catch (cause) {
    if (cause instanceof Refusal) throw cause;
    const outcome = await lookUntilKnown(async () => isDone(await read(), before));
    if (outcome === 'notDone') throw cause;
    return outcome;
  }
}

export type Outcome = 'done' | 'notDone' | 'unknown';

/** Asks the person to look again each time that it can't be read. "unknown" means that they won't. */
export async function lookUntilKnown(isDone: () => Promise<boolean>): Promise<Outcome> {
  do {
    try {
      return (await isDone()) ? 'done' : 'notDone';
    } catch {
      // Nothing is known yet.
    }
  } while (await wantsToLookAgain());
  return 'unknown';
}

const wantsToLookAgain = () =>
  new Promise<boolean>(answer =>
    showAlert(
      'Ainda não sabemos',
      UNKNOWN,
      [
        { text: 'Ir para a carteira', style: 'cancel', onPress: () => answer(false) },
        { text: 'Verificar de novo', onPress: () => answer(true) },
      ],
      { cancelable: false },
    ),
  );
