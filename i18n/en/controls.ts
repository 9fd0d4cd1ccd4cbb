/** Default texts of the shared components. */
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
  cameraRefused: "Kestoria can’t use the camera. Allow camera access in your phone’s settings.",
};
