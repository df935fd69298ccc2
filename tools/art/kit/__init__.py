"""All that a family of drawings needs: `from kit import *`."""

from .catalogue import drawing
from .paint import *
from .palette import *
from .placing import *
from .shapes import *
