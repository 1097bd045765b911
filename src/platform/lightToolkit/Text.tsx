/*
 * Draws a text directly as an element of the page, or hands it to the toolkit's text when there is
 * a ref or a prop that `forElement` leaves to the toolkit. A context tells each text whether it
 * lies within another one: if so, it becomes a `span` and inherits its font and colour. The styles
 * and the press handler are put together here, and `element` makes the result.
 */
import { forwardRef, type MouseEvent, type ReactNode, useContext } from 'react';
import StyleSheet from 'react-native-web/dist/exports/StyleSheet';
import ToolkitText from 'react-native-web/dist/exports/Text';
import TextAncestorContext from 'react-native-web/dist/exports/Text/TextAncestorContext';
import { element, forElement, type Props } from './element';

/** The toolkit's own basic styles of a text. */
const text = {
  backgroundColor: 'transparent',
  border: '0 solid black',
  boxSizing: 'border-box',
  color: 'black',
  display: 'inline',
  font: '14px System',
  listStyle: 'none',
  margin: 0,
  padding: 0,
  position: 'relative',
  textAlign: 'start',
  textDecoration: 'none',
  whiteSpace: 'pre-wrap',
  wordWrap: 'break-word',
};
const inherited = { color: 'inherit', font: 'inherit', textAlign: 'inherit', whiteSpace: 'inherit' };
const styles = StyleSheet.create({
  text$raw: text,
  textHasAncestor$raw: { ...text, ...inherited },
  oneLine: {
    maxWidth: '100%',
    overflow: 'hidden',
    textOverflow: 'ellipsis',
    whiteSpace: 'nowrap',
    wordWrap: 'normal',
  },
  lines: {
    display: '-webkit-box',
    maxWidth: '100%',
    overflow: 'clip',
    textOverflow: 'ellipsis',
    WebkitBoxOrient: 'vertical',
  },
  notSelectable: { userSelect: 'none' },
  selectable: { userSelect: 'text' },
  pressable: { cursor: 'pointer' },
});

type Press = (event: MouseEvent) => void;

/**
 * True for children such as ["R$ ", 10]: nothing among them could read the context, so the
 * provider can be left out.
 */
const isWords = (children: ReactNode): boolean =>
  typeof children !== 'object' || children === null || (Array.isArray(children) && children.every(isWords));

const Text = forwardRef<unknown, Props>((props, ref) => {
  const inText = useContext<boolean>(TextAncestorContext);
  const passed = ref ? undefined : forElement(props);
  // Null also means that the text is drawn here, only without props to pass on.
  if (passed === undefined) return <ToolkitText {...props} ref={ref} />;

  const { numberOfLines, selectable, onPress } = props as {
    numberOfLines?: number;
    selectable?: boolean;
    onPress?: Press;
  };
  const children = props.children as ReactNode;
  const isCut = numberOfLines != null && numberOfLines > 1;
  // Later entries win: the caller's style can override the cutting of lines, but not `selectable`
  // or the pointer.
  const style = [
    isCut && { WebkitLineClamp: numberOfLines },
    inText ? styles.textHasAncestor$raw : styles.text$raw,
    numberOfLines === 1 && styles.oneLine,
    isCut && styles.lines,
    props.style,
    selectable === true && styles.selectable,
    selectable === false && styles.notSelectable,
    onPress && styles.pressable,
  ];
  const own: Props = { children };
  if (!inText) own.dir = 'auto';
  if (onPress && !props.onClick) {
    own.onClick = (event: MouseEvent) => {
      // Otherwise a press on a text within a pressable card would press the card, too.
      event.stopPropagation();
      onPress(event);
    };
  }
  const drawn = element(inText ? 'span' : 'div', passed, style, own);
  return inText || isWords(children) ? (
    drawn
  ) : (
    <TextAncestorContext.Provider value>{drawn}</TextAncestorContext.Provider>
  );
});
Text.displayName = 'Text';

export default Text;
