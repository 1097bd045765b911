import type { HomeInfo, HomeNotices } from '../types/home';
import type { ActionOf } from './actions';

export const Types = {
  SET_ALARM_ID: 'app/SET_ALARM_ID',
  SET_APP_OPENED: 'app/SET_APP_OPENED',
  SET_OPEN_NOTIFICATIONS: 'app/SET_OPEN_NOTIFICATIONS',
  SET_OPEN_EVALUATION: 'app/SET_OPEN_EVALUATION',
  SET_GOT_LOCATION: 'app/SET_GOT_LOCATION',
  SET_STATUS_BAR: 'app/SET_STATUS_BAR',
  SET_OPEN_WPP_MODAL: 'app/SET_OPEN_WPP_MODAL',
  SET_POST_ACTIVATION: 'app/SET_POST_ACTIVATION',
  SET_NETWORK_STATUS: 'app/SET_NETWORK_STATUS',
  SET_HOME_INFO: 'app/SET_HOME_INFO',
  SET_NOTICES: 'app/SET_NOTICES',
  SET_MESSAGE: 'app/SET_MESSAGE',
  CLEAR_MESSAGE: 'app/CLEAR_MESSAGE',
  PLACE_CHOSEN: 'app/PLACE_CHOSEN',
} as const;

export interface AppState {
  /** Set while a medication alarm rings: the alarm's id, or true if the id is unknown. */
  alarmId: string | number | boolean;
  /** The user has opened the application; false while only an alarm has started it. */
  appOpened: boolean;
  /** The home has yet to look for an order in a smart locker, or a refund that needs the user; it does so once per start. */
  openNotifications: boolean;
  openWppModal: boolean;
  openEvaluation: boolean;
  gotLocation: boolean;
  /** Colour behind the iOS status bar. */
  statusBarColor: string;
  /** The user signed up or activated a benefit since the application started, so the home opens no dialogs. */
  postActivation: boolean;
  networkStatus: boolean;
  homeInfo: HomeInfo;
  /** Newer than those in `homeInfo`; undefined until the user comes back to the home. */
  notices?: HomeNotices;
  /** Messages that show once, by name: true while they must not show again. */
  messages: Record<string, boolean>;
  /** The general message: one text or several paragraphs, "[b]" around bold pieces. */
  message: string | string[];
  openMessage: boolean;
  /** Height of the message's sheet, in percent of the window. */
  messageSize: string;
  /** How often the user has chosen a delivery place, including the same one again, since the application started. */
  placeChoices: number;
}

const initialState: AppState = {
  alarmId: false,
  appOpened: false,
  openNotifications: true,
  openWppModal: false,
  openEvaluation: true,
  gotLocation: false,
  statusBarColor: '#ffffff',
  postActivation: false,
  networkStatus: true,
  homeInfo: { header: {} },
  messages: {},
  message: '',
  openMessage: false,
  messageSize: '50%',
  placeChoices: 0,
};

/** The state that is kept at sign-out: how the application was started, and the phone's own state. */
export const appOfPhone = ({ alarmId, appOpened, networkStatus, statusBarColor }: AppState): AppState => ({
  ...initialState,
  alarmId,
  appOpened,
  networkStatus,
  statusBarColor,
});

export const Creators = {
  setAlarmId: (alarmId: string | number | boolean) => ({ type: Types.SET_ALARM_ID, payload: { alarmId } }),
  setAppOpened: (appOpened: boolean) => ({ type: Types.SET_APP_OPENED, payload: { appOpened } }),
  setOpenNotifications: (openNotifications: boolean) => ({
    type: Types.SET_OPEN_NOTIFICATIONS,
    payload: { openNotifications },
  }),
  setOpenEvaluation: (openEvaluation: boolean) => ({
    type: Types.SET_OPEN_EVALUATION,
    payload: { openEvaluation },
  }),
  setGotLocation: (gotLocation: boolean) => ({ type: Types.SET_GOT_LOCATION, payload: { gotLocation } }),
  setStatusBarColor: (color: string) => ({ type: Types.SET_STATUS_BAR, payload: { color } }),
  setOpenWppModal: (openWppModal: boolean) => ({ type: Types.SET_OPEN_WPP_MODAL, payload: { openWppModal } }),
  setPostActivation: (postActivation: boolean) => ({
    type: Types.SET_POST_ACTIVATION,
    payload: { postActivation },
  }),
  setNetworkStatus: (status: boolean) => ({ type: Types.SET_NETWORK_STATUS, payload: { status } }),
  setHomeInfo: (homeInfo: HomeInfo) => ({ type: Types.SET_HOME_INFO, payload: { homeInfo } }),
  setNotices: (notices: HomeNotices) => ({ type: Types.SET_NOTICES, payload: { notices } }),
  /** With `messageName`, the message is marked as shown until `clearMessage` is called. */
  setMessage: ({
    message,
    messageName,
    size = '50%',
  }: {
    message: string | string[];
    messageName?: string;
    size?: string;
  }) => ({
    type: Types.SET_MESSAGE,
    payload: { message, openMessage: Array.isArray(message) || Boolean(message), messageName, size },
  }),
  clearMessage: (messageName: string) => ({ type: Types.CLEAR_MESSAGE, payload: { messageName } }),
  placeChosen: () => ({ type: Types.PLACE_CHOSEN }),
};

export default function app(state: AppState = initialState, action: ActionOf<typeof Creators>): AppState {
  switch (action.type) {
    case Types.SET_STATUS_BAR:
      return { ...state, statusBarColor: action.payload.color };
    case Types.SET_NETWORK_STATUS:
      return { ...state, networkStatus: action.payload.status };
    case Types.SET_ALARM_ID:
    case Types.SET_APP_OPENED:
    case Types.SET_OPEN_NOTIFICATIONS:
    case Types.SET_OPEN_EVALUATION:
    case Types.SET_GOT_LOCATION:
    case Types.SET_OPEN_WPP_MODAL:
    case Types.SET_POST_ACTIVATION:
    case Types.SET_NOTICES:
      return { ...state, ...action.payload };
    case Types.SET_HOME_INFO:
      return { ...state, ...action.payload, notices: undefined };
    case Types.SET_MESSAGE: {
      const { message, openMessage, messageName, size } = action.payload;
      const messages = messageName ? { ...state.messages, [messageName]: true } : { ...state.messages };
      return { ...state, message, openMessage, messages, messageSize: size };
    }
    case Types.CLEAR_MESSAGE: {
      const messages = { ...state.messages };
      if (messages[action.payload.messageName]) messages[action.payload.messageName] = false;
      return { ...state, messages };
    }
    case Types.PLACE_CHOSEN:
      return { ...state, placeChoices: state.placeChoices + 1 };
    default:
      return state;
  }
}
