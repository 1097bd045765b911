/**
 * Supplies the specialities and the professionals who can be booked, joined by `speciality_id`.
 * Prices, ratings and session lengths come as numbers in some rows and as text in others, such as
 * 180 and '100.00', so code that reads them has to convert before it calculates or compares.
 * `hours` is one text with the times separated by spaces.
 */
export const specialities = [
  { id: 1, nm_speciality: 'Psicologia' },
  { id: 2, nm_speciality: 'Clínica geral' },
  { id: 3, nm_speciality: 'Nutrição' },
  // Has no professionals.
  { id: 4, nm_speciality: 'Dermatologia' },
];

/**
 * Spread first into each professional, so the row's own fields win: 42 replaces the city with
 * Campinas and keeps the state. Placed after them, these values would overwrite the row's.
 */
const common = { state: 'SP', city: 'São Paulo', vl_min_installment: 20, url_img_profile: '' };

/** `hours` are the same every day; `days` tells how many days ahead can be booked. */
// biome-ignore format: one row per professional
export const professionals = [
  { ...common, health_professional_id: 41, speciality_id: 1, name: 'Lívia Monteiro Reis', council_number: '06/000001', service_description: 'Terapia para adultos, com foco em ansiedade e luto.', vl_consultation: '100.00', session_duration: 50, url_img_profile: '/files/icons/profile.png', hours: '08:00 09:00 10:00 11:00 14:00 15:00 16:00', days: 5, rating: 4.7, nu_evaluations: 128 },
  { ...common, health_professional_id: 42, speciality_id: 1, name: 'Davi Sampaio Couto', council_number: '06/000002', city: 'Campinas', service_description: 'Terapia de casal e de família.', vl_consultation: 180, session_duration: '60', hours: '09:00 18:30 19:30', days: 3, rating: 0, nu_evaluations: 0 },
  { ...common, health_professional_id: 43, speciality_id: 2, name: 'Dra. Inês Barros Valente', council_number: '000003', service_description: 'Acompanhamento de pressão alta e diabetes, renovação de receitas.', vl_consultation: 149.9, session_duration: 30, hours: '07:30 08:00 08:30 13:00', days: 4, rating: '5', nu_evaluations: 37 },
  { ...common, health_professional_id: 44, speciality_id: 3, name: 'Tomás Figueira Leal', council_number: '000004', service_description: 'Alimentação para quem toma remédio todos os dias.', vl_consultation: '90.50', session_duration: 40, hours: '10:00 11:00', days: 2, rating: '4.2', nu_evaluations: 9 },
];
