/** Formats an amount in paise or cents: 499900 becomes "₹4,999", and 625 becomes "$6.25". */
export const formatPrice = (cents: number, currency: string) =>
  new Intl.NumberFormat("en-IN", {
    style: "currency",
    currency,
    minimumFractionDigits: cents % 100 ? 2 : 0,
    maximumFractionDigits: 2,
  }).format(cents / 100);
