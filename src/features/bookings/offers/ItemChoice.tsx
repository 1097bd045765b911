import { PresentationScreen } from '../../../components/dialogs/PresentationScreen';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { ScrollView } from '../../../components/uiKit';
import type { OfferKind } from '../../../types/bookings';
import { useNavigation } from '../../../utils/useNavigation';
import { ChooseLocation } from '../../places/shared/ChooseLocation';
import { HealthItemPicker } from '../parts/HealthItemPicker';
import { NothingOffered } from '../parts/NothingOffered';
import { offerKinds } from './offerKinds';
import { useItemChoice } from './useItemChoice';

/** The first step to an exam or a vaccine: which one. */
export function ItemChoice({ kind }: { kind: OfferKind }) {
  const navigation = useNavigation();
  const { isAddressMissing, isLoading, list, notice, chosen, setPicked, search } = useItemChoice(kind);
  const { Picture, title, description, description2, search: label, nothing } = offerKinds[kind];
  const goHome = () => navigation.navigate('Home');

  if (isAddressMissing)
    return <ChooseLocation modal open exam={kind === 'exam'} vaccine={kind === 'vaccine'} back={goHome} />;
  if (isLoading) return <LoadingScreen />;
  if (notice) return <NothingOffered notice={notice} title={nothing} onBack={goHome} />;
  return (
    <ScrollView flex={1} bg={appTheme.white} contentContainerStyle={{ flexGrow: 1, paddingVertical: 20 }}>
      <PresentationScreen
        isSvg
        Image={Picture}
        title={title}
        description={description}
        textProps={{ center: true }}
        description2={description2}
        label={label}
        onPress={search}
      >
        {list.length > 0 && (
          <HealthItemPicker
            list={list}
            selected={chosen?.name ?? null}
            placeholder="Selecione"
            onSelect={setPicked}
          />
        )}
      </PresentationScreen>
    </ScrollView>
  );
}
