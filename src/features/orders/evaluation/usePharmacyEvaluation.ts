/*
 * Collects stars and a comment and sends them in one of three ways, chosen by `source`: for an
 * order, a professional or a reported price. `send` checks the stars, then runs the matching
 * function through `useOneAtATime`. `isLeft` notes that the user has gone; the order and price
 * paths consult it after waiting, so that no alert or step back hits another screen.
 */
import { useEffect, useRef, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { ratePrice, rateProfessional } from '../../../services/evaluations';
import { geoLocation, request } from '../../../services/position';
import { Refusal, tellFailure } from '../../../services/replies';
import type { EvaluationParams } from '../../../types/navigation';
import { useNavigation } from '../../../utils/useNavigation';
import { useOneAtATime } from '../../../utils/useOneAtATime';
import { sendRating } from '../shared/sendRating';

const SUCCESS_MS = 1000;
const failed = 'Ocorreu um erro ao enviar as informações. Tente novamente.';
const noPosition =
  'Para enviar a avaliação, precisamos da sua localização. Permita o acesso a ela e tente novamente.';

type Params = NonNullable<EvaluationParams>;

/**
 * The pharmacy whose reported price is rated. One from the community has no name until the user's position is known.
 */
function usePricePharmacy({ source, locationId, locationName, communityItem }: Params) {
  const [hasPosition, setPosition] = useState(false);
  const isCommunity = source === 'Community';
  useEffect(() => {
    if (!isCommunity) return;
    // The pharmacy's name depends on this succeeding. A failure stays silent because `sendPrice`
    // asks for the position again and tells the user then.
    geoLocation().then(
      () => setPosition(true),
      () => undefined,
    );
  }, [isCommunity]);
  if (source === 'sendPrice') return { dsBeneficio: locationId ?? locationName ?? '' };
  if (!isCommunity || !hasPosition) return { dsBeneficio: '' };
  return {
    dsBeneficio: communityItem?.nome_farmacia ?? '',
    idPrecoAvaliacao: communityItem?.id_preco_avaliacao,
  };
}

/** Stars and a comment for an order, a health professional or a reported price. */
export function usePharmacyEvaluation(params: Params) {
  const { source, id = '', iu = '', drug_id = 0, evaluation } = params;
  const navigation = useNavigation();
  // A rating in the params sets the first stars: '4.7' would give 4, and a missing one gives NaN
  // and so 0.
  const [starCount, setStarCount] = useState(() => Math.trunc(Number(evaluation)) || 0);
  const [text, setText] = useState('');
  const [isSending, run] = useOneAtATime();
  const [isRated, setRated] = useState(false);
  const pharmacy = usePricePharmacy(params);

  const isLeft = useRef(false);
  useEffect(() => {
    // Set back here because React's strict mode runs the cleanup and then the effect again during
    // development, while the screen stays.
    isLeft.current = false;
    return () => {
      isLeft.current = true;
    };
  }, []);
  useEffect(() => {
    if (!isRated) return;
    const timer = setTimeout(() => navigation.goBack(), SUCCESS_MS);
    // Leaving before the time is up cancels the timer, which would otherwise go back one screen
    // too far.
    return () => clearTimeout(timer);
  }, [isRated, navigation]);

  const sendOrder = async () => {
    try {
      await sendRating(id, starCount, text, iu);
    } catch (cause) {
      // The message of a `Refusal` is shown to the user; another error gets the general text.
      const reason = cause instanceof Refusal && cause.message;
      if (!isLeft.current) showAlert('Saluvia', reason || 'Houve algum erro ao avaliar loja');
      return;
    }
    if (isLeft.current) return;
    showAlert('Saluvia', 'Obrigado pela colaboração!');
    navigation.goBack();
  };

  const sendProfessional = async () => {
    try {
      const { success, message } = await rateProfessional(id, iu, starCount, text);
      if (success) return setRated(true);
      showAlert(message?.title || 'Saluvia', message?.description || failed);
    } catch (cause) {
      tellFailure(cause);
    }
  };

  const sendPrice = async () => {
    const place = await request('location')
      .then(geoLocation)
      .catch(() => undefined);
    if (isLeft.current) return;
    if (!place) return showAlert('Saluvia', noPosition);
    const report = { ...pharmacy, tpHumor: starCount, comentario: text, drug_id };
    // Passes a function and not a value, so that `ratePrice` can notice the user leaving while it
    // runs. A rejection counts as not taken and ends in the same alert.
    const isTaken = await ratePrice(report, place, () => !isLeft.current).catch(() => false);
    if (isLeft.current) return;
    if (!isTaken) return showAlert('Saluvia', failed);
    showAlert('Saluvia', 'A comunidade Saluvia \n agradece sua colaboração.');
    if (source === 'SendPrice') navigation.navigate('Description');
    else navigation.goBack();
  };

  const send = () => {
    // 0 is the start value when nothing was chosen, so it is refused here, before a request is
    // made.
    if (starCount < 1 || starCount > 5) {
      return showAlert(
        'Espere um pouco!',
        'Por favor, escolha a quantidade de estrelas para fazer a avaliação\n',
      );
    }
    if (source === 'request') run(sendOrder);
    else if (source === 'appointment') run(sendProfessional);
    else run(sendPrice);
  };

  return { ...pharmacy, starCount, setStarCount, text, setText, isSending, isRated, send };
}
