export const subscriptionfaq = {
  settings: "Settings",
  KestoValdra: "Kesto Valdra",
};
