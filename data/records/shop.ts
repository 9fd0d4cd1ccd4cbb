interface Price {
  /** A decimal text in rupees, shown as the store gives it. */
  amount: string;
}

export interface StoreImage {
  id: string;
  src: string;
}

export interface StoreVariant {
  id: string;
  /** "Default Title" for the only variant of a product without options. */
  title: string;
  available: boolean;
  price: Price;
  image?: StoreImage;
  selectedOptions: readonly { name: string; value: string }[];
}

export interface StoreProduct {
  /** The storefront's own, such as "gid://shopify/Product/1". */
  id: string;
  title: string;
  description: string;
  /** Empty for a product without a type. */
  productType: string;
  images: readonly StoreImage[];
  options: readonly { id: string; name: string; values: readonly { value: string }[] }[];
  /** The first one is the default. */
  variants: readonly StoreVariant[];
  discount_percentage?: number | string;
  discount?: number | string;
}

export interface StoreLineItem {
  id: string;
  /** Of the product. */
  title: string;
  quantity: number;
  variant: StoreVariant;
}

/** The reader's cart. */
export interface StoreCheckout {
  /** Missing until the storefront has made the cart. */
  id?: string;
  /** One for each variant. */
  lineItems: readonly StoreLineItem[];
  subtotalPrice?: Price;
  totalTax?: Price;
  totalPrice?: Price;
  currencyCode?: string;
  webUrl?: string;
}

/** What the storefront says to a question about a cart. */
export interface CartResult {
  /** Null when there is no such cart, and with some refusals. */
  cart: StoreCheckout | null;
  /** Why it did not do all that was asked; "" when it did. */
  message: string;
  isRefused: boolean;
}

/** An order that was made of the cart. A cart that is changed afterwards gets another one, and each can be paid. */
export interface OpenOrder {
  id: string | number;
  /** The cart as it was ordered. */
  cart: StoreCheckout;
  /** The page on which it is paid, once. */
  invoice?: string;
  /** What was asked for, to know it again. */
  fingerprint: string;
}

/** One of the reader's delivery addresses. Old ones lack some fields. */
export interface ShippingAddress {
  id: number | string;
  first_name?: string;
  last_name?: string;
  mobile_number?: string;
  flat_no?: string;
  full_address?: string;
  city?: string;
  /** Its name, never its code. */
  state?: string;
  pincode?: string;
  is_default?: boolean;
}

/** One order of the history. */
export interface StoreOrder {
  id?: number | string;
  name: string;
  created_at?: string;
  line_items?: readonly unknown[];
  total_price: string;
  cancelled_at?: string | null;
  fulfillment_status?: string | null;
  order_status_url?: string;
}
