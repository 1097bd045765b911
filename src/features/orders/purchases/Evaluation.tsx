/*
 * Shows the stars and the comment of a rated order, and deletes the rating once the user has
 * confirmed. The press on the bin opens a question, whose "OK" starts the request through `run`.
 * Meanwhile `isErasing` puts a spinner in place of the bin, so it can't be pressed again. The
 * component keeps no copy of the rating: it disappears when the parent has reloaded the order.
 */
import { ActivityIndicator } from 'react-native';
import { TouchImage } from '../../../components/buttons/TouchImage';
import { Icon } from '../../../components/Icon';
import { images } from '../../../components/images';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import { showAlert } from '../../../platform/alert';
import { deleteEvaluation } from '../../../services/evaluations';
import { tellFailure } from '../../../services/replies';
import type { Order } from '../../../types/orders';
import { useOneAtATime } from '../../../utils/useOneAtATime';

type Props = { purchase: Order; onRefresh: () => void };

/** The user's rating of an order, with a button to delete it. */
export function Evaluation({ purchase, onRefresh }: Props) {
  const [isErasing, run] = useOneAtATime();
  // Fractions are cut off, not rounded: "4.7" gives 4. A missing or unreadable rate gives 0, and
  // no star is drawn.
  const stars = Math.trunc(Number(purchase.rate) || 0);
  const eraseComment = async () => {
    // The rating may be deleted although no answer came: the reloaded list shows it.
    await deleteEvaluation(purchase).catch(tellFailure);
    // Reached after a failure as well, because the rejection is already handled above.
    onRefresh();
  };
  // "Cancelar" has no handler, so it just closes the question and nothing is sent.
  const onPressEraseComment = () =>
    showAlert('Saluvia', 'Tem certeza que deseja excluir esta avaliação?', [
      { text: 'Cancelar', style: 'cancel' },
      { text: 'OK', onPress: () => run(eraseComment) },
    ]);
  return (
    <View row alignItems="center" gap={10}>
      <View flex={1}>
        <Text bold>Avaliação</Text>
        {!!purchase.comment && <Text mediumTiny>{purchase.comment}</Text>}
      </View>
      <View alignItems="center" gap={8}>
        <View
          row
          width={90}
          accessible
          accessibilityRole="image"
          accessibilityLabel={`${stars} de 5 estrelas`}
        >
          {Array.from({ length: Math.min(stars, 5) }, (_, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: one star is like the other
            <Icon key={place} family="FontAwesome" name="star" size={18} color={appTheme.black} />
          ))}
        </View>
        {isErasing ? (
          <ActivityIndicator size="small" accessibilityLabel="Carregando" />
        ) : (
          <TouchImage
            source={images.trash}
            accessibilityLabel="Excluir avaliação"
            onPress={onPressEraseComment}
          />
        )}
      </View>
    </View>
  );
}
