import { PresentationScreen } from '../../../components/dialogs/PresentationScreen';
import { ConsultationIntroIllustration } from '../../../components/illustrations/ConsultationIntroIllustration';
import { PersonIllustration } from '../../../components/illustrations/PersonIllustration';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { ScrollView } from '../../../components/uiKit';
import type { ScreenProps } from '../../../types/navigation';
import { HealthItemPicker } from '../parts/HealthItemPicker';
import { useEspecialityChoose } from './useEspecialityChoose';

/** The first step to an online consultation: its speciality. */
export function EspecialityChoose({ navigation }: ScreenProps<'EspecialityChoose'>) {
  const { isLoading, list, notice, speciality, setSpeciality, onChooseSpeciality } = useEspecialityChoose();
  if (isLoading) return <LoadingScreen />;
  return (
    <ScrollView flex={1} bg={appTheme.white} contentContainerStyle={{ flexGrow: 1, padding: 20 }}>
      {notice ? (
        <PresentationScreen
          isSvg
          Image={PersonIllustration}
          title={notice.title ?? 'Nenhuma especialidade disponível no momento'}
          description={notice.description}
          textProps={{ center: true }}
          label="Voltar"
          onPress={() => navigation.navigate('Home')}
        />
      ) : (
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
          <HealthItemPicker
            list={list}
            selected={speciality?.name ?? null}
            placeholder="Selecione"
            onSelect={setSpeciality}
          />
        </PresentationScreen>
      )}
    </ScrollView>
  );
}
