/*
 * Lets the user pick one person from the list that `getRefundDependents` loads, and hands that
 * person to `onPressNext`. The choice is kept as a position in the list, where position 0 is the
 * user, so the code relies on the order of the service's answer. Tapping a card goes through
 * `choose`, which may refuse, and the button goes through `goOn`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingComponent } from '../../../components/pages/LoadingComponent';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import { showAlert } from '../../../platform/alert';
import { getRefundDependents } from '../../../services/benefits';
import type { RefundPerson } from '../../../types/user';
import { isOn } from '../../../utils/amounts';
import { useLoad } from '../../../utils/useLoad';
import { PersonCard } from './PersonCard';

type Props = {
  title: string;
  buttonLabel?: string;
  onPressNext: (person: RefundPerson) => void;
};

/** Asks whom a medicine is for: the user, who is listed first, or a family member. */
export function ManageDependents({ title, buttonLabel = 'Anexar Comprovante', onPressNext }: Props) {
  const { value: people, hasFailed, reload } = useLoad(getRefundDependents);
  // The user is chosen from the start; undefined means that nobody is.
  const [chosen, setChosen] = useState<number | undefined>(0);

  // An empty list counts as a failure, because `choose` reads `people[0]`.
  if (hasFailed || people?.length === 0) return <LoadFailed onRetry={reload} />;
  if (!people) return <LoadingComponent />;

  const choose = (place: number) => {
    // The flag is read from the first person and applies to the whole list. If it is off, tapping
    // a dependent without `user_id` shows the alert and keeps the earlier choice; if it is on,
    // anyone can be chosen.
    if (!isOn(people[0].st_limit_refund_family_group) && !people[place].user_id) {
      showAlert(
        'Saluvia',
        'Usuário selecionado não possui uma conta ativa. Para solicitar o reembolso para este usuário, crie uma conta para ele.',
      );
    } else setChosen(place === chosen ? undefined : place);
  };
  const goOn = () => {
    if (chosen === undefined) showAlert('Saluvia', 'Selecione o usuário que será reembolsado');
    else onPressNext(people[chosen]);
  };

  return (
    <View flex={1} bg={appTheme.background}>
      <ScrollView flex={1} contentContainerStyle={styles.list}>
        <Text bold big color={appTheme.blue148} accessibilityRole="header">
          {title}
        </Text>
        <View gap={15} accessibilityRole="radiogroup">
          {people.map((person, place) => (
            <PersonCard
              key={person.employee_id}
              person={person}
              isUser={place === 0}
              isChosen={place === chosen}
              onPress={() => choose(place)}
            />
          ))}
        </View>
      </ScrollView>
      <View bg={appTheme.white} px="20px" pb="20px">
        <GradientButton text={buttonLabel} onPress={goOn} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ list: { padding: 20, gap: 20 } });
