/** Unused texts, which no screen shows. The texts of the subscription FAQ are in `subscribe`. */
export const subscriptionfaq = {
  settings: "Settings",
  KestoValdra: "Kesto Valdra",
};
