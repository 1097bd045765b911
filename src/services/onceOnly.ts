import { showAlert } from '../platform/alert';
import { Refusal } from './replies';
import { getUserId } from './userData';

type Change<Seen> = {
  /** What the services know of the matter. */
  read: () => Promise<Seen>;
  /** Whether the change has been made since `before`. */
  isDone: (now: Seen, before: Seen) => boolean;
  /** What was there before an earlier try that got no answer. */
  before?: Seen;
  /** The button that leaves for where the change will be seen. */
  leave?: string;
};

/**
 * Gives a function that sends a change which must not be made twice, and may be called again for another try.
 *
 * When an answer is lost it reads whether the change was made; for as long as that can't be read, the person can only
 * look again, or leave for the wallet or list that shows it later: that is the outcome "unknown". It fails when the change
 * was not made. The next try begins by looking whether the last one has arrived meanwhile, and a second tap while one
 * runs waits for it.
 *
 * It is its user's change: once somebody else has signed in nothing more is sent, asked or told, and it stays "unknown".
 */
export function onceOnly<Seen>({ read, isDone, before, leave }: Change<Seen>) {
  type Send = (before: Seen) => Promise<unknown>;
  let running: Promise<'done' | 'unknown'> | undefined;
  const owner = getUserId();
  const hasLeft = async () => (await getUserId()) !== (await owner);
  const run = async (send: Send): Promise<'done' | 'unknown'> => {
    const now = await read();
    if (await hasLeft()) return 'unknown';
    if (before !== undefined && isDone(now, before)) return 'done';
    const first = before ?? now;
    before = first;
    try {
      await send(first);
      before = undefined;
      return 'done';
    } catch (cause) {
      if (await hasLeft()) return 'unknown';
      if (cause instanceof Refusal) {
        before = undefined;
        throw cause;
      }
      const outcome = await lookUntilKnown(async () => isDone(await read(), first), leave);
      if (outcome === 'notDone') throw cause;
      return outcome;
    }
  };
  return (send: Send) => {
    running ??= run(send).finally(() => {
      running = undefined;
    });
    return running;
  };
}

/** Asks the person to look again each time that it can't be read. "unknown" means that they won't. */
export async function lookUntilKnown(
  isDone: () => Promise<boolean>,
  leave = 'Ir para a carteira',
): Promise<'done' | 'notDone' | 'unknown'> {
  do {
    try {
      return (await isDone()) ? 'done' : 'notDone';
    } catch {
      // Nothing is known yet.
    }
  } while (await wantsToLookAgain(leave));
  return 'unknown';
}

const wantsToLookAgain = (leave: string) =>
  new Promise<boolean>(answer =>
    showAlert(
      'Ainda não sabemos',
      'Não recebemos a resposta, e ainda não sabemos se a sua solicitação foi concluída. Verifique antes de fazer outra.',
      [
        { text: leave, style: 'cancel', onPress: () => answer(false) },
        { text: 'Verificar de novo', onPress: () => answer(true) },
      ],
      { cancelable: false },
    ),
  );
