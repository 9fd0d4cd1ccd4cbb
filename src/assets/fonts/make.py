"""Generates the app's font files, each with Latin and Devanagari letters of the same size and weight.

Only run this script to change the fonts, and commit the results. It needs Debian's python3-fonttools and
fonts-opendyslexic, and the source fonts from npm, installed outside of this project:

    npm install --prefix FOLDER @expo-google-fonts/{zilla-slab,karma,figtree,mukta}
    python3 make.py FOLDER/node_modules/@expo-google-fonts /usr/share/fonts/opentype/opendyslexic
"""

import sys
from pathlib import Path
from tempfile import TemporaryDirectory

from fontTools.merge import Merger
from fontTools.pens.boundsPen import BoundsPen
from fontTools.pens.cu2quPen import Cu2QuPen
from fontTools.pens.recordingPen import DecomposingRecordingPen
from fontTools.pens.transformPen import TransformPen
from fontTools.pens.ttGlyphPen import TTGlyphPen
from fontTools.subset import Options, Subsetter
from fontTools.ttLib import TTFont, newTable
from fontTools.ttLib.scaleUpem import scale_upem

EM = 1000
# The same in every file, so that the line height stays the same when the user changes the font. Leaves space for the
# marks above and below Devanagari letters, and centres capitals.
ASCENT, DESCENT = 960, 320

LATIN = {*range(0x20, 0x180), *range(0x218, 0x21C), 0x2BC, *range(0x2000, 0x208F), *range(0x20A0, 0x20C0),
         0x2116, 0x2122, *range(0x2190, 0x219A), 0x2212, 0x2248, 0x2260, 0x2264, 0x2265}
DEVANAGARI = {*range(0x900, 0x980), 0x200C, 0x200D, 0x25CC}
RUPEE = 0x20B9

# React Native can't raise or lower letters, so superscript and subscript need characters of their own.
FIGURES = "0123456789+−=()"
SHIFTED = (("⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻⁼⁽⁾", 0.38), ("₀₁₂₃₄₅₆₇₈₉₊₋₌₍₎", -0.14))

LATIN_FEATURES = ["ccmp", "kern", "liga", "locl", "mark", "mkmk", "tnum"]
DEVANAGARI_FEATURES = ["abvm", "abvs", "akhn", "blwf", "blwm", "blws", "cjct", "dist", "half", "haln", "kern", "liga",
                       "nukt", "pref", "pres", "pstf", "psts", "rkrf", "rphf", "vatu"]

# Registered name: Latin source, its scale factor, Devanagari source, minimum width of a space.
# Devanagari has no italics and stays upright.
FACES = {
    "QuatroSlab-Regular": ("zilla-slab/400Regular/ZillaSlab_400Regular.ttf", 1, "karma/400Regular/Karma_400Regular.ttf", 240),
    "QuatroSlab-Medium": ("zilla-slab/500Medium/ZillaSlab_500Medium.ttf", 1, "karma/500Medium/Karma_500Medium.ttf", 240),
    "QuatroSlab-SemiBold": ("zilla-slab/600SemiBold/ZillaSlab_600SemiBold.ttf", 1, "karma/600SemiBold/Karma_600SemiBold.ttf", 240),
    "QuatroSlab-Bold": ("zilla-slab/700Bold/ZillaSlab_700Bold.ttf", 1, "karma/700Bold/Karma_700Bold.ttf", 240),
    "QuatroSlab-Italic": ("zilla-slab/500Medium_Italic/ZillaSlab_500Medium_Italic.ttf", 1, "karma/500Medium/Karma_500Medium.ttf", 240),
    "ProximaNova-Regular": ("figtree/400Regular/Figtree_400Regular.ttf", 1, "mukta/400Regular/Mukta_400Regular.ttf", 250),
    "ProximaNova-Italic": ("figtree/400Regular_Italic/Figtree_400Regular_Italic.ttf", 1, "mukta/400Regular/Mukta_400Regular.ttf", 250),
    "ProximaNova-Bold": ("figtree/700Bold/Figtree_700Bold.ttf", 1, "mukta/700Bold/Mukta_700Bold.ttf", 250),
    "OpenDyslexic-Regular": ("OpenDyslexic-Regular.otf", 0.92, "mukta/500Medium/Mukta_500Medium.ttf", 360),
    "OpenDyslexic-Italic": ("OpenDyslexic-Italic.otf", 0.92, "mukta/500Medium/Mukta_500Medium.ttf", 360),
    "OpenDyslexic-Bold": ("OpenDyslexic-Bold.otf", 0.92, "mukta/700Bold/Mukta_700Bold.ttf", 360),
}


def get_top(font, character):
    pen = BoundsPen(font.getGlyphSet())
    font.getGlyphSet()[font.getBestCmap()[ord(character)]].draw(pen)
    return pen.bounds[3]


def resize(font, factor):
    scale_upem(font, round(font["head"].unitsPerEm * factor))
    font["head"].unitsPerEm = EM


def subset(font, characters, features, scripts):
    options = Options(layout_features=features, layout_scripts=scripts, hinting=False, glyph_names=False,
                      notdef_outline=True, legacy_kern=False, drop_tables=["DSIG", "FFTM", "gasp", "meta"])
    subsetter = Subsetter(options)
    subsetter.populate(unicodes=characters)
    subsetter.subset(font)


def use_tall_figures(font):
    """Makes digits as tall as capitals. The source's default digits vary in height like lower-case letters."""
    subtables = [subtable for feature in font["GSUB"].table.FeatureList.FeatureRecord if feature.FeatureTag == "lnum"
                 for lookup in feature.Feature.LookupListIndex for subtable in font["GSUB"].table.LookupList.Lookup[lookup].SubTable]
    tall = {}
    for subtable in subtables:
        tall.update(getattr(subtable, "ExtSubTable", subtable).mapping)
    for table in font["cmap"].tables:
        for code, glyph in table.cmap.items():
            if chr(code).isdigit() or chr(code) in "#%‰$¢£¥€₹":
                table.cmap[code] = tall.get(glyph, glyph)


