/** Texts of alerts that more than one feature shows. */
export const ErrorAlert = { title: 'Saluvia' };

/**
 * Holds the message alone; the alert's title is kept apart, in `ErrorAlert`.
 */
export const BulaError = { loadBulaError: 'Não foi possível carregar a bula deste produto' };

/**
 * Loading and sending feedback have separate messages, so that a failed vote isn't reported as a
 * missing FAQ.
 */
export const FaqError = {
  loadFaqError:
    'Não foi possível carregar a FAQ. Por favor, verifique sua conexão com a internet ou entre em contato com nosso suporte',
  feedbackError:
    'Ocorreu um erro ao tentar registrar seu feedback. Por favor, verifique sua conexão com a internet ou tente novamente mais tarde',
};

export const MyProfileError = {
  eraseAccountError:
    'Não foi possível apagar sua conta. Por favor, verifique sua internet ou entre em contato com o nosso suporte',
};
