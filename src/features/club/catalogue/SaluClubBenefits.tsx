/*
 * Shows one of four views, depending on what useClubBenefits reports: loading, the partners, a
 * failed load, or a form for choosing a state and city. The partners come with their banner
 * carousel as the grid's header, so both scroll together. The form writes the choice to the store
 * through the hook, and its button loads the partners again, which leads back to the first views.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { PresentationScreen } from '../../../components/dialogs/PresentationScreen';
import { HealthChatIllustration } from '../../../components/illustrations/HealthChatIllustration';
import { SelectField } from '../../../components/inputs/SelectField';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingComponent } from '../../../components/pages/LoadingComponent';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, View } from '../../../components/uiKit';
import type { ClubCityOption, ClubStateOption } from '../../../types/club';
import { ClubPartnerGrid } from './ClubPartnerGrid';
import { PetviraCarrosel } from './PetviraCarrosel';
import { useClubBenefits } from './useClubBenefits';

/** The partners at the user's place or, if there are none, a choice of places that have some. */
export function SaluClubBenefits() {
  const club = useClubBenefits();
  const { partnerData, onPressDetail, currState, cityObj } = club;
  // Comes first, so that the form doesn't appear while it is still unknown whether the place has
  // partners.
  if (club.loading) return <LoadingComponent />;
  if (partnerData.length) {
    return (
      <View flex={1} bg={appTheme.background_smooth}>
        <ClubPartnerGrid
          partnerData={partnerData}
          onPressDetail={onPressDetail}
          HeaderComponent={<PetviraCarrosel partnerData={partnerData} onPressDetail={onPressDetail} />}
        />
      </View>
    );
  }
  // An empty list doesn't count as a failure: hasFailed also requires that there is no list at
  // all, and an empty array is one. A place without partners therefore gets the form below.
  if (club.hasFailed) return <LoadFailed onRetry={club.getPartnersConfig} />;
  // Choosing another state sets the city to null in the hook, which disables the button again
  // until a city of the new state is picked.
  const isChosen = Boolean(currState && cityObj);
  // Picking a city loads nothing by itself; only the button does. While the states load or have
  // failed to, a spinner or a retry link replaces the first field, and the city field stays with
  // an empty list.
  return (
    <ScrollView flex={1} bg={appTheme.background_smooth} contentContainerStyle={styles.page}>
      <PresentationScreen
        isSvg
        Image={HealthChatIllustration}
        title="Nenhum parceiro SaluClube foi encontrado na sua região"
        description="Consulte as regiões disponíveis"
        textProps={{ center: true }}
        label={isChosen ? 'Ver parceiros' : 'Escolha um Estado e Cidade'}
        disable={!isChosen}
        onPress={club.getPartnersConfig}
      >
        <Text center bold mt="20px">
          Estados disponíveis
        </Text>
        {club.loadingState ? (
          <ActivityIndicator accessibilityLabel="Carregando" />
        ) : club.retryState ? (
          <UnderlineBtn btnLabel="Tentar de novo" onPress={club.retryState} />
        ) : (
          <SelectField
            {...picker}
            selected={currState?.value}
            placeholder="Selecione um Estado"
            list={club.stateList}
            onSelect={state => club.setCurrState(state as ClubStateOption)}
          />
        )}
        <Text center bold mt="20px">
          Cidades disponíveis
        </Text>
        <SelectField
          {...picker}
          selected={cityObj?.value}
          selectedText={cityObj?.name}
          placeholder="Selecione uma cidade"
          list={club.citiesList}
          onSelect={city => club.setCityObj(city as ClubCityOption)}
        />
      </PresentationScreen>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingVertical: 20 },
  picker: { marginTop: 0, borderWidth: 0, justifyContent: 'center' },
  choice: { fontSize: 20, textAlign: 'center' },
});
/**
 * Shared by both fields. It has to stay below styles, because it reads them as soon as the module
 * is evaluated.
 */
const picker = { style: styles.picker, fontStyle: styles.choice };
