export const onboarding = {
  title1: "Reader Funded",
  description1: "Stories funded by you. Not advertisers",
  title2: "Podcasts",
  description2: "From politics to pop culture, deep dives to quick discussions, podcasts that make you smarter",
  title3: "Ground Reports",
  description3: "Voices and stories from the ground",
  title4: "Ad Free",
  description4: "Our motto: When advertisers pay, advertisers are served",
};
