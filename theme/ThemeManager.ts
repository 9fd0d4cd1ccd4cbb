import { deviceStorage } from "../data/storage/deviceStorage";
import { createNotifier } from "../data/utilities/createNotifier";

type Table<Palette> = Readonly<Record<string, Palette>>;

/** The palette in force with its name: a new record for every change. */
interface ActiveTheme<Palette> {
  theme: string;
  colors: Palette;
}

/** Knows the palette in force, offers its colours as fields of its own, and remembers the choice. */
class Manager<Palette extends object> {
  _theme: string;
  private activeTheme: ActiveTheme<Palette> | undefined;
  private readonly change = createNotifier();
  readonly subscribe = this.change.subscribe;

  constructor(private readonly palettes: Table<Palette>) {
    this._theme = this._getDefaultTheme();
    this.setTheme(this._theme, true);
    void this.getStoredTheme();
  }

  _getDefaultTheme = () => Object.keys(this.palettes)[0] ?? "";
  getTheme = () => this._theme;
  getActiveTheme = () => this.activeTheme as ActiveTheme<Palette>;

  setTheme(name: string, dontStore = false, onApplied?: () => void) {
    this._theme = Object.hasOwn(this.palettes, name) ? name : this._getDefaultTheme();
    if (!dontStore) deviceStorage.setItem("theme", this._theme).catch(() => undefined);
    const palette = this.palettes[this._theme] as Palette;
    this.activeTheme = { theme: this._theme, colors: palette };
    Object.assign(this, palette);
    onApplied?.();
    this.change.notify();
  }

  async getStoredTheme() {
    const stored = await deviceStorage.getItem("theme").catch(() => undefined);
    if (stored !== undefined) this.setTheme(stored ?? "");
  }
}

export type ThemeManager<Palette extends object> = Manager<Palette> & Readonly<Palette>;
/** The palettes' fields are put on the manager as it is made. */
export const ThemeManager = Manager as new <Palette extends object>(palettes: Table<Palette>) => ThemeManager<Palette>;