def to_truetype(font):
    """Converts the outlines to TrueType, because both scripts in a file need the same format."""
    glyphs, outlines = font.getGlyphSet(), {}
    for name in font.getGlyphOrder():
        pen = TTGlyphPen(None)
        glyphs[name].draw(Cu2QuPen(pen, max_err=2, reverse_direction=True))
        outlines[name] = pen.glyph()
    font["loca"], font["glyf"] = newTable("loca"), newTable("glyf")
    font["glyf"].glyphOrder, font["glyf"].glyphs = font.getGlyphOrder(), outlines
    font["maxp"].tableVersion = 0x00010000
    for field in ("maxZones", "maxTwilightPoints", "maxStorage", "maxFunctionDefs", "maxInstructionDefs",
                  "maxStackElements", "maxSizeOfInstructions", "maxComponentElements"):
        setattr(font["maxp"], field, 1 if field == "maxZones" else 0)
    del font["CFF "]
    font.sfntVersion = "\000\001\000\000"


def shift_figures(font):
    """Adds missing superscript and subscript characters by scaling the normal ones. If a digit is missing, replaces all."""
    known, glyphs = font.getBestCmap(), font.getGlyphSet()
    for row, rise in SHIFTED:
        has_figures = all(ord(digit) in known for digit in row[:10])
        for figure, shifted in zip(FIGURES, row):
            if ord(shifted) in known and (has_figures or not figure.isdigit()):
                continue
            source, name = known[ord(figure)], f"uni{ord(shifted):04X}"
            outline, pen = DecomposingRecordingPen(glyphs), TTGlyphPen(None)
            glyphs[source].draw(outline)
            outline.replay(TransformPen(pen, (0.62, 0, 0, 0.62, 0, rise * get_top(font, "H"))))
            font["glyf"][name] = glyph = pen.glyph()
            glyph.recalcBounds(font["glyf"])
            font["hmtx"][name] = (round(font["hmtx"][source][0] * 0.62), glyph.xMin)
            for table in font["cmap"].tables:
                if table.isUnicode():
                    table.cmap[ord(shifted)] = name
    font.setGlyphOrder(font["glyf"].glyphOrder)


def merge_credits(*sources):
    """Returns the sources' copyright notices (name id 0) and licences (name id 13)."""
    return {number: "\n".join(dict.fromkeys(source["name"].getDebugName(number).strip() for source in sources))
            for number in (0, 13)}


def set_names(font, name, credits):
    """Sets all names to the registered one: Android finds a font by its file name, iOS by the names inside."""
    font["name"] = newTable("name")
    font["name"].names = []
    for number, text in {**credits, 1: name, 2: "Regular", 3: name, 4: name, 5: "Version 1.0", 6: name}.items():
        font["name"].setName(text, number, 3, 1, 0x409)


def set_metrics(font):
    horizontal, system = font["hhea"], font["OS/2"]
    horizontal.ascent = system.sTypoAscender = system.usWinAscent = ASCENT
    horizontal.descent = system.sTypoDescender = -DESCENT
    system.usWinDescent = DESCENT
    horizontal.lineGap = system.sTypoLineGap = 0
    # Declare each file as a family with a single regular font, so that no system looks for other weights.
    system.version, system.usWeightClass, system.fsType = 4, 400, 0
    system.fsSelection = 1 << 6 | 1 << 7
    font["head"].macStyle = 0


def make(name, packages, dyslexic):
    latin_file, latin_size, devanagari_file, space = FACES[name]
    folder = dyslexic if latin_file.endswith(".otf") else packages
    latin, devanagari = TTFont(folder / latin_file), TTFont(packages / devanagari_file)
    credits = merge_credits(latin, devanagari)
    if "GSUB" in latin and any(feature.FeatureTag == "lnum" for feature in latin["GSUB"].table.FeatureList.FeatureRecord):
        use_tall_figures(latin)
    has_rupee = RUPEE in latin.getBestCmap()

    if "CFF " in latin:
        to_truetype(latin)
    resize(latin, latin_size)
    # Align the top line of Devanagari letters with the top of Latin capitals.
    resize(devanagari, get_top(latin, "H") / get_top(devanagari, "ा"))
    shift_figures(latin)
    subset(latin, LATIN - DEVANAGARI, LATIN_FEATURES, ["DFLT", "latn"])
    subset(devanagari, DEVANAGARI | (set() if has_rupee else {RUPEE}), DEVANAGARI_FEATURES, ["dev2", "deva"])
    for character in (0x20, 0xA0):
        glyph = latin.getBestCmap()[character]
        latin["hmtx"][glyph] = (max(space, latin["hmtx"][glyph][0]), 0)

    with TemporaryDirectory() as parts:
        files = [f"{parts}/latin.ttf", f"{parts}/devanagari.ttf"]
        latin.save(files[0])
        devanagari.save(files[1])
        font = Merger().merge(files)
    set_names(font, name, credits)
    set_metrics(font)
    font["post"].formatType = 3
    # Use the source's timestamps, so that a file only changes when its letters do.
    font.recalcTimestamp = False
    font["head"].created = font["head"].modified = latin["head"].created
    target = Path(__file__).with_name(f"{name}.ttf")
    font.save(target)
    print(f"{target.name}  {target.stat().st_size // 1000} kB")


if __name__ == "__main__":
    for face in FACES:
        make(face, *map(Path, sys.argv[1:3]))
