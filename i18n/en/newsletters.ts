export const newsletters = {
  subscribed: "Successfully subscribed the newsletter",
  unsubscribed: "Successfully unsubscribed the newsletter",
  updated: "Successfully updated the newsletter",
  updating: "Updating newsletter",
  email: "Email:",
};
