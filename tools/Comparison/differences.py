"""Prints the drags that ended otherwise on two builds, with what became of each thing before and after."""
import re
import sys
from pathlib import Path

NEARBY = 0.3


def read(path):
    return [line.rstrip("\n").split("\t") for line in path.open(encoding="utf-8")]


def sights(text):
    return dict(sight.split(": ", 1) for sight in text.split("; ") if sight)


def same(one, other):
    """Whether a thing has the same holder, is seen as well, and is about where it was."""
    place = r" (-?[\d.]+) (-?[\d.]+)"
    spots = [[float(value) for value in match.groups()] for match in (re.search(place, sight) for sight in (one, other)) if match]
    near = len(spots) != 2 or all(abs(a - b) <= NEARBY for a, b in zip(*spots))
    return near and re.sub(place, "", one) == re.sub(place, "", other)


drags = different = 0
for before in sorted(Path(sys.argv[1]).glob("*-before.tsv")):
    place = before.name.removesuffix("-before.tsv")
    for (script, old), (_, new) in zip(read(before), read(before.with_name(f"{place}-after.tsv"))):
        drags += 1
        old, new = sights(old), sights(new)
        changes = [(thing, old[thing], new[thing]) for thing in sorted(old.keys() & new.keys())] # Both began there.
        changes = [change for change in changes if not same(*change[1:])]
        if changes:
            different += 1
            print(f"{place}: {script}")
            for thing, was, now in changes:
                print(f"    {thing}\n        before: {was}\n        now:    {now}")
print(f"{different} of {drags} drags ended otherwise")
