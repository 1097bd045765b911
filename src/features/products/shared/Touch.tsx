/** The kit's button under another name. It also reacts to presses up to 10 units around it. */
export { TouchableOpacity as Touch } from '../../../components/uiKit';
