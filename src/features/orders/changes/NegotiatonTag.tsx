import { StatusTag } from '../../../components/texts/StatusTag';
import { appTheme } from '../../../components/theme';

type Props = { tag: string; color?: string; fontColor?: string };

/** A tag that tells how a line was changed, such as "Removido". */
export const NegotiatonTag = ({ tag, color, fontColor = appTheme.black }: Props) => (
  <StatusTag
    status={tag}
    color={color}
    textColor={fontColor}
    bold
    size={11}
    style={{ alignSelf: 'flex-start' }}
  />
);
