/*
 * Runs `readPlanText` on small pieces of HTML and compares the blocks it returns, first by their
 * words and then by their links.
 */
import { type Block, readPlanText } from './planText';

/**
 * Joins the pieces of a block, so emphasis and links don't show in the table. The first row has
 * three pieces, "Plano", a blank and "Ouro", but reads "text: Plano Ouro".
 */
const words = ({ kind, pieces }: Block) => `${kind}: ${pieces.map(({ text }) => text).join('')}`;

it.each([
  ['<b>Plano</b> <b>Ouro</b>', ['text: Plano Ouro']],
  ['<p>Consultas  e\r\n exames</p>\n\n<p> Vacinas </p>', ['p: Consultas e exames', 'p: Vacinas']],
  [
    '<ul><li><b>Carência:</b> 30 dias</li> <li></li><li><p>Um</p><p>Dois</p></li></ul>',
    ['li: Carência: 30 dias', 'li: Um\nDois'],
  ],
  [
    '<div>Antes<ul><li>Item<ul><li>Dentro</li></ul></li></ul>depois</div>',
    ['text: Antes', 'li: Item', 'li: Dentro', 'text: depois'],
  ],
  ['Um<br>dois <br> <br>três<br>', ['text: Um\ndois\ntrês']],
  [
    '<h2>Preço</h2>R$&nbsp;10 &amp; mais<script>alert(1)</script><p>sem fim',
    ['h2: Preço', 'text: R$\u00a010 & mais', 'p: sem fim'],
  ],
  ['<center>Carência</center><aside>30 dias</aside>', ['text: Carência', 'text: 30 dias']],
  ['', []],
])('keeps every word of %j', (html, blocks) => {
  expect(readPlanText(html).map(words)).toEqual(blocks);
});

it('links to web addresses only', () => {
  const [{ pieces }] = readPlanText(
    '<a href="https://a.test/x">sim</a> <a href="javascript:alert(1)">não</a>',
  );
  // The blank between the two anchors is a piece of its own, hence three entries.
  expect(pieces.map(({ link }) => link)).toEqual(['https://a.test/x', undefined, undefined]);
});
