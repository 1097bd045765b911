/*
 * Fills the shared `PartnerDialog` with one field, which opens a search over the companies that
 * `useLoad` fetches. The picked entry is kept in `company`, and the main button turns it into a
 * lead that goes out through `send` of `useLead`. Whoever doesn't find their company is handed
 * back to the parent by `openCompanyNotFound`, which shows another dialog in place of this one.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '../../../components/Icon';
import { images } from '../../../components/images';
import { SearchNamesModal } from '../../../components/inputs/SearchNamesModal';
import { appTheme, baseColors } from '../../../components/theme';
import { Image, Text, TouchableOpacity } from '../../../components/uiKit';
import { showAlert } from '../../../platform/alert';
import { type CompanySearchEntry, searchCompanies, sendActivationLead } from '../../../services/partnerLeads';
import { useLoad } from '../../../utils/useLoad';
import { PartnerDialog } from './PartnerDialog';
import { useLead } from './useLead';

type Props = {
  isOpen: boolean;
  onClose: () => void;
  userId: string;
  /** Called if the user doesn't find their company. */
  openCompanyNotFound: () => void;
};

/** Lets the user name the partner company that they belong to, so that it can register them. */
export function AlreadyPartner({ isOpen, onClose, userId, openCompanyNotFound }: Props) {
  // While the dialog is closed, the loader answers with an empty list and doesn't call
  // `searchCompanies`, so the parent screen can keep this component mounted without causing a
  // request.
  const {
    value: companies,
    isLoading,
    hasFailed,
  } = useLoad(async () => (isOpen ? await searchCompanies() : []), isOpen);
  // The choice outlives a closing of the dialog as long as the parent keeps the component mounted,
  // so the field still shows it on the next opening.
  const [company, setCompany] = useState<CompanySearchEntry>();
  const [openSearch, setOpenSearch] = useState(false);
  const { isSending, send } = useLead(
    {
      refusalTitle: 'Espere um pouco!',
      thanks:
        'Vamos entrar em contato com o responsável por benefícios da sua empresa ou plano.\n\nNossa equipe estará trabalhando para garantir seu benefício o mais rápido possível!',
    },
    onClose,
  );

  // Only the entry counts, because the lead needs its id. When the search reports a name without
  // an entry, `company` becomes undefined: the field shows its placeholder again and the main
  // button asks for a choice.
  const onSearch = (_name: string, entry?: CompanySearchEntry) => {
    setCompany(entry);
    setOpenSearch(false);
  };

  // The search has to be closed here as well, since its state belongs to this component and would
  // otherwise still be open when the dialog is shown again.
  const onPressHelpText = () => {
    setOpenSearch(false);
    openCompanyNotFound();
  };

  // Without a chosen company the press ends in an alert and `send` isn't reached. Otherwise the
  // lead carries both the id and the name of the entry.
  const onPressButton = () => {
    if (!company) return showAlert('Espere um pouco!', 'Selecione uma empresa ou plano para confirmar');
    const { id, company_name } = company;
    send(() => sendActivationLead({ user_id: userId, company_name, company_id: id }));
  };

  return (
    <PartnerDialog
      isOpen={isOpen}
      onClose={onClose}
      // While the dialog closes, the form stays visible.
      loading={isOpen && isLoading}
      picture={<Image source={images.worker} size={130} alignSelf="center" resizeMode="contain" />}
      title="Sua empresa ou plano já possui"
      brand="Saluvia!"
      text="Para que você possa adquirir seu beneficio Saluvia, informe a empresa ou plano que você está vinculad@!"
      label="Nome da empresa:"
      buttonText="Quero meu benefício"
      isSending={isSending}
      onPressButton={onPressButton}
    >
      <TouchableOpacity row style={styles.field} onPress={() => setOpenSearch(true)}>
        <Text numberOfLines={1} flex={1} color={company ? appTheme.black : appTheme.dimGray}>
          {company?.company_name ?? 'Nome da empresa'}
        </Text>
        <Icon family="MaterialIcons" name="keyboard-arrow-down" size={25} color={appTheme.gray44} />
      </TouchableOpacity>
      <SearchNamesModal
        openSearch={openSearch}
        onClose={() => setOpenSearch(false)}
        onPress={onSearch}
        searchNames={companies}
        itemName="company_name"
        title="Pesquise sua empresa"
        placeholder="Pesquise sua empresa"
        emptyListText={
          hasFailed ? 'Não foi possível carregar as empresas. Tente mais tarde.' : 'Empresa não encontrada'
        }
        helpText={() => 'Não encontrou sua empresa? Clique aqui'}
        onPressHelpText={onPressHelpText}
        outsideTerm={company?.company_name}
        closeOnPressEnter={false}
      />
    </PartnerDialog>
  );
}

const styles = StyleSheet.create({
  field: {
    marginBottom: 16,
    padding: 15,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: baseColors.GREY_LIGHTEN_4,
    alignItems: 'center',
  },
});
