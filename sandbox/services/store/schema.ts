import { buildSchema } from "graphql";

/** The part of the storefront API's GraphQL schema that the app uses. */
export const schema = buildSchema(`
  scalar URL
  scalar Decimal
  enum CurrencyCode { INR }
  enum CountryCode { IN }
  enum CartErrorCode { INVALID INVALID_MERCHANDISE_LINE MAXIMUM_EXCEEDED ZIP_CODE_NOT_SUPPORTED ADDRESS_FIELD_DOES_NOT_MATCH_EXPECTED_PATTERN }
  enum CartWarningCode { MERCHANDISE_NOT_ENOUGH_STOCK MERCHANDISE_OUT_OF_STOCK }

  type Query {
    products(first: Int, after: String): ProductConnection!
    product(id: ID, handle: String): Product
    cart(id: ID!): Cart
  }
  type Mutation {
    cartCreate(input: CartInput): CartPayload
    cartLinesAdd(cartId: ID!, lines: [CartLineInput!]!): CartPayload
    cartLinesUpdate(cartId: ID!, lines: [CartLineUpdateInput!]!): CartPayload
    cartLinesRemove(cartId: ID!, lineIds: [ID!]!): CartPayload
    cartDeliveryAddressesReplace(cartId: ID!, addresses: [CartSelectableAddressInput!]!): CartPayload
  }

  type PageInfo { hasNextPage: Boolean! endCursor: String }
  type MoneyV2 { amount: Decimal! currencyCode: CurrencyCode! }
  type Image { id: ID url(transform: ImageTransformInput): URL! altText: String }
  type ImageConnection { nodes: [Image!]! }
  type ProductConnection { nodes: [Product!]! pageInfo: PageInfo! }
  type ProductVariantConnection { nodes: [ProductVariant!]! }
  type ProductOption { id: ID! name: String! optionValues: [ProductOptionValue!]! }
  type ProductOptionValue { id: ID! name: String! }
  type SelectedOption { name: String! value: String! }
  type Product {
    id: ID!
    title: String!
    description: String!
    productType: String!
    images(first: Int): ImageConnection!
    options(first: Int): [ProductOption!]!
    variants(first: Int): ProductVariantConnection!
  }
  type ProductVariant {
    id: ID!
    title: String!
    availableForSale: Boolean!
    price: MoneyV2!
    image: Image
    selectedOptions: [SelectedOption!]!
    product: Product!
  }

  type Cart { id: ID! checkoutUrl: URL! cost: CartCost! lines(first: Int): BaseCartLineConnection! }
  type CartCost { subtotalAmount: MoneyV2! totalAmount: MoneyV2! }
  interface BaseCartLine { id: ID! quantity: Int! merchandise: Merchandise! }
  type CartLine implements BaseCartLine { id: ID! quantity: Int! merchandise: Merchandise! }
  type BaseCartLineConnection { nodes: [BaseCartLine!]! }
  union Merchandise = ProductVariant

  type CartUserError { code: CartErrorCode field: [String!] message: String! }
  type CartWarning { code: CartWarningCode! message: String! target: ID! }
  type CartPayload { cart: Cart userErrors: [CartUserError!]! warnings: [CartWarning!]! }

  input ImageTransformInput { maxWidth: Int maxHeight: Int }
  input CartInput { lines: [CartLineInput!] }
  input CartLineInput { merchandiseId: ID! quantity: Int }
  input CartLineUpdateInput { id: ID! quantity: Int merchandiseId: ID }
  input CartSelectableAddressInput { address: CartAddressInput! selected: Boolean oneTimeUse: Boolean }
  input CartAddressInput { deliveryAddress: CartDeliveryAddressInput }
  input CartDeliveryAddressInput {
    firstName: String
    lastName: String
    phone: String
    address1: String
    address2: String
    city: String
    provinceCode: String
    zip: String
    countryCode: CountryCode
    company: String
  }
`);
