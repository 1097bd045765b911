// Texts with one paragraph per entry; "[b]" surrounds bold parts.

export const clinicalResearch = [
  '[b]Pesquisas clínicas[b] são estudos médicos rigorosos e monitorados, que avaliam se novos tratamentos são seguros e eficazes.',
  '1. [b]Testes em Seres Humanos[b]: depois dos testes em laboratório e em animais, o novo tratamento é testado em pessoas.',
  '2. [b]Fases da Pesquisa[b]: a fase I avalia a segurança em poucas pessoas; a fase II, a eficácia e a dose certa; a fase III compara o novo tratamento com os que já existem, em muitas pessoas.',
  '3. [b]Benefícios[b]: quem participa tem acesso antecipado a novos tratamentos e contribui para o avanço da ciência.',
  '4. [b]Protocolos e Ética[b]: toda pesquisa segue um protocolo aprovado por comitês de ética, que protegem os participantes.',
  '5. [b]Participação Voluntária[b]: você decide se quer participar e pode sair a qualquer momento.',
  '6. [b]Privacidade e Confidencialidade[b]: seus dados pessoais são mantidos em sigilo.',
  '[b]Por que estamos oferecendo esta opção?[b]',
  'Quando um medicamento não está disponível ou é caro demais, uma pesquisa patrocinada pela indústria pode ser uma opção de tratamento.',
  'Converse com o seu médico antes de decidir.',
  'Se tiver outras dúvidas, fale com a gente.',
];

/**
 * Each entry is one paragraph, and the order matters: the second explains sending the prescription
 * and the third goes on with "Em seguida". The same mark "[b]" opens and closes a bold part, so a
 * paragraph needs an even number of them. The first entry, split at "[b]", gives three pieces, and
 * the middle one, "Medicamentos Manipulados da Saluvia", is the bold part. The other two have no
 * mark and are plain text, so a mark added there needs its partner too.
 */
export const compoundedMedicines = [
  'Na sessão [b]Medicamentos Manipulados da Saluvia[b], você pode comprar seus medicamentos de forma simples e conveniente.',
  'Basta enviar sua receita, receber os orçamentos dos produtos que precisa e escolher aquele que melhor atende às suas necessidades.',
  'Em seguida, nós entregamos seus produtos diretamente no seu endereço. É fácil, rápido e seguro!',
];
