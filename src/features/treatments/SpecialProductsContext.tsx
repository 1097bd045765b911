import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import type { ProductSummary } from '../../types/catalogue';
import type { SpecialProduct, SpecialProductCategory } from '../../types/treatments';

/** What the product card shows of a record. */
export type CardFields = Pick<ProductSummary, 'nome_medicamento' | 'ap' | 'img_prod'>;

type Selection = {
  selectedCategory?: SpecialProductCategory;
  setSelectedCategory: (category: SpecialProductCategory) => void;
  /** The treatment as its list holds it. */
  selectedItem?: SpecialProduct & CardFields;
  setSelectedItem: (treatment: SpecialProduct & CardFields) => void;
};

const Context = createContext<Selection | undefined>(undefined);

/** Holds what was chosen for as long as the area of the free treatments is open. */
export function SpecialProductsProvider({ children }: { children: ReactNode }) {
  const [selectedCategory, setSelectedCategory] = useState<Selection['selectedCategory']>();
  const [selectedItem, setSelectedItem] = useState<Selection['selectedItem']>();
  const selection = useMemo(
    () => ({ selectedCategory, setSelectedCategory, selectedItem, setSelectedItem }),
    [selectedCategory, selectedItem],
  );
  return <Context value={selection}>{children}</Context>;
}

export function useSpecialProductsContext(): Selection {
  const selection = useContext(Context);
  if (!selection) throw new Error('Only the screens of the free treatments have a selection');
  return selection;
}
