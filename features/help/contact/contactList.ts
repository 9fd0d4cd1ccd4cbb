import { mail, phone, web } from "../../../data/config/contacts";

const email = (text: string, address: string) => ({ text, type: "email", url: `mailto:${address}` }) as const;
const page = (text: string, url: string) => ({ text, type: "url", url }) as const;

/** One address for each concern, and two forms. */
export const contactList = [
  { id: 1, ...email("For submissions and editorial", mail.editorial) },
  { id: 2, ...email("For internships and jobs", mail.careers) },
  { id: 3, ...email("For podcast letters and feedback", mail.podcasts) },
  { id: 4, ...email("For subscription queries and support", mail.subscriptions) },
  { id: 5, ...email("For event partnerships", mail.partnerships) },
  { id: 6, ...email("For Kesto Media Mela", mail.events) },
  { id: 7, ...email("For merchandise related queries", mail.shop) },
  { id: 8, ...page("Grievance Redressal form", web.grievances) },
  { id: 11, ...page("Contact Us", web.contact) },
] as const;

export const footerMail = { text: `Email: ${mail.subscriptions}`, url: `mailto:${mail.subscriptions}` };
export const footerPhone = { text: `Mobile: ${phone.shown}`, url: phone.link };

/** The signs are glyphs. */
export const socialLinkList = [
  { id: 1, title: "Facebook", icon: "facebook|FontAwesome", url: web.facebook },
  { id: 2, title: "Twitter", icon: "twitter|FontAwesome", url: web.twitter },
  { id: 3, title: "Instagram", icon: "instagram|FontAwesome", url: web.instagram },
  { id: 4, title: "Telegram", icon: "telegram|FontAwesome", url: web.telegram },
  { id: 5, title: "Apple Podcasts", icon: "podcast|FontAwesome", url: web.applePodcasts },
  { id: 6, title: "YouTube", icon: "youtube-play|FontAwesome", url: web.youtube },
  { id: 7, title: "LinkedIn", icon: "linkedin|FontAwesome", url: web.linkedin },
  { id: 8, title: "RSS Feed", icon: "rss|FontAwesome", url: web.feed },
  { id: 9, title: "Spotify", icon: "spotify|FontAwesome", url: web.spotify },
] as const;

/** An app that no icon family knows is told by its initials. */
export const podcastAppList = [
  { id: 1, title: "Apple Podcasts", icon: "podcast|FontAwesome", url: web.downstreamOnApple },
  { id: 3, title: "Pocket Casts", initials: "PC", url: web.pocketCasts },
  { id: 4, title: "Podcast Addict", initials: "PA", url: web.podcastAddict },
] as const;
