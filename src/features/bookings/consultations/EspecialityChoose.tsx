/*
 * Shows one of three views from the state of `useEspecialityChoose`: loading, a notice that
 * nothing is offered, or the list to choose from. The button of the list starts the search, and
 * the hook opens the next screen when it succeeds.
 */
import { ConsultationIntroIllustration } from '../../../components/illustrations/ConsultationIntroIllustration';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import type { ScreenProps } from '../../../types/navigation';
import { ChoicePage } from '../parts/ChoicePage';
import { NothingOffered } from '../parts/NothingOffered';
import { useEspecialityChoose } from './useEspecialityChoose';

/** The first step to an online consultation: choosing its speciality. */
export function EspecialityChoose({ navigation }: ScreenProps<'EspecialityChoose'>) {
  const { isLoading, list, notice, speciality, setSpeciality, onChooseSpeciality } = useEspecialityChoose();
  if (isLoading) return <LoadingScreen />;
  // A failed load brings no notice, so it falls through to the page below with an empty list,
  // where the same button loads the specialities again.
  if (notice) {
    const title = 'Nenhuma especialidade disponível no momento';
    return <NothingOffered notice={notice} title={title} onBack={() => navigation.navigate('Home')} />;
  }
  return (
    <ChoicePage
      Image={ConsultationIntroIllustration}
      title="Consulte agora com os melhores profissionais da saúde"
      description="Agora na saluvia você tem acesso aos melhores profissionais para consulta médica por vídeoconferência!"
      description2="É só selecionar a especialidade e conhecer este benefício!"
      label="Buscar consultas"
      onPress={onChooseSpeciality}
      list={list}
      chosen={speciality}
      onChoose={setSpeciality}
    />
  );
}
