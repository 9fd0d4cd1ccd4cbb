import { emails, phone, webUrls } from "../../../data/config/contacts";

const createEmailLink = (text: string, address: string) => ({ text, type: "email", url: `mailto:${address}` }) as const;
const createPageLink = (text: string, url: string) => ({ text, type: "url", url }) as const;

export const contactList = [
  { id: 1, ...createEmailLink("For submissions and editorial", emails.editorial) },
  { id: 2, ...createEmailLink("For internships and jobs", emails.careers) },
  { id: 3, ...createEmailLink("For podcast letters and feedback", emails.podcasts) },
  { id: 4, ...createEmailLink("For subscription queries and support", emails.subscriptions) },
  { id: 5, ...createEmailLink("For event partnerships", emails.partnerships) },
  { id: 6, ...createEmailLink("For Kesto Media Mela", emails.events) },
  { id: 7, ...createEmailLink("For merchandise related queries", emails.shop) },
  { id: 8, ...createPageLink("Grievance Redressal form", webUrls.grievances) },
  { id: 11, ...createPageLink("Contact Us", webUrls.contact) },
] as const;

export const footerEmail = { text: `Email: ${emails.subscriptions}`, url: `mailto:${emails.subscriptions}` };
export const footerPhone = { text: `Mobile: ${phone.text}`, url: phone.url };

export const socialLinkList = [
  { id: 1, title: "Facebook", icon: "facebook|FontAwesome", url: webUrls.facebook },
  { id: 2, title: "Twitter", icon: "twitter|FontAwesome", url: webUrls.twitter },
  { id: 3, title: "Instagram", icon: "instagram|FontAwesome", url: webUrls.instagram },
  { id: 4, title: "Telegram", icon: "telegram|FontAwesome", url: webUrls.telegram },
  { id: 5, title: "Apple Podcasts", icon: "podcast|FontAwesome", url: webUrls.applePodcasts },
  { id: 6, title: "YouTube", icon: "youtube-play|FontAwesome", url: webUrls.youtube },
  { id: 7, title: "LinkedIn", icon: "linkedin|FontAwesome", url: webUrls.linkedin },
  { id: 8, title: "RSS Feed", icon: "rss|FontAwesome", url: webUrls.feed },
  { id: 9, title: "Spotify", icon: "spotify|FontAwesome", url: webUrls.spotify },
] as const;

/** Apps without an icon show their initials. */
export const podcastAppList = [
  { id: 1, title: "Apple Podcasts", icon: "podcast|FontAwesome", url: webUrls.downstreamOnApple },
  { id: 3, title: "Pocket Casts", initials: "PC", url: webUrls.pocketCasts },
  { id: 4, title: "Podcast Addict", initials: "PA", url: webUrls.podcastAddict },
] as const;
