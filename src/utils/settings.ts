/**
 * Every build-time setting, under its configuration key. A build sets one with the environment variable
 * `EXPO_PUBLIC_<KEY>`; the names must be written out in full here, because the bundler replaces them.
 *
 * The defaults point to the local services and contain only dummy credentials, which begin with "local" or consist of
 * zeros: a production build fails if it finds one (`app.config.ts`). This module imports nothing, so that the local
 * services can read the same values.
 */
const origin =
  process.env.EXPO_PUBLIC_SERVICES_ORIGIN ??
  (typeof document === 'undefined' ? 'http://localhost:8090' : document.location.origin);

/** Public pictures and documents of the marketplace. */
const imageHost = process.env.EXPO_PUBLIC_IMAGE_HOST ?? `${origin}/files`;

export const settings = {
  /** "true" in production builds; any other value marks the headers and uses the test environments. */
  PRODUCTION: process.env.EXPO_PUBLIC_PRODUCTION ?? 'false',

  // Base addresses of the marketplace's services.
  API: process.env.EXPO_PUBLIC_API ?? `${origin}/api`,
  APIV2: process.env.EXPO_PUBLIC_APIV2 ?? `${origin}/apiv2`,
  APIV3: process.env.EXPO_PUBLIC_APIV3 ?? `${origin}/apiv3`,
  B2B: process.env.EXPO_PUBLIC_B2B ?? `${origin}/b2b`,
  DRUGSTORE_API: process.env.EXPO_PUBLIC_DRUGSTORE_API ?? `${origin}/drugstore`,
  SLQ_API: process.env.EXPO_PUBLIC_SLQ_API ?? `${origin}/slq`,
  SVQ_API: process.env.EXPO_PUBLIC_SVQ_API ?? `${origin}/svq`,
  SPQ_API: process.env.EXPO_PUBLIC_SPQ_API ?? `${origin}/spq`,
  SCQ_API: process.env.EXPO_PUBLIC_SCQ_API ?? `${origin}/scq`,
  SALU_API: process.env.EXPO_PUBLIC_SALU_API ?? `${origin}/salu`,
  SALU_CLUBE_API: process.env.EXPO_PUBLIC_SALU_CLUBE_API ?? `${origin}/saluclube`,
  GATEWAYS_API: process.env.EXPO_PUBLIC_GATEWAYS_API ?? `${origin}/gateways`,
  CHAT_API: process.env.EXPO_PUBLIC_CHAT_API ?? `${origin}/chat`,
  /** Socket.IO server that receives the usage events. */
  TRACKING_SOCKET: process.env.EXPO_PUBLIC_TRACKING_SOCKET ?? origin,

  // Base addresses of outside services.
  LOOP_BOX_API: process.env.EXPO_PUBLIC_LOOP_BOX_API ?? `${origin}/loopbox`,
  IUGU_API: process.env.EXPO_PUBLIC_IUGU_API ?? `${origin}/iugu`,
  GOOGLE_PLACES_API: process.env.EXPO_PUBLIC_GOOGLE_PLACES_API ?? `${origin}/places`,
  CLARIFAI_API: process.env.EXPO_PUBLIC_CLARIFAI_API ?? `${origin}/clarifai`,

  // Sign-in.
  /** Client secret of the sign-in grants: 5 digits. */
  CLIENT_SECRET: process.env.EXPO_PUBLIC_CLIENT_SECRET ?? '00000',
  /** 40 characters that precede the password in its digest. */
  PASSWORD_SALT: process.env.EXPO_PUBLIC_PASSWORD_SALT ?? 'local-services-only-password-salt-000000',
  /** Token of the few requests sent before the user has signed in. */
  ANONYMOUS_ACCESS_TOKEN: process.env.EXPO_PUBLIC_ANONYMOUS_ACCESS_TOKEN ?? 'local.anonymous.token',
  GOOGLE_WEB_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ?? 'local-google-web-client',
  GOOGLE_IOS_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID ?? 'local.apps.googleusercontent.com',
  /** The partner company's OpenID provider. */
  PARTNER_OPEN_ID_ISSUER: process.env.EXPO_PUBLIC_PARTNER_OPEN_ID_ISSUER ?? `${origin}/openid`,
  PARTNER_OPEN_ID_CLIENT_ID: process.env.EXPO_PUBLIC_PARTNER_OPEN_ID_CLIENT_ID ?? 'local-saluvia',
  ORBISANT_OPEN_ID_SECRET: process.env.EXPO_PUBLIC_ORBISANT_OPEN_ID_SECRET ?? 'local-open-id-secret',

  // Keys of other services.
  GOOGLE_PLACES_KEY: process.env.EXPO_PUBLIC_GOOGLE_PLACES_KEY ?? 'local-places-key',
  /** 64 hexadecimal digits, sent with postcode and position look-ups. */
  ADDRESS_LOOKUP_KEY: process.env.EXPO_PUBLIC_ADDRESS_LOOKUP_KEY ?? '0'.repeat(64),
  /** Key of the card gateway: 32 hexadecimal digits. */
  IUGU_API_KEY: process.env.EXPO_PUBLIC_IUGU_API_KEY ?? '0'.repeat(32),
  /** Image recognition: its key and model version have 32 hexadecimal digits. */
  CLARIFAI_KEY: process.env.EXPO_PUBLIC_CLARIFAI_KEY ?? '0'.repeat(32),
  CLARIFAI_USER_ID: process.env.EXPO_PUBLIC_CLARIFAI_USER_ID ?? 'local-account',
  CLARIFAI_APP_ID: process.env.EXPO_PUBLIC_CLARIFAI_APP_ID ?? 'local-application',
  CLARIFAI_MODEL_VERSION: process.env.EXPO_PUBLIC_CLARIFAI_MODEL_VERSION ?? '0'.repeat(32),
  LOOP_BOX_AUTHORIZATION: process.env.EXPO_PUBLIC_LOOP_BOX_AUTHORIZATION ?? 'local-locker-log-token',

  /** Contact for pharmacies that want to sell through the application. */
  PARTNERSHIPS_EMAIL: process.env.EXPO_PUBLIC_PARTNERSHIPS_EMAIL ?? 'local.parcerias@saluvia.test',
  PARTNERSHIPS_WHATSAPP: process.env.EXPO_PUBLIC_PARTNERSHIPS_WHATSAPP ?? '(00) 00000-0000',

  /** Contact of the research partner that offers the free treatments. The WhatsApp number has digits only. */
  RESEARCH_PARTNER_WHATSAPP: process.env.EXPO_PUBLIC_RESEARCH_PARTNER_WHATSAPP ?? '0000000000000',
  RESEARCH_PARTNER_PHONE: process.env.EXPO_PUBLIC_RESEARCH_PARTNER_PHONE ?? '(00) 00000-0000',
  RESEARCH_PARTNER_EMAIL: process.env.EXPO_PUBLIC_RESEARCH_PARTNER_EMAIL ?? 'local.estudos@longeva.test',
  RESEARCH_PARTNER_LOGO_URL:
    process.env.EXPO_PUBLIC_RESEARCH_PARTNER_LOGO_URL ?? `${imageHost}/longeva-logo.png`,

  /** The company whose employees may only pick up their orders. */
  PICKUP_ONLY_COMPANY_ID: process.env.EXPO_PUBLIC_PICKUP_ONLY_COMPANY_ID ?? '166',

  /** Accounts of this partner or company are for demonstrations and can't buy. Without an id there are none. */
  DEMONSTRATION_PARTNER_ID: process.env.EXPO_PUBLIC_DEMONSTRATION_PARTNER_ID,
  DEMONSTRATION_COMPANY_ID: process.env.EXPO_PUBLIC_DEMONSTRATION_COMPANY_ID,

  /** An account that can't be deleted, because several people use it, such as the app stores' reviewers. */
  PROTECTED_ACCOUNT_ID: process.env.EXPO_PUBLIC_PROTECTED_ACCOUNT_ID,

  /** Storage bucket of all documents except prescriptions. */
  DOCUMENT_BUCKET: process.env.EXPO_PUBLIC_DOCUMENT_BUCKET ?? 'saluvia-documents',

  // Public pictures, documents and pages.
  IMAGE_HOST: imageHost,
  NO_PHOTO_URL: process.env.EXPO_PUBLIC_NO_PHOTO_URL ?? `${imageHost}/icons/img_sem_foto.jpg`,
  PIX_LOGO_URL: process.env.EXPO_PUBLIC_PIX_LOGO_URL ?? `${imageHost}/icons/pix.png`,
  /** Pictures of the partner whose pet plans can be exchanged for one another. */
  CLUB_PET_LOGO_URL: process.env.EXPO_PUBLIC_CLUB_PET_LOGO_URL ?? `${imageHost}/logos/petvira.png`,
  CLUB_PET_BANNER_URL: process.env.EXPO_PUBLIC_CLUB_PET_BANNER_URL ?? `${imageHost}/banners/petvira.png`,
  DEFAULT_PROFILE_PHOTO_URL:
    process.env.EXPO_PUBLIC_DEFAULT_PROFILE_PHOTO_URL ?? `${imageHost}/icons/profile.jpg`,
  TERMS_OF_USE_URL: process.env.EXPO_PUBLIC_TERMS_OF_USE_URL ?? `${imageHost}/terms-of-use.pdf`,
  /** Picture shown in place of a PDF file. */
  PDF_ICON_URL:
    process.env.EXPO_PUBLIC_PDF_ICON_URL ?? `${imageHost}/icons/pdf-image-digital-prescription.png`,
  FAMILY_REGULATION_URL:
    process.env.EXPO_PUBLIC_FAMILY_REGULATION_URL ?? `${imageHost}/documents/regulamento-familiares.pdf`,
  /** Documents with examples of prescriptions, and with the rules for those that a company subsidises. */
  PRESCRIPTION_MODEL_URL:
    process.env.EXPO_PUBLIC_PRESCRIPTION_MODEL_URL ?? `${imageHost}/documents/modelo-de-receita.pdf`,
  DIGITAL_PRESCRIPTION_MODEL_URL:
    process.env.EXPO_PUBLIC_DIGITAL_PRESCRIPTION_MODEL_URL ?? `${imageHost}/documents/modelo-digital.pdf`,
  PHYSICAL_PRESCRIPTION_MODEL_URL:
    process.env.EXPO_PUBLIC_PHYSICAL_PRESCRIPTION_MODEL_URL ?? `${imageHost}/documents/modelo-fisica.pdf`,
  PRESCRIPTION_CHECK_URL:
    process.env.EXPO_PUBLIC_PRESCRIPTION_CHECK_URL ?? `${imageHost}/documents/validacao-de-receitas.pdf`,
  /** Download page of the application; shared if a screen has no other address to share. */
  APP_DOWNLOAD_URL: process.env.EXPO_PUBLIC_APP_DOWNLOAD_URL ?? 'https://saluvia.com.br/app',
  /** Web address of shared links, which open the application, and of orders' receipts. */
  SHARE_LINK_URL: process.env.EXPO_PUBLIC_SHARE_LINK_URL ?? `${origin}/link`,
  PLAY_STORE_URL:
    process.env.EXPO_PUBLIC_PLAY_STORE_URL ??
    'https://play.google.com/store/apps/details?id=br.com.saluvia.app',
  APP_STORE_URL:
    process.env.EXPO_PUBLIC_APP_STORE_URL ?? 'https://apps.apple.com/br/app/saluvia/id0000000000',
  /** The partner cooperative's own application. */
  PARTNER_PLAY_STORE_URL: process.env.EXPO_PUBLIC_PARTNER_PLAY_STORE_URL ?? 'https://play.google.com/store',
  PARTNER_APP_STORE_URL: process.env.EXPO_PUBLIC_PARTNER_APP_STORE_URL ?? 'https://apps.apple.com/br',
  POSTCODE_SEARCH_URL:
    process.env.EXPO_PUBLIC_POSTCODE_SEARCH_URL ?? 'https://buscacepinter.correios.com.br/app/endereco/',
  /** Page on which digital invoices of shops in São Paulo are looked up. */
  INVOICE_LOOKUP_URL:
    process.env.EXPO_PUBLIC_INVOICE_LOOKUP_URL ??
    'https://satsp.fazenda.sp.gov.br/COMSAT/Public/ConsultaPublica/ConsultaPublicaCfe.aspx',
  BLOG_URL: process.env.EXPO_PUBLIC_BLOG_URL ?? `${imageHost}/blog/`,
};
