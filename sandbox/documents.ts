/*
 * Produces the PDF documents that the app links to, built in memory each time one is asked for. A
 * path leads either to a fixed page or to a leaflet filled in from the catalogue, and both are
 * plain titles and paragraphs. These are then wrapped into lines and written by hand as a one-page
 * PDF, without a library. An unknown path or product gives undefined, and it is for the caller to
 * answer that.
 */
import { findProduct } from './catalogue';

type Page = { title: string; paragraphs: string[] };

/**
 * Only the title differs between these documents, so a change to a paragraph here changes all of
 * them.
 */
const terms = (subject: string): Page => ({
  title: subject,
  paragraphs: [
    '1. Este documento faz parte do ambiente de demonstração da Saluvia e não tem valor legal.',
    '2. Ao usar o aplicativo, você concorda em informar dados verdadeiros e em manter a sua senha em segredo.',
    '3. Os seus dados são usados para entregar os seus pedidos, conferir as suas receitas e calcular os benefícios da sua empresa.',
    '4. Os medicamentos sujeitos a controle só são entregues com a receita correspondente.',
    '5. Você pode pedir a exclusão da sua conta a qualquer momento no menu Minha Conta.',
  ],
});

const model = (title: string, proof = 'Assinatura do médico.'): Page => ({
  title,
  paragraphs: [
    'Nome do paciente: Helena Duarte Moreira',
    'Medicamento, dose e quantidade: Losartana potássica 50 mg, 1 caixa. Tomar um comprimido ao dia.',
    'Data: 10/05/2027. Nome do médico e número no conselho: Dr. Paulo Reis, CRM 00000.',
    proof,
  ],
});

/**
 * The keys are paths without a leading slash and without an extension, and findDocument needs an
 * exact match.
 */
const fixed: Record<string, Page> = {
  'terms-of-use': terms('Termos de uso'),
  'documents/termos-da-empresa': terms('Termos de uso do benefício'),
  'documents/tratamento-de-dados': terms('Política de tratamento de dados'),
  'documents/contrato-vale-sereno': terms('Termos do benefício - Grupo Vale Sereno'),
  'documents/modelo-de-receita': model('Modelo de receita'),
  'documents/modelo-digital': model('Modelo de receita digital', 'QR Code e assinatura digital do médico.'),
  'documents/modelo-fisica': model('Modelo de receita física', 'Assinatura e carimbo do médico.'),
  'documents/validacao-de-receitas': {
    title: 'Como validamos a receita',
    paragraphs: [
      '1. Conferimos se o nome na receita é o da pessoa que usa o benefício.',
      '2. Conferimos a data, o nome do medicamento e a quantidade.',
      '3. Conferimos a assinatura e o registro do médico.',
    ],
  },
  'documents/como-agendar': {
    title: 'Como agendar',
    paragraphs: [
      '1. Escolha o que precisa e um horário livre. Os horários são os de Brasília.',
      '2. Confira os seus dados, escolha o cartão e confirme.',
      '3. Avisamos um dia e uma hora antes. Se não puder ir, cancele pelo aplicativo.',
    ],
  },
  'documents/resultado-de-exame': {
    title: 'Resultado do hemograma completo',
    paragraphs: [
      'Paciente: Helena Duarte Moreira',
      'Hemoglobina: 13,6 g/dL. Valores de referência: 12,0 a 15,5 g/dL.',
      'Leucócitos: 6.400 por microlitro. Valores de referência: 4.000 a 11.000.',
      'Plaquetas: 248.000 por microlitro. Valores de referência: 150.000 a 450.000.',
      'Documento de demonstração.',
    ],
  },
  'documents/comprovante-de-vacina': {
    title: 'Comprovante de vacinação',
    paragraphs: [
      'Paciente: Helena Duarte Moreira',
      'Vacina: Gripe (tetravalente), dose anual.',
      'Documento de demonstração.',
    ],
  },
  'documents/regulamento-reembolso': terms('Regulamento de reembolso'),
  'documents/regulamento-familiares': terms('Regulamento de familiares'),
  'documents/plano-petvira': terms('Plano Petvira Leve'),
  'documents/regulamento-indicacao': terms('Regulamento da indicação'),
};

