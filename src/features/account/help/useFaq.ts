/*
 * Loads the questions of the help page, keeps the user's votes on the answers, and reads the
 * stored WhatsApp number. Only users whose `ic` flag is on trigger the first load; the caller can
 * repeat it through `load`. Votes are written into the same `questions` state that the load fills,
 * and the items handed to the screen are derived from it on each render.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { getItem } from '../../../platform/keyValueStore';
import { type FaqQuestion, getFaqQuestions, sendUsefulAnswer, type Vote } from '../../../services/help';
import { store } from '../../../store';
import type { InformationItem } from '../../../types/information';
import { ErrorAlert, FaqError } from '../../../utils/alertTexts';
import { isOn } from '../../../utils/amounts';

const asItem = ({ question_id, question, answer }: FaqQuestion): InformationItem => ({
  id: question_id,
  title: question,
  description: answer.map(({ id, answer: description, useful }) => ({ id, description, useful })),
});

export function useFaq() {
  const [questions, setQuestions] = useState<FaqQuestion[]>();
  // Read once on mount, so a later change in the store neither starts a load nor hides the page.
  const [hasBenefit] = useState(() => isOn(store.getState().user.ic));
  // Starts as true for users who will load, so that the first render already counts as loading,
  // before the effect has run.
  const [loading, setLoading] = useState(hasBenefit);
  const [wppNumber, setWppNumber] = useState('');

  const load = async () => {
    setLoading(true);
    try {
      setQuestions(await getFaqQuestions());
    } catch {
      // Questions from an earlier load stay in place; after a failed first load `questions`
      // remains undefined, which differs from an empty list.
      showAlert(ErrorAlert.title, FaqError.loadFaqError);
    }
    setLoading(false);
  };
  // `load` is a new function on every render. The effect event lets the effect call it without
  // listing it as a dependency, which would load again after each render.
  const start = useEffectEvent(load);
  useEffect(() => {
    if (hasBenefit) start();
  }, [hasBenefit]);

  // The callback must keep its identity, or the effect would run again on each render while the
  // screen has focus. Its braces matter too: an effect may return only a cleanup function, not a
  // promise.
  useFocusEffect(
    useCallback(() => {
      getItem('@Saluvia: whatsapp_number').then(number => setWppNumber(number ?? ''));
    }, []),
  );

  // Replaces `useful` on one answer of one question and copies just the objects on that path.
  // `vote` receives the current value, so a caller can decide by what is there now. Before the
  // questions have loaded it changes nothing.
  const mark = ({ question_id, answer_id }: Vote, vote: (now: unknown) => unknown) =>
    setQuestions(now =>
      now?.map(each =>
        each.question_id === question_id
          ? {
              ...each,
              answer: each.answer.map(answer =>
                answer.id === answer_id ? { ...answer, useful: vote(answer.useful) } : answer,
              ),
            }
          : each,
      ),
    );

  const vote = async (given: Vote) => {
    // Shown before the request is sent, so the screen reacts at once.
    mark(given, () => given.useful);
    try {
      await sendUsefulAnswer(given);
    } catch {
      showAlert(ErrorAlert.title, FaqError.feedbackError);
      // Clears the vote that failed, but keeps a different one that the user has given since.
      mark(given, now => (now === given.useful ? undefined : now));
    }
  };

  return { questions: questions?.map(asItem), loading, load, hasBenefit, wppNumber, vote };
}
