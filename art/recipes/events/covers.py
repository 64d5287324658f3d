"""What hides the cells of a board: banks of mist and dunes of sand, painted one before the other."""
import math

from PIL import Image, ImageColor

from ..backgrounds.land import blend, np, step

CELL, SIZE, FINE = 160, 184, 3  # pixels of a cell and of its picture, and how much finer it is painted


class Cover:
    """Covers a cell from its upper left corner. It reaches beyond the right and the lower edge, below the covers of the
    neighbours, and repeats itself from left to right, so that no seam shows between covers."""

    def __init__(self, shadow, middle, pale, light):
        self.shadow, self.middle, self.pale, self.light = (np.array(ImageColor.getrgb(c)) / 255 for c in (shadow, middle, pale, light))
        self.y, self.x = (np.mgrid[: SIZE * FINE, : SIZE * FINE] + 0.5) / (CELL * FINE)
        self.picture = np.full((*self.x.shape, 3), self.shadow * 0.6 + self.middle * 0.4)
        self.solid = step(0.01, 0.1, self.y)
        self.depth = 0.2  # how dark the shadow behind the next bank is

    def mist(self, *puffs):
        """A bank with a round, lit upper edge; puffs: (x, y, radius). A fourth number says how often a puff curls."""
        edge = second = np.full(self.x.shape, 9.0)
        side, up, curl = np.zeros((3, *self.x.shape))
        for x, y, radius, *turns in puffs:
            right, down = (self.x - x + 0.5) % 1 - 0.5, self.y - y
            away, share = np.hypot(right, np.minimum(down, 0)) - radius, np.hypot(right, down) / radius
            mine = (away < edge) | (share < 0.99) if turns else away < edge
            second, edge = np.where(mine, edge, np.minimum(second, away)), np.where(mine, away, edge)
            side, up, curl = np.where(mine, right / radius, side), np.where(mine, -down / radius, up), np.where(mine, 0, curl)
            if turns:
                curl = np.where(share < 1, (share * turns[0] - np.arctan2(-down, right) / math.tau + 0.02) % 1, curl)
        top, round_part = min(y - radius for _, y, radius, *_ in puffs), step(-0.75, 0.5, up)
        sun = 0.66 * up - 0.42 * side + 0.62 * np.sqrt(np.clip(1 - side**2 - up**2, 0, 1))
        puffy = blend(blend(self.middle, self.pale, step(0.1, 0.6, sun)), self.light, step(0.5, 0.95, sun))
        colour = blend(blend(self.pale, self.middle, step(top + 0.05, top + 0.62, self.y)), puffy, round_part)
        colour = blend(colour, self.shadow, 0.3 * step(0.09, 0, second - edge) * step(-0.01, -0.07, edge) * round_part)
        colour = blend(colour, self.light, 0.85 * step(-0.034, -0.008, edge) * step(0, 0.7, 0.85 * up - 0.45 * side))
        groove = blend((self.shadow + self.middle) / 2, self.light, step(0, 0.6, curl) * step(1, 0.95, curl))
        self._lay(edge, blend(colour, groove, 0.8 * (curl > 0)))

    def dune(self, crest, hollow=0.0, swing=0.0, phase=0.0):
        """Sand with ripples below a lit crest, which sinks by `hollow` in the middle."""
        own = step(0.08, 0.35, self.x % 1) * step(0.92, 0.65, self.x % 1)
        line = crest + 0.03 * np.sin(math.tau * self.x + 1 + crest * 7)
        line = line + own * (hollow + swing * np.sin(math.tau * self.x + phase))
        below, slope = self.y - line, np.gradient(line, 1 / CELL / FINE, axis=1)
        edge = -below / np.hypot(1, slope)
        ripple = np.sin(math.tau * (15 * below + 0.35 * np.sin(math.tau * (2 * self.x + crest)))) * step(0.02, 0.07, below)
        colour = blend(self.pale, self.middle, step(0.02, 0.6, below))
        colour = blend(colour, self.light, step(0.22, 0.01, below) * np.clip(0.45 - 0.8 * slope, 0, 0.9))
        colour = blend(colour, self.light, 0.3 * np.clip(ripple, 0, 1) * step(0.45, 0.08, below))
        colour = blend(colour, self.shadow, 0.22 * np.clip(-ripple, 0, 1) * step(0.5, 0.1, below))
        self._lay(edge, blend(colour, self.light, 0.8 * step(-0.03, -0.008, edge)))

    def put(self, picture):
        """Adds something that the next bank half hides."""
        above = np.asarray(picture.resize(self.x.shape, Image.LANCZOS)) / 255
        self.picture = blend(self.picture, above[..., :3], above[..., 3])

    def finished(self):
        bulge = np.abs(np.sin(math.tau * self.y + 0.2))
        ends = step(0, 0.055, self.x - 0.02 + 0.02 * bulge) * step(0.025 + 0.045 * bulge, 0, self.x - 1.075)
        ends = ends * step(1.145, 1.08, self.y)
        picture = np.dstack([self.picture, self.solid * ends])
        return Image.fromarray(np.uint8(np.clip(picture, 0, 1) * 255)).resize((SIZE, SIZE), Image.LANCZOS)

    def _lay(self, edge, colour):
        """edge: the distance from the bank's upper edge, below 0 on the bank."""
        inside = step(0.004, -0.004, edge)
        self.picture = blend(blend(self.picture, self.shadow, self.depth * step(0.2, 0, edge) * (1 - inside)), colour, inside)
        self.solid, self.depth = np.maximum(self.solid, inside), 0.55


def hidden(tones, bank, behind, before, find=None):
    """The cover of a cell: two banks, and between them the picture of a find."""
    cover = Cover(*tones)
    bank(cover, *behind)
    if find:
        cover.put(find)
    bank(cover, *before)
    return cover.finished()
