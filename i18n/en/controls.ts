/** What the shared controls say by themselves. */
export const controls = {
  page: "Page",
  pageOf: "{{page}} of {{count}}",
  swipe: "⬅️ Swipe ➡️",
  previous: "PREVIOUS",
  next: "NEXT",
  previousSlide: "Previous Slide",
  previousSlideHint: "Press to view the previous slide",
  nextSlide: "Next Slide",
  nextSlideHint: "Press to view the next slide",
  choosePicture: "Choose a picture",
  camera: "Camera",
  gallery: "Media",
  remove: "Remove",
  pictureTooLarge: "File size should be less than {{limit}}MB",
  cameraRefused: "The camera is switched off for this app. You can allow it in the phone’s settings.",
};
