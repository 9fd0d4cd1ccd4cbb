/** Not shown in the app. The texts of the subscription FAQ are in `subscribe`. */
export const subscriptionfaq = {
  settings: "Settings",
  KestoValdra: "Kesto Valdra",
};
