export const story = {
  live: "LIVE",
  summary: "Summary",
  listen: "You can now listen to this article",
  share: "Share",
  support: "Support Independent Media",
  tags: "Tags",
  playArticle: "Play the article",
  pauseArticle: "Pause the article",
  backward: "Back 10 seconds",
  forward: "Forward 10 seconds",
  picture: "Picture",
  pictureHint: "Shows the picture by itself",
  recordingFailed: "The recording can’t be played right now. Press play to try again.",
  forSubscribers: "This story is for subscribers",
  forSubscribersText:
    "Our reporting is paid for by the people who read it. With a subscription you read this story to its end, and every other one.",
  haveSubscription: "I have a subscription: log in",
};
