import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import type { ProductSummary } from '../../types/catalogue';
import type { SpecialProduct, SpecialProductCategory } from '../../types/treatments';

/** The fields that the product card shows. */
export type CardFields = Pick<ProductSummary, 'nome_medicamento' | 'ap' | 'img_prod'>;

type Selection = {
  selectedCategory?: SpecialProductCategory;
  setSelectedCategory: (category: SpecialProductCategory) => void;
  /** The chosen treatment, with the fields of its card. */
  selectedItem?: SpecialProduct & CardFields;
  setSelectedItem: (treatment: SpecialProduct & CardFields) => void;
};

const Context = createContext<Selection | undefined>(undefined);

/** Keeps the chosen category and treatment while the screens of the free treatments are open. */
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
