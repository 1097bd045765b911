const months = [
  'Janeiro',
  'Fevereiro',
  'Março',
  'Abril',
  'Maio',
  'Junho',
  'Julho',
  'Agosto',
  'Setembro',
  'Outubro',
  'Novembro',
  'Dezembro',
];

/** A date in words: "05/03/2021" gives "05 de Março de 2021". What is no such date stays as it is. */
export function dataExtenso(date = ''): string {
  const [day, month, year] = date.split('/');
  const name = months[Number.parseInt(month, 10) - 1];
  return name && year ? `${day} de ${name} de ${year}` : date;
}
