import { deviceStorage } from "../data/storage/deviceStorage";
import { createNotifier } from "../data/utilities/createNotifier";

type PaletteTable<Palette> = Readonly<Record<string, Palette>>;

/**
 * The active palette. Create a new object for each change, because `useSyncExternalStore` only re-renders components if
 * it gets a different object.
 */
interface ActiveTheme<Palette> {
  /** Name of the palette, such as "DARK". */
  theme: string;
  colors: Palette;
}

/**
 * Contains the active palette. The palette's colours are also fields of the manager itself. `setTheme` saves the
 * palette's name on the device, unless `dontStore` is true.
 */
class Manager<Palette extends object> {
  _theme: string;
  private activeTheme: ActiveTheme<Palette> | undefined;
  private readonly changeNotifier = createNotifier();
  readonly subscribe = this.changeNotifier.subscribe;

  constructor(private readonly palettes: PaletteTable<Palette>) {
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
    this.changeNotifier.notify();
  }

  async getStoredTheme() {
    const storedName = await deviceStorage.getItem("theme").catch(() => undefined);
    if (storedName !== undefined) this.setTheme(storedName ?? "");
  }
}

export type ThemeManager<Palette extends object> = Manager<Palette> & Readonly<Palette>;
/** The class `Manager`. Its type also has the palette's colours, because `setTheme` copies them to each instance. */
export const ThemeManager = Manager as new <Palette extends object>(
  palettes: PaletteTable<Palette>,
) => ThemeManager<Palette>;
