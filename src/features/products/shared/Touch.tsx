/** The kit's button takes presses up to 10 units around it; screens know it by this name too. */
export { TouchableOpacity as Touch } from '../../../components/uiKit';
