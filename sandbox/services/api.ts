import {
  changeAccount,
  changePassword,
  changeSettings,
  createAccount,
  getUser,
  login,
  readSettings,
  recoverPassword,
} from '../accounts';
import { storeInfo } from '../benefits';
import { cancelOrder } from '../cancellation';
import { productDetails } from '../catalogue';
import { confirmOrder, findChange } from '../changes';
import * as community from '../community';
import {
  deleteAddress,
  findPosition,
  findPostcode,
  listAddresses,
  listCompoundedDelivery,
  listStores,
  saveAddress,
} from '../delivery';
import { memberCard } from '../family';
import { listDiseases } from '../health';
import { listAnnouncements, mainMenu } from '../home';
import * as membership from '../membership';
import { renewPix } from '../orderPayments';
import { countOrders, deleteEvaluation, evaluateOrder, listOrders } from '../orders';
import { listPaymentMethods } from '../payments';
import { checkSignature } from '../prescriptions';
import * as page from '../productPage';
import { itemsToBuyAgain, shareCart } from '../purchases';
import { done, type Route } from '../routes';
import { addViewed, deleteViewed, listViewed } from '../savedProducts';

/** Oldest service: users, addresses, products, settings. */
export const api: Route[] = [
  ['POST', '/login', login],
  ['GET', '/usuario/getuser', getUser],
  ['POST', '/usuario/inserir', createAccount],
  ['PUT', '/usuario/alterar', changeAccount],
  ['PUT', '/usuario/redefinirsenha', recoverPassword],
  ['PUT', '/usuario/alterarsenha', changePassword],
  ['POST', '/device/welcome', state => done({ id: ++state.lastDeviceId })],
  ['GET', '/userv2/modal-alert-info', () => ({ show_alert: 0, title: '', msg: '' })],
  ['GET', '/userv2/messages-modal', listAnnouncements],
  ['GET', '/user/main-menu', mainMenu],

  ['GET', '/userv2/order-items-now-v2', itemsToBuyAgain],
  ['POST', '/userv2/cart-share', shareCart],
  ['GET', '/usuario/configuracao', readSettings],
  ['POST', '/usuario/configuracao', changeSettings],
  ['POST', '/usuario/ajuda', () => done()],
  ['GET', '/usuario/getdoencascronicas', () => done(listDiseases())],
  ['POST', '/cartao/gerar-cartao-online', memberCard],
  ['GET', '/usuario/order', listOrders],
  ['GET', '/user/qtd-order', countOrders],
  ['POST', '/usuario/order-add-status', confirmOrder],
  ['GET', '/userv2/order-changed', findChange],
  ['POST', '/user/request-evaluation', evaluateOrder],
  ['DELETE', '/user/request-evaluation', deleteEvaluation],
  ['DELETE', '/user/order', cancelOrder],
  ['POST', '/user/chat-notificate', () => done()],
  ['POST', '/user/validate-prescription', checkSignature],

  ['GET', '/medicamento/listarapresentacoesmedicamentosidsaluvia', productDetails],
  ['GET', '/medicamento/listarapresentacoesmedicamentoseansaluvia', productDetails],
  ['GET', '/historico/listar', listViewed],
  ['POST', '/historico/inserir', addViewed],
  ['DELETE', '/historico/excluir', deleteViewed],
  ['POST', '/medicamento/gravar-log-consulta-apresentacao', () => done()],
  ['GET', '/medicamento/products-by-category', page.sameCategory],
  ['GET', '/medicamento/products-also-bought', page.alsoBought],
  ['GET', '/medicamento/listarapresentacoesgenericossaluvia', page.genericPresentations],
  ['GET', '/medicamento/listarconcentracaomedicamentossaluvia', page.listStrengths],
  ['GET', '/medicamento/listarformamedicamentossaluvia', page.listForms],

  ['GET', '/beneficio/precoaoredorv2', community.pricesAround],
  ['GET', '/beneficio/precoaoredor', community.latestReports],
  ['POST', '/usuario/avaliacaobeneficio', () => done(null, 'Avaliação registrada.')],
  ['GET', '/comunidade/rank', community.rankReporters],
  ['GET', '/comunidade/curtidas-preco', community.listLikes],
  ['POST', '/comunidade/curtir-preco', community.switchLike(true)],
  ['DELETE', '/comunidade/curtir-preco', community.switchLike(false)],
  ['GET', '/comunidade/comentarios-preco', community.listComments],
  ['POST', '/comunidade/comentario-preco', community.addComment],

  ['GET', '/beneficio/lojas-parceiras', membership.partnerStores],
  ['GET', '/beneficio/info-como-funciona', membership.listHowItWorks],
  ['GET', '/beneficio/info-assinatura', membership.listSubscriptionTopics],
  ['POST', '/cartao/cancelar-assinatura', membership.cancelSubscription],
  ['GET', '/user/find-employee', membership.findEmployee],
  ['POST', '/user/subscribe-b2b', membership.subscribe],

  ['GET', '/partner/store-info', storeInfo],
  ['GET', '/partner/tp-payment', listPaymentMethods],
  ['POST', '/partner/generate-pix-request', renewPix],

  ['GET', '/beneficio/get-stores-from-request-v2', listStores],
  ['GET', '/userv2/delivery-pickup-fee', listCompoundedDelivery],
  ['GET', '/user/address-v2', listAddresses],
  ['POST', '/userv2/address-v2', saveAddress],
  ['DELETE', '/user/address', deleteAddress],
  ['GET', '/userv2/address-by-postal-code', findPostcode],
  ['GET', '/user/end-by-cep', findPostcode],
  ['GET', '/user/end-by-lat-lng', findPosition],
];
