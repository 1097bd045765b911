/*
 * Serves exams and vaccines with the same steps: `useItemChoice` supplies the state, and
 * `offerKinds` the texts and picture for the kind. The checks run in order, and the first that
 * applies decides the view.
 */
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import type { OfferKind } from '../../../types/bookings';
import { useNavigation } from '../../../utils/useNavigation';
import { ChooseLocation } from '../../places/shared/ChooseLocation';
import { ChoicePage } from '../parts/ChoicePage';
import { NothingOffered } from '../parts/NothingOffered';
import { offerKinds } from './offerKinds';
import { useItemChoice } from './useItemChoice';

/** The first step of booking an exam or a vaccine: choosing which one. */
export function ItemChoice({ kind }: { kind: OfferKind }) {
  const navigation = useNavigation();
  const { isAddressMissing, isLoading, list, notice, chosen, setPicked, search } = useItemChoice(kind);
  // `search` here is the text of the button, renamed because the hook's `search` is the action
  // behind it.
  const { Picture, title, description, description2, search: label, nothing } = offerKinds[kind];
  const goHome = () => navigation.navigate('Home');

  // Comes before loading and notice, so neither can hide the request for an address. Going back
  // from it leaves for the home screen.
  if (isAddressMissing)
    return <ChooseLocation modal open exam={kind === 'exam'} vaccine={kind === 'vaccine'} back={goHome} />;
  if (isLoading) return <LoadingScreen />;
  if (notice) return <NothingOffered notice={notice} title={nothing} onBack={goHome} />;
  return (
    <ChoicePage
      Image={Picture}
      title={title}
      description={description}
      description2={description2}
      label={label}
      onPress={search}
      list={list}
      chosen={chosen}
      onChoose={setPicked}
    />
  );
}
