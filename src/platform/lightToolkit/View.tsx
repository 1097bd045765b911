/*
 * Draws a box directly as a `div`, or hands it to the toolkit's view when there is a ref or a prop
 * that `forElement` leaves to the toolkit. The basic styles are exported because the light
 * touchable starts from the same box.
 */
import { forwardRef, useContext } from 'react';
import StyleSheet from 'react-native-web/dist/exports/StyleSheet';
import TextAncestorContext from 'react-native-web/dist/exports/Text/TextAncestorContext';
import ToolkitView from 'react-native-web/dist/exports/View';
import { element, forElement, type Props } from './element';

/** The toolkit's own basic styles of a box. */
export const box = {
  alignContent: 'flex-start',
  alignItems: 'stretch',
  backgroundColor: 'transparent',
  border: '0 solid black',
  boxSizing: 'border-box',
  display: 'flex',
  flexBasis: 'auto',
  flexDirection: 'column',
  flexShrink: 0,
  listStyle: 'none',
  margin: 0,
  minHeight: 0,
  minWidth: 0,
  padding: 0,
  position: 'relative',
  textDecoration: 'none',
  zIndex: 0,
};
const styles = StyleSheet.create({ view$raw: box, inline: { display: 'inline-flex' } });

const View = forwardRef<unknown, Props>((props, ref) => {
  const inText = useContext<boolean>(TextAncestorContext);
  const passed = ref ? undefined : forElement(props);
  if (passed === undefined) return <ToolkitView {...props} ref={ref} />;
  // Within a text the box flows with the words; the caller's style comes last and can change that.
  const style = [styles.view$raw, inText && styles.inline, props.style];
  return element('div', passed, style, { children: props.children });
});
View.displayName = 'View';

export default View;
