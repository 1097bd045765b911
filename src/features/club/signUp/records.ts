/*
 * Turns club plans into select options, creates the record of a new pet, and describes the input
 * fields for it. A pet holds whole options for plan, species and gender: their names are shown in
 * the form, and their values are meant for the order.
 */
import type { ClubPlan } from '../../../types/club';
import type { ClubPet, ClubPlanOption } from '../../../types/clubSignUp';
import type { InputListField } from '../../../types/forms';

/**
 * The option's value is externalId, not id: a plan with id 31 and externalId 'LEVE' is ordered as
 * plan_id 'LEVE'. The place fields travel along, so that the order can use the plan's own uf and
 * cityId.
 */
export const planDTO = (plan: ClubPlan): ClubPlanOption => ({
  name: plan.productName,
  value: plan.externalId,
  price: plan.product_value,
  partnerSaluClubId: plan.partnerSaluClubId,
  id: plan.id,
  imgUrl: plan.imgUrl,
  productObservation: plan.productObservation,
  nameCity: plan.nameCity,
  uf: plan.uf,
  cityId: plan.cityId,
});

/**
 * The first entry is the default of a new pet, here and in species, so reordering either list
 * changes what is sent for an untouched field.
 */
const genders = [
  { value: 'male', name: 'Macho' },
  { value: 'female', name: 'Fêmea' },
];
const species = [
  { value: 'dog', name: 'Cachorro' },
  { value: 'cat', name: 'Gato' },
  { value: 'outro', name: 'Outro' },
];

/**
 * The id must be unique within a form, since removal and the record of signed pets go by it.
 */
export const petDTO = (id: number, plan: ClubPlan): ClubPet => ({
  id,
  plan: planDTO(plan),
  birthDate: '',
  gender: genders[0],
  name: '',
  specie: species[0],
});

/**
 * Each apiName is a key of ClubPet. The birthday has no errorLabel because it is optional; species
 * and gender have none either, as they start with a default.
 */
export const petFormList = (pet: ClubPet, plans: ClubPlan[]): InputListField[] => [
  {
    label: 'Plano do Pet *',
    apiName: 'plan',
    value: pet.plan.name,
    placeholder: 'Selecione um plano',
    type: 'select',
    list: plans.map(planDTO),
    errorLabel: 'Selecione um plano para o Pet',
  },
  {
    label: 'Nome do Pet *',
    apiName: 'name',
    value: pet.name,
    placeholder: 'Nome do Pet',
    type: 'name',
    errorLabel: 'Digite o nome do Pet',
  },
  {
    label: 'Aniversário do Pet (opcional)',
    apiName: 'birthDate',
    value: pet.birthDate,
    placeholder: 'Data de aniversário do Pet',
    type: 'date',
  },
  {
    label: 'Selecione a espécie do Pet *',
    apiName: 'specie',
    value: pet.specie.name,
    placeholder: 'Espécie do Pet',
    type: 'select',
    list: species,
  },
  {
    label: 'Selecione o gênero do Pet *',
    apiName: 'gender',
    value: pet.gender.name,
    placeholder: 'Gênero do Pet',
    type: 'select',
    list: genders,
  },
];
