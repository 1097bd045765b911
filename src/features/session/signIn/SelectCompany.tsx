/*
 * Lets the user pick their employer from a searchable list before going on to sign-in or sign-up.
 * SelectCompanyHook holds the list, the choice and the visibility of both dialogs, and decides
 * where the button leads. This component shows that state and returns each press, choice or
 * closing to the hook.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { BtnGradientDefault } from '../../../components/buttons/BtnGradientDefault';
import { CustomAlert } from '../../../components/dialogs/CustomAlert';
import { PresentationScreen } from '../../../components/dialogs/PresentationScreen';
import { Icon } from '../../../components/Icon';
import { images } from '../../../components/images';
import { SearchNamesModal } from '../../../components/inputs/SearchNamesModal';
import { LoadingComponent } from '../../../components/pages/LoadingComponent';
import { appTheme, baseFonts, baseStyles } from '../../../components/theme';
import { Text as KitText, ScrollView } from '../../../components/uiKit';
import type { ScreenProps } from '../../../types/navigation';
import { formButton } from '../formButton';
import { SelectCompanyHook } from './SelectCompanyHook';

export function SelectCompany(props: ScreenProps<'SelectCompany'>) {
  const page = SelectCompanyHook(props);
  // Replaces the whole page, including the search and the alert, both while the list is loading
  // and during a partner sign-in. The choice survives because it is kept in the hook, and an alert
  // set during the sign-in shows once loading has ended.
  if (page.loading) return <LoadingComponent />;
  // The search is already open when the list arrives, so the field behind it serves to reopen it.
  // The button stays disabled until a company is chosen, which is why the hook's press handler can
  // count on one.
  return (
    <ScrollView style={baseStyles.bgWhite} contentContainerStyle={styles.page}>
      <PresentationScreen title="Escolha a sua empresa" Image={images.enterprise} withoutButton>
        <Text style={styles.label}>Selecione sua empresa:</Text>
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.field}
          onPress={() => page.setOpenSearch(true)}
        >
          <Text numberOfLines={1} style={[styles.name, !page.company && styles.placeholder]}>
            {page.companyName || 'Selecione uma empresa'}
          </Text>
          <Icon family="MaterialIcons" name="keyboard-arrow-down" size={24} color={appTheme.gray44} />
        </TouchableOpacity>
        <BtnGradientDefault
          btnLabel="Próximo"
          btnDisabled={!page.company}
          {...formButton}
          onPress={page.onPressButton}
        />
      </PresentationScreen>
      <CustomAlert title="Salu Informa" visible={page.customAlert.visible} onClose={page.onCloseCustomAlert}>
        <KitText center>{page.customAlert.message}</KitText>
      </CustomAlert>
      <SearchNamesModal
        openSearch={page.openSearch}
        onClose={page.onCloseSearch}
        onPress={page.onSearch}
        searchNames={page.list}
        itemName="ds_company_name"
        title="Pesquise sua empresa"
        placeholder="Pesquise sua empresa"
        emptyListText="Empresa não encontrada"
        helpText={() => 'Não encontrou sua empresa? Clique aqui'}
        outsideTerm={page.companyName}
        closeOnPressEnter={false}
      />
    </ScrollView>
  );
}

/**
 * The name takes the free width and is cut to one line, which leaves room for the arrow. The
 * placeholder style is applied after it, so its colour wins while no company is chosen.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 20 },
  label: { ...baseFonts.FONT_15_BOLD, color: appTheme.primary, marginTop: 10, marginBottom: 8 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: appTheme.grey20,
    borderRadius: 10,
  },
  name: { ...baseFonts.FONT_15_MEDIUM, flex: 1, color: appTheme.black },
  placeholder: { color: appTheme.dimGray },
});
