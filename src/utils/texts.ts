/** Texts that differ from their key; every other key is itself the text. */
const translation: Record<string, string> = {
  Privacidade: 'Desconto de Laboratório',
  ExplicacaoReceitaDigital:
    'A receita médica digital é uma prescrição médica emitida por um profissional de saúde, assinada digitalmente, com token e QR Code válidos. Normalmente emitida no formato PDF pelo profissional e enviada para o paciente por algum canal digital, como Whatsapp, E-mail, SMS, etc.',
  AvisoReceitaFisica:
    'Não se esqueça: para receitas físicas que precisem de retenção, além da foto, precisamos dela fisicamente.',
};

/** The application speaks Brazilian Portuguese only. */
export const i18n = {
  language: 'pt',
  // Asks for own keys only, because a plain object also inherits names such as 'constructor',
  // which would come back as a function instead of a text. 'Privacidade' gives 'Desconto de
  // Laboratório', while 'Ver' isn't in the table and comes back as it is.
  t: (key: string) => (Object.hasOwn(translation, key) ? translation[key] : key),
};

const appTexts = { share: 'Compartilhar' };

/**
 * `privacyTitle` is looked up once, while the module loads, so `translation` and `i18n` must stay
 * above this table: reading a `const` before its declaration throws. It shows the laboratory
 * discount's name and goes with the consent to share the CPF, unlike `privacyPolicyTitle`, which
 * names the privacy policy.
 */
const configTexts = {
  privacyTitle: i18n.t('Privacidade'),
  privacyDescription:
    'Compartilhar meu CPF com laboratórios para obter descontos nos meus medicamentos, entendendo que os laboratórios podem entrar em contato comigo após a compra.',
  emailNotificationTitle: 'Notificações por E-mail',
  emailNotificationDescription: 'Desejo receber promoções e benefícios e ofertas em medicamentos e produtos',
  emailTransactionalDescription: 'Desejo receber atualizações de pedidos e outras mensagens transacionais',
  externalNotificationTitle: 'Notificações Externas',
  externalNotificationDescription: 'Autorizo o envio de notificações via WhatsApp',
  whatsappPlaceholder: 'Número de telefone para o WhatsApp',
  termsOfUseTitle: 'Termos de Uso',
  termsOfUseDescription: 'Visualize os termos de uso do seu serviço Saluvia',
  privacyPolicyTitle: 'Política de Privacidade',
  privacyPolicyDescription: 'Visualize a política de privacidade do seu serviço Saluvia',
  requestRefundTermsOfUseTitle: 'Pedidos de Reembolso',
  requestRefundTermsOfUseDescription:
    'Visualize os termos de uso para pedidos de reembolso do seu serviço Saluvia',
  saveConfig: 'Salvar Configurações',
  viewPdf: 'Ver',
};

const descriptionTexts = {
  packageInserts: 'Bula',
  alerts: 'Alertas',
  governmentAlerts: 'Alertas da Anvisa',
  partnerInfo: 'Informações da farmácia',
};

const myProfile = {
  noCpfTitle: 'Atenção!',
  noCpfWarning:
    'Para ativação do seu benefício, precisamos que você complete o cadastro com as informações necessárias.',
};

/**
 * The title ends in a colon and announces reasons below it, so it makes sense only with their list
 * underneath.
 */
const prescriptionTexts = {
  problemPrescriptionTitle: 'Sua receita foi invalidada pelo(s) motivo(s) abaixo:',
};

/**
 * The shorthand makes each constant's name the key of its table, so renaming a constant here also
 * changes what users of `textTables` must write.
 */
export const textTables = { appTexts, configTexts, descriptionTexts, myProfile, prescriptionTexts };

/** Message that explains a suspended subsidy, one marked-up line each. */
export const subsidyInUseText = [
  'Seu acesso ao serviço foi temporariamente suspenso.',
  '[b]Motivo:[b]',
  'Você possui uma solicitação de pagamento pendente de ser concluída.',
  '[b]O que fazer:[b]',
  '- Acesse a seção "Subsídios" do aplicativo.',
  '- Conclua a ação pendente ou, caso já tenha realizado a ação, aguarde o processamento do lado da Saluvia.',
  '- Aguarde alguns minutos para que o serviço seja reativado automaticamente.',
  '[b]Em caso de dúvidas:[b]',
  '- Entre em contato com nossa equipe de suporte através do atendimento por whatsapp.',
];
