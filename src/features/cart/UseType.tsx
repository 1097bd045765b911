/*
 * Lists the cart's lines with a checkbox for personal use and finishes the purchase from there.
 * The marks are written straight to the cart slice, so there is no local copy to save at the end.
 * `finish` may put up to two stops before the order: a question if no line is marked, then a
 * warning if something needs refrigeration. All paths that place the order end in `order`, which
 * informs the parent and leaves the page.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GradientButton } from '../../components/buttons/GradientButton';
import { WarningModal } from '../../components/dialogs/WarningModal';
import { AppHeader } from '../../components/headers/AppHeader';
import { CheckMark } from '../../components/inputs/ComponentCheckbox';
import { appTheme } from '../../components/theme';
import { ScrollView, Text, TouchableOpacity, View } from '../../components/uiKit';
import { showAlert } from '../../platform/alert';
import { saveAcceptTerm } from '../../services/terms';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import { useOneAtATime } from '../../utils/useOneAtATime';
import { withoutGaps } from '../products/shared/productCardRules';

type Props = { onGoBack: () => void; onConfirm: () => void };

/** Asks which products are for the buyer's own use. The answers are stored in the cart's lines and sent with the order. */
export function UseType({ onGoBack, onConfirm }: Props) {
  const dispatch = useAppDispatch();
  // `cartDict` is not used for drawing; it is read because `setCart` is given both parts.
  const { cart, cartDict, refrigerationNeeded } = useAppSelector(state => state.cart);
  const [warnsOfCold, setWarnsOfCold] = useState(false);
  // Only the runner is taken; the busy flag is skipped because the button shows no loading state.
  const [, run] = useOneAtATime();

  // Flips one line by its position. The line is copied rather than changed, since state from the
  // store must not be mutated, and the other lines keep their identity. An unset `st_personal`
  // becomes true on the first press.
  const mark = (index: number) => {
    const marked = cart.map((line, place) =>
      place === index ? { ...line, st_personal: !line.st_personal } : line,
    );
    dispatch(CartActions.setCart({ cart: marked, cartDict }));
  };
  // Confirms before going back, so the parent starts the order while this page is still there.
  const order = () => {
    onConfirm();
    onGoBack();
  };
  // Opening the warning ends this step; the order then continues from the warning's "Entendi"
  // button.
  const warnOrOrder = () => (refrigerationNeeded ? setWarnsOfCold(true) : order());
  // With three lines and one marked, the question is skipped. With none marked, the buyer has to
  // confirm that first.
  const finish = () => {
    if (cart.some(line => line.st_personal)) return warnOrOrder();
    // `run` keeps a double tap from asking twice.
    run(async () => {
      // Turns the alert's buttons into a value that can be awaited. `run` thus stays busy until
      // the buyer answers, not just until the alert is on screen.
      const isConfirmed = await new Promise(answer =>
        showAlert('Saluvia', 'Você confirma que nenhum produto da lista é para seu uso pessoal?', [
          { text: 'Não', onPress: () => answer(false) },
          { text: 'Sim', onPress: () => answer(true) },
        ]),
      );
      // After "Não" nothing happens, and the buyer is back at the list to mark something.
      if (isConfirmed) warnOrOrder();
    });
  };

  return (
    <View flex={1} bg={appTheme.white}>
      <AppHeader back modal customText="Tipo de Uso" leftFunc={onGoBack} />
      <ScrollView contentContainerStyle={styles.page}>
        <Text bold>Marque abaixo os itens que são para seu uso pessoal</Text>
        <Text mediumTiny color={appTheme.dimGray} mt="10px" mb="20px">
          Fique tranquilo! Seus dados são privados e não serão compartilhados com a empresa e nem com
          terceiros
        </Text>
        {cart.map((line, index) => (
          <TouchableOpacity
            key={line.id}
            row
            accessibilityRole="checkbox"
            aria-checked={!!line.st_personal}
            onPress={() => mark(index)}
            style={styles.line}
          >
            <CheckMark checked={!!line.st_personal} />
            <Text flex={1}>{`${line.nm} ${withoutGaps(line.cc)}`}</Text>
          </TouchableOpacity>
        ))}
      </ScrollView>
      <GradientButton text="Finalizar compra" onPress={finish} style={styles.button} />
      <WarningModal
        open={warnsOfCold}
        size="65%"
        title="Temos um recado importante para você!"
        description={[
          'Você está comprando um ou mais medicamentos termolábeis!',
          '[b]Venho avisar que o mesmo deverá ser mantido refrigerado.[b]',
          'Caso a entrega seja em locker, pedimos que você retire em até 8 horas para que seu medicamento não perca a eficácia!',
        ]}
        onConfirmText="Entendi"
        onConfirm={() => {
          // Not awaited: the order goes ahead without waiting for the acceptance to be stored.
          saveAcceptTerm('allow_need_refrigeration', true);
          // "Voltar" does just this and keeps the buyer on the page; "Entendi" goes on to place
          // the order.
          setWarnsOfCold(false);
          order();
        }}
        onCancelText="Voltar"
        onCancel={() => setWarnsOfCold(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20 },
  line: { alignItems: 'center', gap: 12, paddingVertical: 10 },
  button: { margin: 20 },
});
