import { PresentationScreen } from '../../../components/dialogs/PresentationScreen';
import { ConsultationIntroIllustration } from '../../../components/illustrations/ConsultationIntroIllustration';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { ScrollView } from '../../../components/uiKit';
import type { ScreenProps } from '../../../types/navigation';
import { HealthItemPicker } from '../parts/HealthItemPicker';
import { NothingOffered } from '../parts/NothingOffered';
import { useEspecialityChoose } from './useEspecialityChoose';

/** The first step to an online consultation: its speciality. */
export function EspecialityChoose({ navigation }: ScreenProps<'EspecialityChoose'>) {
  const { isLoading, list, notice, speciality, setSpeciality, onChooseSpeciality } = useEspecialityChoose();
  if (isLoading) return <LoadingScreen />;
  if (notice) {
    const title = 'Nenhuma especialidade disponível no momento';
    return <NothingOffered notice={notice} title={title} onBack={() => navigation.navigate('Home')} />;
  }
  return (
    <ScrollView flex={1} bg={appTheme.white} contentContainerStyle={{ flexGrow: 1, paddingVertical: 20 }}>
      <PresentationScreen
        isSvg
        Image={ConsultationIntroIllustration}
        title="Consulte agora com os melhores profissionais da saúde"
        description="Agora na saluvia você tem acesso aos melhores profissionais para consulta médica por vídeoconferência!"
        textProps={{ center: true }}
        description2="É só selecionar a especialidade e conhecer este benefício!"
        label="Buscar consultas"
        onPress={onChooseSpeciality}
      >
        {list.length > 0 && (
          <HealthItemPicker
            list={list}
            selected={speciality?.name ?? null}
            placeholder="Selecione"
            onSelect={setSpeciality}
          />
        )}
      </PresentationScreen>
    </ScrollView>
  );
}
