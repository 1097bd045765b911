/**
 * Builds the content of the menu: sections of coloured tiles, banners, and announcements made of
 * slides. Tiles and slides are written as short tuples, whose values count by position, and
 * helpers expand them into full records with the shared colours, sizes and file paths.
 * `menuSections` gives new objects on each call, while the banners and announcements are made once
 * on loading and shared. Ids such as "open-category_2" and placeholders such as [user_id] or [lat]
 * pass through unchanged, so filling them in is left to whoever reads the records.
 */
type Tile = [id: string, label: string, icon: string, from: string, to: string, url?: string];

/**
 * `label_size` applies to the tiles; the section's title is fixed at 18. The size also decides the
 * colour of the labels: 12 isn't above 13 and gives dark text, 14 gives white, so changing a
 * section's size can flip its text colour. The first colour fills both `color1` and `color2`, and
 * only `color3` takes the second: "purchase" gets #2695e2 twice, then #18ccb6. A tile without a
 * sixth value gets an empty `url`, not undefined, so the field is there on every tile.
 */
const section = (title: string, label_size: number, tiles: Tile[]) => ({
  title,
  label_size: 18,
  label_color: '#323232',
  items: tiles.map(([id, label, icon, from, to, url = '']) => ({
    id,
    label,
    label_size,
    label_color: label_size > 13 ? '#ffffff' : '#323232',
    icon: `/files/icons/${icon}.svg`,
    color1: from,
    color2: from,
    color3: to,
    url,
    min_version: 400,
    max_version: 0,
  })),
});

// biome-ignore format: one row per tile
export const menuSections = () => ({
  body_1: section('O que você precisa?', 12, [
    ['purchase', 'Comprar', 'cart', '#2695e2', '#18ccb6'],
    ['search_name', 'Promoções', 'tag', '#d1662a', '#febe00'],
    ['request', 'Meus pedidos', 'receipt', '#148ac3', '#2695e2'],
    ['favorites', 'Favoritos', 'star', '#e0a01b', '#febe00'],
    ['my_treatment', 'Lembretes de remédio', 'clock', '#12a5a0', '#18ccb6'],
    ['historic', 'Vistos por último', 'person', '#7a5bb5', '#b8467f'],
    ['open-category_2', 'Coração e pressão', 'heart', '#c8402f', '#d1662a'],
    ['open-section_2', 'Saúde e bem-estar', 'leaf', '#2f9e5b', '#18ccb6'],
    ['compounded_medication', 'Manipulados', 'mortar', '#b8467f', '#d23b3b'],
    ['dependents', 'Dependentes', 'people', '#3a4f9a', '#148ac3'],
    ['saluclub', 'SaluClube', 'paw', '#e0a01b', '#d1662a'],
    ['mysaluclub', 'Meus planos', 'shield', '#e0a01b', '#febe00'],
    ['scheduled_purchases', 'Compras programadas', 'calendar', '#148ac3', '#12a5a0'],
    ['sponsor_7_Laboratório Serrano', 'Laboratório Serrano', 'pill', '#3a4f9a', '#2695e2'],
    ['invite_friend', 'Compartilhar', 'gift', '#7a5bb5', '#2695e2'],
  ]),
  body_2: section('Cuide da sua saúde', 14, [
    ['consultation', 'Consultas', 'stethoscope', '#148ac3', '#2695e2'],
    ['telemedicine', 'Telemedicina', 'video', '#12a5a0', '#18ccb6'],
    ['exam', 'Exames', 'flask', '#7a5bb5', '#2695e2'],
    ['vaccine', 'Vacinas', 'syringe', '#2f9e5b', '#18ccb6'],
    ['exams_appointments', 'Meus exames', 'calendar', '#7a5bb5', '#b8467f'],
    ['vaccines_appointments', 'Minhas vacinas', 'calendar', '#2f9e5b', '#12a5a0'],
    ['health', 'Dados de saúde', 'heart', '#c8402f', '#d1662a'],
  ]),
  body_3: section('Seus benefícios', 14, [
    ['refund', 'Carteira', 'wallet', '#002984', '#148ac3'],
    ['club', 'Cartão do benefício', 'card', '#002984', '#7a5bb5'],
    ['recommendation', 'Indique e ganhe', 'gift', '#d1662a', '#febe00'],
    ['more_health', 'Mais saúde', 'sun', '#a85b12', '#d1662a'],
    ['url', 'Dicas para você', 'leaf', '#2f9e5b', '#18ccb6', '/files/blog?user=[user_id]'],
    ['url_link', 'Farmácias no mapa', 'cross', '#c8402f', '#d1662a', 'https://www.openstreetmap.org/#map=15/[lat]/[lng]'],
  ]),
});

// biome-ignore format: one row per banner
export const userBanners = [
  { id: 1, origin_id: 1, type: 'app_banner', action: 'exam', banner_url: '/files/banners/exames.svg', free_delivery_value: 0, acessibility_label: 'Exames sem sair de casa' },
  { id: 2, origin_id: 2, type: 'app_banner', action: 'coupons', banner_url: '/files/banners/cupons.svg', free_delivery_value: 0, acessibility_label: 'Você tem cupons para usar hoje' },
  { id: 3, origin_id: 3, type: 'app_banner', action: 'invitation', banner_url: '/files/banners/indique.svg', free_delivery_value: 0, acessibility_label: 'Indique amigos e ganhe descontos' },
];

/**
 * Slides keep the order in which they are written, and the button and the link belong to the whole
 * announcement, not to a slide. The id is given twice, here and as the key in `announcements`, and
 * nothing checks that they agree. Icon names lead to other files than those of the tiles: "card"
 * becomes "/files/badges/card.png" here, but "/files/icons/card.svg" on a tile, so a name needs a
 * file in each folder where it is used. The [b] marks stay in the text as they are.
 */
const announcement = (id: number, steps: [title: string, body: string, icon: string][]) => ({
  id,
  steps: steps.map(([title, body, icon]) => ({
    title,
    body,
    image: `/files/badges/${icon}.png`,
    background_color: '#ffffff',
    text_color: '#148ac3',
  })),
  text_button: 'Entendi',
  background_color_button: '#148ac3',
  text_color_button: '#ffffff',
  text_link: 'Ler mais no blog',
  url_link: '/files/blog',
});

/** By the id that screens request. */
// biome-ignore format: one row per slide
export const announcements: Record<number, ReturnType<typeof announcement>> = {
  2: announcement(2, [
    ['Pague com Pix', 'Depois que a farmácia confirmar o pedido, o [b]código Pix[b] aparece na tela do pedido.', 'card'],
    ['Copie e pague', 'Copie o código e pague no aplicativo do seu banco. A confirmação chega em [b]poucos minutos[b].', 'clock'],
  ]),
  3: announcement(3, [
    ['Como é o pagamento', 'A cobrança só acontece depois que a farmácia [b]confirma o pedido[b].', 'receipt'],
  ]),
  4: announcement(4, [
    ['Compra programada', 'Escolha de quanto em quanto tempo você quer [b]receber os mesmos produtos[b].', 'calendar'],
    ['Sem surpresa', 'Avisamos um dia antes de cada compra. Você pode [b]mudar ou cancelar[b] quando quiser.', 'clock'],
  ]),
};
