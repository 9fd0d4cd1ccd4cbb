import type { PodcastShow } from "../../../data/records/podcast";
import type { Bearer } from "../../accounts";
import { shows } from "../../content/shows";
import type { Part } from "../../server/service";
import type { World } from "../../world";
import { forEveryone, pageOf, Refusal } from "./answers";

/** What readers queued and heard. */
export const createListening = () => ({});

const catalogue: readonly PodcastShow[] = Object.values(shows);

/** A show as one reader gets it, or a guest. */
const shownTo =
  ({ follows, settings }: World, reader: Bearer | null) =>
  (show: PodcastShow): PodcastShow => ({
    ...show,
    cover: show.cover && `${settings.S3_BASE_URL}${show.cover}`,
    is_followed: Boolean(reader && follows.get(reader.id)?.has(`show ${show.id}`)),
  });

/** The shows with their episodes, and each reader's queue and history. */
export const podcasts: Part = {
  open: (world) =>
    forEveryone(world, true, {
      "GET /api/podcast-show/": ({ query }, reader) => {
        const inEdition = catalogue.filter(({ lang }) => lang === (query.lang || "en"));
        return { data: pageOf(inEdition.map(shownTo(world, reader)), query) };
      },
      "GET /api/podcast-show/:id": ({ params }, reader) => {
        const show = catalogue.find(({ id }) => id === params.id);
        if (!show) throw new Refusal("Show not found");
        return { data: shownTo(world, reader)(show) };
      },
    }),
};