function leaflet(id: string): Page | undefined {
  const product = findProduct(id);
  // An unknown product and one marked as having no leaflet look the same to the caller.
  if (!product || product.hasNoLeaflet) return undefined;
  return {
    title: `Bula - ${product.name}`,
    paragraphs: [
      `Apresentação: ${product.presentation}.`,
      `Para que serve: ${product.name} é usado para ${product.use}.`,
      'Como usar: siga a orientação do seu médico ou farmacêutico. Não use mais do que a dose indicada.',
      'Quando não usar: se você tem alergia a qualquer componente da fórmula.',
      'Texto de demonstração. Para informações reais, consulte a bula que acompanha o produto.',
    ],
  };
}

export function findDocument(path: string): Buffer | undefined {
  const page = path.startsWith('leaflets/') ? leaflet(path.slice('leaflets/'.length)) : fixed[path];
  return page && printPdf(page);
}

/**
 * Fills each line with whole words. With a width of 8, "Tomar um comprimido" gives "Tomar um",
 * exactly 8 long, and then "comprimido", which is longer than the width but isn't split.
 */
function wrap(text: string, width: number): string[] {
  // Starting from an empty line lets the loop read the last line at once. The space this puts
  // before the first word is what trim removes.
  const lines = [''];
  for (const word of text.split(' ')) {
    const last = lines.length - 1;
    if (`${lines[last]} ${word}`.length > width) lines.push(word);
    else lines[last] = `${lines[last]} ${word}`.trim();
  }
  return lines;
}

/** One page in a font that every PDF viewer has. Offsets count bytes, so the text is written as Latin-1. */
function printPdf({ title, paragraphs }: Page): Buffer {
  // Brackets delimit a text in PDF and a backslash escapes, so each of them gets a backslash in
  // front. T* then moves down by the current TL.
  const show = (text: string) => `(${text.replace(/[\\()]/g, '\\$&')}) Tj T*`;
  // The empty text after each paragraph prints as a blank line.
  const body = paragraphs.flatMap(paragraph => [...wrap(paragraph, 78), '']).map(show);
  // The title stands at height 770. Its T* goes down 28 to 742 and the extra one 18 to 724, where
  // the body starts. There is no page break, so about 40 lines fit, blank ones included, and a
  // longer text would run off the page. The title isn't wrapped either.
  const content = ['BT /F1 20 Tf 28 TL 56 770 Td', show(title), '/F1 12 Tf 18 TL T*', ...body, 'ET'].join(
    '\n',
  );
  // An object's number is its place here plus one, and references such as 4 0 R rely on that.
  // Adding or moving one means adapting them, and also the count of 6 in the xref table and
  // trailer, which is these five plus entry 0.
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Resources<</Font<</F1 5 0 R>>>>/Contents 4 0 R>>',
    `<</Length ${content.length}>>stream\n${content}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica/Encoding/WinAnsiEncoding>>',
  ];
  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    // Has to be read before the object is appended. The first is 9, the length of the header line,
    // and becomes 0000000009 in the table, whose entries must be exactly 20 bytes long.
    const offset = file.length;
    file += `${index + 1} 0 obj${object}endobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const start = file.length;
  file += `xref\n0 6\n0000000000 65535 f \n${offsets.join('')}trailer<</Size 6/Root 1 0 R>>\nstartxref\n${start}\n%%EOF`;
  // Latin-1 writes one byte per character, which keeps the offsets and the stream's Length true
  // for accented letters. UTF-8 would write two bytes for each of those and shift everything after
  // them.
  return Buffer.from(file, 'latin1');
}
