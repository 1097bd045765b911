type Company = {
  id: number;
  ds_company_name: string;
  nm_company_config?: string;
  nm_group_company_config?: string;
  st_authentication_integration: number;
  st_health_information_on_activation: number;
  config?: Record<string, string | number>;
};

/** Partner companies that people choose at sign-up, with what their sign-up form asks for. */
export const companies: Company[] = [
  {
    id: 10,
    ds_company_name: 'Grupo Vale Sereno',
    nm_company_config: 'valesereno',
    nm_group_company_config: 'valesereno',
    st_authentication_integration: 0,
    st_health_information_on_activation: 0,
    config: {
      ds_logo_url: '/files/logos/vale-sereno.png',
      st_activation_custom_code: 1,
      nm_activation_custom_code: 'Matrícula',
      ds_activation_custom_code: 'Informe sua matrícula:',
      nu_length_mask: 8,
      ds_char_mask: '0',
    },
  },
  {
    id: 11,
    ds_company_name: 'Orbisant Seguros',
    nm_company_config: 'orbisant',
    nm_group_company_config: 'orbisant',
    st_authentication_integration: 1,
    st_health_information_on_activation: 0,
    config: { ds_logo_url: '/files/logos/orbisant.png' },
  },
  {
    id: 12,
    ds_company_name: 'Hospital Campo Claro',
    nm_company_config: 'campoclaro',
    nm_group_company_config: 'campoclaro',
    st_authentication_integration: 0,
    st_health_information_on_activation: 1,
    config: {
      ds_logo_url: '/files/logos/campo-claro.png',
      st_get_company_name: 1,
      ds_field_email: 'Informe seu e-mail corporativo:',
      nm_field_email: 'nome@campoclaro.com.br',
      st_activation_custom_code: 1,
      nm_activation_custom_code: 'E-mail',
      ds_activation_custom_code: 'Informe seu e-mail corporativo:',
    },
  },
  // Without a `config`, a member of the public gets the plain sign-up form.
  {
    id: 13,
    ds_company_name: 'Não tenho empresa parceira',
    st_authentication_integration: 0,
    st_health_information_on_activation: 0,
  },
];

/** Company ids of registered employees who have no account yet, by CPF. */
export const seedEmployees = (): Record<string, number> => ({ '57483912600': 10, '91827364564': 12 });

/** Readable codes with which two users invite others, by user id. */
export const indicationCodes: Record<number, string> = { 101: 'HELENA', 102: 'RAFAEL' };
