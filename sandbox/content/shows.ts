/*
 * Sample podcast data in two linked tables. The first takes show ids from the outlet configuration
 * and adds a name, a language code and a cover. The second builds episodes through a helper that
 * copies the show's id into each one, so the tie between the two rests on that id alone. The shows
 * must be declared first, because the episodes read them while the module loads.
 */
import { showIds } from "../../data/config/outlet";
import { picture } from "./desk/pictures";

/** The podcast shows that stories refer to. */
export const shows = {
  downstream: { id: showIds.downstream, name: "Downstream", language: "en", cover: picture("podcast-river") },
  inkedFinger: { id: showIds.inkedFinger, name: "Inked Finger", language: "en", cover: picture("podcast-finger") },
  faceToFace: { id: showIds.faceToFace, name: "The Long Answer", language: "en", cover: picture("podcast-faces") },
  looseThread: { id: showIds.looseThread, name: "Loose Thread", language: "en", cover: picture("podcast-thread") },
  diyaTale: { id: showIds.diyaTale, name: "दीया तले", language: "hi", cover: picture("podcast-lamp") },
  raatKaRadio: { id: showIds.raatKaRadio, name: "रात का रेडियो", language: "hi", cover: picture("podcast-moon") },
} as const;

/**
 * Joins a fixed 20-character prefix and a four-digit suffix into a 24-character episode id, so
 * "0101" gives an id that ends in 22b50101. Suffixes must differ between episodes, since nothing
 * here detects a duplicate. The first two digits follow the order of the shows and the last two
 * number the episode within its show. Only the id is read from the show, so a later change to its
 * name or cover needs no change here.
 */
const of = (show: { id: string }, id: string, title: string) => ({
  id: `65a2d4e6f8b1c30022b5${id}`,
  showId: show.id,
  title,
});

/** The episodes that stories embed. */
export const episodes = {
  riverWithoutSilt: of(shows.downstream, "0101", "The river that stopped bringing soil"),
  boothAtTheTop: of(shows.inkedFinger, "0201", "A booth for one voter"),
  judgeWhoWrote: of(shows.faceToFace, "0301", "The judge who wrote by hand"),
  missingRegister: of(shows.looseThread, "0401", "The missing register"),
  kuenKiYaad: of(shows.diyaTale, "0501", "कुएँ की याददाश्त"),
  aakhriCinema: of(shows.raatKaRadio, "0601", "आख़िरी शो, आख़िरी टिकट"),
} as const;
