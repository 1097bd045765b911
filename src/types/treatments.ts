/** A field of medicine with free treatments. */
export interface SpecialProductCategory {
  id: number;
  nm_product_category: string;
  url_logo?: string | null;
}

/** A free treatment, offered through clinical research. */
export interface SpecialProduct {
  id: number;
}
