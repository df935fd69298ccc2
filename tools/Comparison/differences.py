"""Prints the drags that ended otherwise on two builds, and the points at which somebody else answers a finger."""
import re
import sys
from collections import defaultdict
from pathlib import Path

NEARBY = 0.3


def pairs(results, kind):
    """The name of each place, and for each drag or point in it what became of it on both builds."""
    for before in sorted(results.glob(f"*-before.{kind}")):
        place = before.name.removesuffix(f"-before.{kind}")
        after = dict(read(before.with_name(f"{place}-after.{kind}")))
        for what, old in read(before):
            if what in after: # A place may have become narrower.
                yield place, what, old, after[what]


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


def compare_drags(results):
    drags = different = 0
    for place, script, old, new in pairs(results, "drags"):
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


def compare_touches(results):
    points, changed = 0, defaultdict(list)
    for place, point, old, new in pairs(results, "touches"):
        points += 1
        if old != new:
            changed[place, old, new].append(point)
    for (place, old, new), where in changed.items():
        print(f"{place}: {len(where)} points, one at {where[len(where) // 2]}\n    before: {old}\n    now:    {new}")
    print(f"{sum(map(len, changed.values()))} of {points} points are answered by somebody else")


compare_drags(Path(sys.argv[1]))
compare_touches(Path(sys.argv[1]))
