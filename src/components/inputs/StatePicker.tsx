import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { SelectField } from './SelectField';

// biome-ignore format: one row per region of the list
const states = Object.entries({
  AC: 'Acre', AL: 'Alagoas', AP: 'Amapá', AM: 'Amazonas', BA: 'Bahia', CE: 'Ceará', DF: 'Distrito Federal', ES: 'Espirito Santo', GO: 'Goiás',
  MA: 'Maranhão', MT: 'Mato Grosso', MS: 'Mato Grosso do Sul', MG: 'Minas Gerais', PA: 'Pará', PB: 'Paraíba', PR: 'Paraná', PE: 'Pernambuco', PI: 'Piauí',
  RJ: 'Rio de Janeiro', RN: 'Rio Grande do Norte', RS: 'Rio Grande do Sul', RO: 'Rondônia', RR: 'Roraima', SC: 'Santa Catarina', SP: 'São Paulo', SE: 'Sergipe', TO: 'Tocantins',
}).map(([value, name]) => ({ value, name }));

type Props = Pick<ComponentProps<typeof SelectField>, 'style' | 'fontStyle' | 'placeholder'> & {
  /** Two-letter code. */
  selected?: string;
  onSelect: (code: string) => void;
  /** Shows the state's full name in place of its code. */
  showStateName?: boolean;
  /** Called with the full name of the selected state, at first and after each change. */
  saveName?: (name: string) => void;
  withIcon?: boolean;
};

/** The 27 federative units of Brazil. */
export function StatePicker({ selected, onSelect, showStateName, saveName, withIcon, ...look }: Props) {
  const name = states.find(({ value }) => value === selected)?.name ?? '';
  const tellName = useEffectEvent(() => saveName?.(name));
  useEffect(() => {
    if (selected) tellName();
  }, [selected]);

  return (
    <SelectField
      placeholder="Selecione seu estado"
      {...look}
      list={states}
      selected={selected}
      selectedText={showStateName ? name : undefined}
      label="Estado"
      icon={withIcon ? 'keyboard-arrow-down' : undefined}
      onSelect={({ value }) => onSelect(value)}
    />
  );
}
