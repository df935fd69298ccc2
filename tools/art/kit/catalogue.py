"""Finds the families, and the drawings in them."""

import importlib
from collections import defaultdict
from dataclasses import dataclass
from functools import partial
from pathlib import Path
from typing import Callable

from .paint import fills_of

_drawings_by_module = defaultdict(list)


@dataclass(frozen=True)
class Drawing:
    name: str
    draw: Callable
    frames: int | None

    def pictures(self):
        """The fills of each frame; a still drawing has one."""
        if self.frames is None:
            return [fills_of(self.draw())]
        return [fills_of(self.draw(frame)) for frame in range(self.frames)]


@dataclass(frozen=True)
class Family:
    """One module under families/. Its first folder names the bundle."""

    parts: tuple

    @property
    def name(self):
        return "/".join(self.parts)

    @property
    def folder(self):
        bundle, *rest = self.parts
        return Path(bundle.title().replace("_", ""), *(part.replace("_", "-") for part in rest))

    def answers_to(self, name):
        return f"/{name.strip('/')}/" in f"/{self.name}/"

    def load_drawings(self):
        module = importlib.import_module(".".join(("families", *self.parts)))
        return _drawings_by_module[module.__name__]


def find_families(folder):
    """Modules whose name starts with an underscore hold shared parts, and are no families."""
    return [Family(path.relative_to(folder).with_suffix("").parts)
            for path in sorted(folder.rglob("*.py")) if not path.name.startswith("_")]


def drawing(function=None, *, name=None, variants=None, frames=None):
    """Marks a function as a drawing, named as the function is: `toy_box` prints toy-box.svg.

    variants: {"red": CORAL} prints NAME-red, and passes CORAL to the function. A `name` may place the word: "bed-{}-blanket".
    frames: prints NAME.0, NAME.1 ..., and passes the frame's number as the last argument.
    """
    if function is None:
        return partial(drawing, name=name, variants=variants, frames=frames)
    name = name or function.__name__.replace("_", "-")
    drawings = _drawings_by_module[function.__module__]
    if variants is None:
        drawings.append(Drawing(name, function, frames))
    else:
        pattern = name if "{}" in name else name + "-{}"
        drawings.extend(Drawing(pattern.format(word), partial(function, value), frames) for word, value in variants.items())
    return function
