/** Free treatments offered through clinical studies. */
// biome-ignore format: one row per category
export const treatmentCategories = [
  { id: 1, nm_product_category: 'Asma grave', ds_product_category: 'Doença que estreita as vias respiratórias.', url_logo: '' },
  { id: 2, nm_product_category: 'Diabetes tipo 2', ds_product_category: 'Excesso de glicose no sangue.', url_logo: '' },
  { id: 3, nm_product_category: 'Enxaqueca crônica', ds_product_category: 'Dor de cabeça em mais de 15 dias por mês.', url_logo: '' },
];

// biome-ignore format: one row per centre
const centres = [
  { nucleo_id: 71, nm_nucleo: 'Centro de Pesquisa Jardim Alto', cidade: 'São Paulo', estado: 'SP', logradouro: 'Rua Vergueiro', numero: '2100' },
  { nucleo_id: 72, nm_nucleo: 'Instituto Baía Clara', cidade: 'Rio de Janeiro', estado: 'RJ', logradouro: 'Rua Conde de Bonfim', numero: '480' },
];

/**
 * One treatment is made for each category when the module loads, with the category's names copied
 * in, so a new category row brings its treatment along. The id is the category id plus 80:
 * category 2 becomes treatment 82, the number an enrolment sends as its product_id. The rows
 * differ on purpose in what they lack: 81 has a link and both centres, 82 has neither, and 83 has
 * the centres but an empty link. Treatments 81 and 83 hold the same centres array, so a change
 * made through one would show in the other.
 */
export const treatments = treatmentCategories.map(category => ({
  id: category.id + 80,
  category_id: category.id,
  nm_product: 'Medicamento em estudo',
  ds_product: `Novo tratamento para ${category.nm_product_category.toLowerCase()}, com acompanhamento médico gratuito.`,
  nm_product_category: category.nm_product_category,
  ds_product_category: category.ds_product_category,
  immunotherapy: false,
  sponsor: 'Longeva',
  need_tumor_block: false,
  treatment_control: 'Placebo',
  study_medication: 'Injeção mensal',
  desired_treatment: 'Controle dos sintomas',
  usage_reasons: [
    { id: 1, ds_criteria: 'Ter [b]18 anos ou mais[b]', st_criteria_type: '1' },
    { id: 2, ds_criteria: 'Ter o diagnóstico há pelo menos [b]um ano[b]', st_criteria_type: '1' },
    { id: 3, ds_criteria: 'Estar grávida ou amamentando', st_criteria_type: '0' },
  ],
  treatment_link: category.id === 1 ? 'https://estudos.longeva.test/asma-grave' : '',
  special_partner_nucleos: category.id === 2 ? [] : centres,
}));
