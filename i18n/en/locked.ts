/** What is for subscribers, and why. */
export const locked = {
  story: "This story is for subscribers",
  storyText:
    "Our reporting is paid for by the people who read it. With a subscription you read this story to its end, and every other one.",
  episode: "This episode is for subscribers",
  episodeText:
    "Our podcasts are paid for by the people who listen. With a subscription you hear this episode, and every other one.",
  comment: "Comments are for subscribers",
  commentText: "Everyone can read what is said here. With a subscription you join in, and read every story to its end.",
  haveSubscription: "I have a subscription: log in",
};
