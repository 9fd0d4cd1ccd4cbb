export const header = {
  settings: "Settings",
  Subscribe: "Subscribe",
  Gift: "Gift",
  Renew: "Renew",
  back: "Back",
};
