/*
 * Connects one cart line to the subsidy switch and, where needed, to a list of people. The line
 * comes in as a prop, and changes go out as cart actions that name it by `index`, so `index` must
 * be its position in the store's cart. The colour is derived from the same values as the question.
 */
import { SelectField } from '../../components/inputs/SelectField';
import { appTheme } from '../../components/theme';
import { Text, View } from '../../components/uiKit';
import { useAppDispatch, useAppSelector } from '../../store';
import { Creators as CartActions } from '../../store/cart';
import type { CartItem } from '../../types/cart';
import type { Numeric } from '../../types/values';
import { isOn } from '../../utils/amounts';
import { RefundControlView } from './shared/RefundControlView';

/** Switches the subsidy of a line on and off, and asks for whom the product is. Red as long as that is missing. */
export function RefundControl({ item, index }: { item: CartItem; index: number }) {
  const dispatch = useAppDispatch();
  // Supplies both the condition for asking and the options of the list.
  const people = useAppSelector(state => state.refund.refund_people);
  const hasFamilyLimit = useAppSelector(state => isOn(state.store.st_limit_refund_family_group));
  const isUsed = isOn(item.using_st_refund);
  // With fewer than two people there is nobody to choose between, and without the family limit the
  // question does not arise. All three conditions are needed.
  const asksWho = isUsed && people.length >= 2 && hasFamilyLimit;

  // Grey when the subsidy is off, whoever was chosen before. When it is on with two people and the
  // family limit, the line is red until `employee_id` is set, then takes the background colour.
  const color = !isUsed
    ? appTheme.gray89
    : asksWho && !item.employee_id
      ? appTheme.smoothRedOrange
      : appTheme.background;
  return (
    <RefundControlView
      enabled={isUsed}
      changeValue={() => dispatch(CartActions.setUseRefund(index))}
      color={color}
    >
      {asksWho && (
        <View row alignItems="center" gap={10}>
          <Text bold size={11}>
            Para:
          </Text>
          <View flex={1}>
            <SelectField<Numeric>
              selected={item.employee_id}
              selectedText={item.employee_name ?? undefined}
              placeholder="Selecione o destinatário deste produto"
              list={people.map(({ user_name, employee_id }) => ({ name: user_name, value: employee_id }))}
              onSelect={({ name = '', value }) =>
                dispatch(CartActions.setRefundPerson(index, { name, value }))
              }
              fontStyle={{ fontSize: 11 }}
              icon="keyboard-arrow-down"
            />
          </View>
        </View>
      )}
    </RefundControlView>
  );
}
