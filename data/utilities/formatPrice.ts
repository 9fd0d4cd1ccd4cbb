/** Formats hundredths of a currency unit: "₹4,999", "$6.25". */
export const formatPrice = (cents: number, currency: string) =>
  new Intl.NumberFormat("en-IN", {
    style: "currency",
    currency,
    minimumFractionDigits: cents % 100 ? 2 : 0,
    maximumFractionDigits: 2,
  }).format(cents / 100);
