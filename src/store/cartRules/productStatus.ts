type Stocked = {
  product_status_id?: number;
  next_product_status_id?: number;
  qt_real_stock?: number | null;
};

/**
 * The product with the status that follows from its stock: an available product that has run out gets its next status, or 2
 * (to be confirmed) if it has none. Product cards show this copy and add it to the cart.
 */
export function withEffectiveStatus<Product extends Stocked>(product: Product): Product {
  const hasRunOut = typeof product.qt_real_stock === 'number' && product.qt_real_stock < 1;
  return product.product_status_id === 1 && hasRunOut
    ? { ...product, product_status_id: product.next_product_status_id || 2 }
    : product;
}

/** Discontinued (3) and unavailable (4) products, and those without a status, have no price. */
export const showsPrice = ({ product_status_id: status }: Stocked) =>
  typeof status === 'number' && status !== 3 && status !== 4;
