export const bottomTab = {
  Home: "Home",
  Video: "Video",
  Videos: "Videos",
  Podcast: "Podcast",
  Saved: "Saved",
  Menu: "Menu",
  Accessibility: "Accessibility",
};
