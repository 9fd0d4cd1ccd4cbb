export const player = {
  notAvailable: "Podcast is not available right now, please check after sometime",
  notQueued: "Something went wrong (playlist)",
};
