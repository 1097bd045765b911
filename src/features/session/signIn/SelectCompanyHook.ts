/*
 * Loads the companies, keeps the chosen one and decides how its employee continues. A company
 * without integrated login leads to the sign-up form. With it, the user is first told about the
 * integrated login, unless they came through the business route; then the partner's OpenID sign-in
 * starts if the company belongs to the supported group, and otherwise the form opens. A successful
 * partner sign-in is exchanged for a grant, which starts the session.
 */
import { jwtDecode } from 'jwt-decode';
import { useEffect, useEffectEvent, useState } from 'react';
import { showAlert } from '../../../platform/alert';
import { signInWithOpenId } from '../../../platform/openId';
import { runAlone } from '../../../services/changes';
import { getCompanyActivationTypes, logPartnerIdentity } from '../../../services/companies';
import { inSession } from '../../../services/session';
import { ENTERING, enterFederated, federatedGrant, startSession } from '../../../services/signIn';
import type { CompanyActivationType } from '../../../types/company';
import type { ScreenProps } from '../../../types/navigation';
import { isOn } from '../../../utils/amounts';
import { useRootNavigation } from '../../../utils/useNavigation';
import { useOneAtATime } from '../../../utils/useOneAtATime';

type Claims = { email?: string };

const hiddenAlert = { visible: false, message: '', type: '' };

/**
 * The type decides what closing the alert does: an error is only hidden, while a message also
 * continues to the sign-in or the form.
 */
const partnerFailure = {
  visible: true,
  type: 'error',
  message:
    'Infelizmente, encontramos um problema ao tentar fazer login com a sua empresa. Por favor, tente novamente. Se o problema persistir, entre em contato com nosso suporte.',
};

const integratedLogin = {
  visible: true,
  type: 'message',
  message: 'Detectamos que sua empresa oferece um login integrado e mais seguro. Vamos te levar para lá!',
};

export function SelectCompanyHook({ navigation, route }: ScreenProps<'SelectCompany'>) {
  const root = useRootNavigation();
  const [list, setList] = useState<CompanyActivationType[]>([]);
  const [isSigningIn, run] = useOneAtATime();
  const [company, setCompany] = useState<CompanyActivationType>();
  const [openSearch, setOpenSearch] = useState(true);
  const [customAlert, setCustomAlert] = useState(hiddenAlert);

  const load = useEffectEvent(async () => {
    const companies = await getCompanyActivationTypes();
    // An empty list counts as a failure and is never stored. The focus is checked because the user
    // may have left during the request, and going back would then close a different screen.
    if (companies.length) setList(companies);
    else if (navigation.isFocused()) {
      showAlert('Saluvia', 'Ocorreu um erro ao listar empresas. Tente novamente mais tarde');
      navigation.goBack();
    }
  });
  useEffect(() => {
    load();
  }, []);

  const onSearch = (_name: string, record?: object) => {
    // Called without a record, this clears the choice, which disables the button again.
    setCompany(record as CompanyActivationType);
    setOpenSearch(false);
  };

  // Goes through the root navigation, because this screen may have been replaced by the time the
  // form is opened.
  const navigateReset = () =>
    enterFederated(({ name, email }) => root.navigate('CreateAccount', { nm: name, em: email, company }));

  const handleOrbisantLogin = async ({ email }: Claims, token?: string) => {
    // The e-mail comes from the ID token's claims and the token is the provider's access token; a
    // grant needs both.
    if (!email || !token) {
      return showAlert(
        'Saluvia',
        'Não conseguimos ter acesso aos dados necessários para realizar cadastro/login.',
      );
    }
    const federated_issuer = company?.nm_company_config ?? '';
    const grant = await federatedGrant({ user_id: email, token, federated_issuer });
    // The user enters the app only if the session has started.
    if (await startSession(grant)) await runAlone(ENTERING, navigateReset);
  };

  /** Signs in through the company's own provider, which the marketplace trusts. */
  const handleOrbisantAuthOpenId = () =>
    run(async () => {
      try {
        const { idToken = '', accessToken } = await inSession(signInWithOpenId());
        const claims = jwtDecode<Claims>(idToken);
        // Awaited inside the try, so if this call fails, the sign-in stops and the partner alert
        // is shown.
        await logPartnerIdentity(claims);
        await handleOrbisantLogin(claims, accessToken);
      } catch (error) {
        // The error may hold a request with the provider's token: log only its message.
        console.log('SelectCompany', (error as Error).message);
        if (navigation.isFocused()) setCustomAlert(partnerFailure);
        // Signing out the previous user has replaced this screen, so that only an alert is visible.
        else showAlert('Salu Informa', partnerFailure.message);
      }
    });

  const hasPartnerSignIn = company?.nm_group_company_config === 'orbisant';

  // Passes on the parameters this screen was opened with and adds the company last, so the choice
  // made here wins.
  const openForm = () => navigation.navigate('CreateAccount', { ...route.params, company });

  const onPressButton = () => {
    const isIntegrated = isOn(company?.st_authentication_integration);
    // With integrated login and any social value other than "business", only the notice appears;
    // closing it takes the next step. With "business" the notice is skipped.
    if (isIntegrated && route.params?.social !== 'business') setCustomAlert(integratedLogin);
    else if (isIntegrated && hasPartnerSignIn) handleOrbisantAuthOpenId();
    else openForm();
  };

  const onCloseCustomAlert = () => {
    if (customAlert.type === 'message') {
      if (hasPartnerSignIn) handleOrbisantAuthOpenId();
      // No other provider is supported: employees of those companies fill in the form.
      else openForm();
    }
    setCustomAlert(hiddenAlert);
  };

  // The list doubles as the sign that loading is over: it is empty until companies have arrived.
  return {
    loading: !list.length || isSigningIn,
    list,
    openSearch,
    setOpenSearch,
    onCloseSearch: () => setOpenSearch(false),
    onSearch,
    companyName: company?.ds_company_name ?? '',
    company,
    onPressButton,
    customAlert,
    onCloseCustomAlert,
  };
}
