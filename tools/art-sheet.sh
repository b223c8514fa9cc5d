#!/usr/bin/env bash
# Creates a contact sheet, to compare drawings side by side:
#   tools/art-sheet.sh sheet.png Pieces Pets/Cat ...
# It shows each drawing large, and below in the size of a cell in the default window, in colour and in grey.
set -euo pipefail
command -v rsvg-convert >/dev/null && command -v montage >/dev/null || { echo "Missing: apt-get install librsvg2-bin imagemagick" >&2; exit 1; }
[ $# -ge 2 ] || { sed -n '2,4s/^# //p' "$0" >&2; exit 2; }
out=$(realpath -m "$1"); shift
cd "$(dirname "$0")/../content/art"
work=$(mktemp -d); trap 'rm -rf "$work"' EXIT

files=()
for key in "$@"; do
    if [ -d "$key" ]; then while read -r file; do files+=("$file"); done < <(find "$key" -name '*.svg' | sort)
    else files+=("$key.svg"); fi
done

large=(); small=()
for file in "${files[@]}"; do
    name=${file%.svg}; name=${name//\//_}
    rsvg-convert -w 160 -h 160 --keep-aspect-ratio "$file" -o "$work/$name.png"
    rsvg-convert -w 54 -h 54 --keep-aspect-ratio "$file" -o "$work/$name.small.png"
    large+=(-label "$(basename "$file" .svg)" "$work/$name.png"); small+=("$work/$name.small.png")
done

montage "${large[@]}" -background '#35224A' -fill '#FFF3DC' -geometry 160x160+12+8 -tile 8x "$work/large.sheet.png"
montage "${small[@]}" -background '#35224A' -geometry 54x54+4+4 -tile 23x "$work/small.sheet.png"
convert "$work/small.sheet.png" -colorspace Gray "$work/grey.sheet.png"
convert "$work/large.sheet.png" "$work/small.sheet.png" "$work/grey.sheet.png" -background '#35224A' -append "$out"
