/**
 * Holds the Portuguese texts for creating an account, inviting colleagues and erasing an account.
 * Most are constants; those that need a value are functions that insert it unchanged, so callers
 * format it first.
 */
export const createAccountTexts = {
  indicationText: 'Possui um código de indicação? Acesse aqui',
  // The name goes in as it comes: "Ana" gives "Indicado por Ana", and an empty name leaves the
  // text ending in a space.
  indicatedBy: (name: string) => `Indicado por ${name}`,
  createAccount: 'Criar conta',
};

/**
 * Amounts must arrive with their currency sign, such as "R$ 10,00", because the sentence adds
 * none.
 */
export const invitationTexts = {
  title: 'Ganhar desconto no app nunca foi tão fácil!',
  /** Both amounts as money texts. */
  description1: (couponValue: string, minimumPurchase: string) =>
    `Você ganha um cupom de desconto de ${couponValue} para compras acima de ${minimumPurchase} ao indicar um amigo de sua empresa na Saluvia!`,
  description2: 'Compartilhe com seu colega e espere ele finalizar o cadastro, você ganhará seu desconto!',
};

/** "[b]" marks the bold pieces. */
export const MyProfileTexts = {
  eraseAccountTitle: 'Deseja excluir sua conta?',
  eraseAccountDescription: [
    'Sua conta será [b]excluída permanentemente[b], seu perfil e detalhes vinculados a ele, como o histórico de compras, dados pessoais, informações de saúde, entre outros, serão apagados ao confirmar essa ação.',
    'Se mudar de ideia, um novo cadastro deverá ser criado de forma a coletar novamente todas as informações supracitadas, exceto o histórico de compras que não poderá ser recuperado.',
  ],
};
