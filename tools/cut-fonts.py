#!/usr/bin/env python3
"""Fetches the game's fonts and cuts them down to the characters that it needs.

Run it again when texts use characters that a font lacks. It needs npm and hb-subset (Debian: libharfbuzz-bin).
"""
import pathlib
import subprocess
import sys
import tempfile

ROOT = pathlib.Path(__file__).resolve().parent.parent
FONTS = ROOT / "content" / "Fonts"
TEXTS = ROOT / "content" / "Texts"

LATIN = "U+0020-024F,U+0259,U+02B0-02FF,U+0300-036F,U+0400-052F,U+1E00-1EFF,U+2000-206F,U+20A0-20BF,U+2100-214F,U+2190-21FF,U+2200-22FF"
PUNCTUATION = "U+0020-007E,U+00A0-00FF,U+2010-2027,U+3000-303F,U+FF00-FFEF"


def rows(codec, first, last, offset=0xA0):
    """The characters of whole rows of an old national set: its authors put the common ones first."""
    return "".join(
        bytes((row + offset, cell + offset)).decode(codec, "ignore")
        for row in range(first, last + 1) for cell in range(1, 95))


# package, file in it, name here, ranges, common characters
CUTS = [
    ("exo-2", "500Medium/Exo2_500Medium", "Exo2-Medium", LATIN, ""),
    ("exo-2", "700Bold/Exo2_700Bold", "Exo2-Bold", LATIN, ""),
    ("exo-2", "800ExtraBold/Exo2_800ExtraBold", "Exo2-ExtraBold", LATIN, ""),
    ("noto-sans-thai", "600SemiBold/NotoSansThai_600SemiBold", "NotoSansThai", "U+0020-007E,U+0E00-0E7F,U+200B-200D,U+25CC", ""),
    ("noto-sans-kr", "600SemiBold/NotoSansKR_600SemiBold", "NotoSansKR", PUNCTUATION + ",U+3130-318F", rows("euc_kr", 16, 40)),
    ("noto-sans-jp", "600SemiBold/NotoSansJP_600SemiBold", "NotoSansJP", PUNCTUATION + ",U+3040-30FF", rows("euc_jp", 16, 47)),
    ("noto-sans-sc", "600SemiBold/NotoSansSC_600SemiBold", "NotoSansSC", PUNCTUATION, rows("gb2312", 16, 55)),
]


def main():
    used = "".join(sorted({letter for file in TEXTS.rglob("*.*") for letter in file.read_text("utf-8")})) if TEXTS.exists() else ""
    FONTS.mkdir(parents=True, exist_ok=True)
    with tempfile.TemporaryDirectory() as folder:
        packages = sorted({f"@expo-google-fonts/{cut[0]}" for cut in CUTS})
        subprocess.run(["npm", "install", "--no-audit", "--no-fund", "--prefix", folder, *packages], check=True)
        fetched = pathlib.Path(folder, "node_modules", "@expo-google-fonts")
        letters = pathlib.Path(folder, "letters.txt")
        for package, source, name, ranges, common in CUTS:
            letters.write_text(common + used, "utf-8")
            target = FONTS / f"{name}.ttf"
            subprocess.run([
                "hb-subset", f"--unicodes={ranges}", "--no-hinting", f"--output-file={target}", str(fetched / package / f"{source}.ttf")]
                if not common + used else [
                "hb-subset", f"--unicodes={ranges}", f"--text-file={letters}", "--no-hinting", f"--output-file={target}",
                str(fetched / package / f"{source}.ttf")], check=True)
            licence = (fetched / package / "LICENSE_FONT").read_text("utf-8")
            (FONTS / f"{name.split('-')[0]}-LICENSE.txt").write_text(licence, "utf-8")
            print(f"{target.relative_to(ROOT)}: {target.stat().st_size // 1024} kB")


if __name__ == "__main__":
    sys.exit(main())
