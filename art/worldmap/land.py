"""Paints the land of the world map: one picture that goes on for ever, of which every known cell shows its own part.

The unknown land is the same one, drawn in ink."""
import math
import random

import brush
from brush import INK, Image, ImageDraw, ImageFilter, np, winter_plants

SCALE = 120  # pixels per unit
PAPER = 240, 221, 176
COLUMNS, ROWS = 8, 6  # after so many cells the picture begins again
STEP, CELL = 207, 240  # from column to column and from row to row, in pixels
WIDTH, HEIGHT = COLUMNS * STEP, ROWS * CELL
CORNER = 138  # from a cell's middle to its corners
RIM = 22  # how far the picture of a cell reaches beyond it

# Where a road or the river crosses the upper edges of a cell. What the game puts on an edge stands elsewhere on it.
GATES = {'northwest': (-125, -22), 'north': (44, -120), 'northeast': (125, -22)}
SLOTS = {'northwest': (-90, -84), 'north': (-24, -120), 'northeast': (90, -84)}

# The river winds between the towns and what stands on the edges of the cells. At its last point it begins again.
RIVER = [(551, 0), (575, 40), (544, 73), (501, 94), (464, 124), (454, 167), (490, 199), (501, 243), (478, 285), (457, 328),
         (451, 375), (465, 419), (498, 453), (493, 499), (490, 545), (513, 586), (545, 622), (579, 656), (621, 680),
         (649, 717), (626, 756), (582, 774), (539, 795), (496, 816), (461, 849), (458, 893), (495, 923), (499, 967),
         (474, 1008), (454, 1052), (449, 1099), (468, 1141), (499, 1177), (491, 1222), (489, 1268), (514, 1309), (545, 1345),
         (551, 1391), (551, 1440)]

# The middles and radii of ponds. The first pond lies in the river.
PONDS = (479, 566, 36, 22), (42, 326, 28, 16), (1284, 1046, 28, 16), (982, 671, 27, 13), (154, 671, 26, 13), (249, 1166, 25, 12)

# Landmarks and their sizes. They stand below goods, away from roads and from the edges of cells.
LANDMARKS = [
    (361, 310, 'Z_Humans_WorkerHut_1', 0.26), (365, 538, 'Z_Humans_WorkerHut_2', 0.26),
    (1500, 1404, 'Z_Humans_WorkerHut_1', 0.26), (771, 542, 'Z_Elves_WorkerHut_1', 0.26),
    (572, 178, 'Z_Elves_WorkerHut_2', 0.26), (564, 902, 'Z_Elves_WorkerHut_1', 0.26),
    (982, 1390, 'A_Evt_Wishing_Well_1', 0.3), (775, 1030, 'A_Evt_Wishing_Well_1', 0.3), (1092, 182, 'A_Humans_Statue_1', 0.3),
    (280, 1404, 'A_Humans_Statue_1_h', 0.3), (978, 902, 'A_Elves_Signpost_1_c', 0.3), (1299, 542, 'A_Elves_Moonwell_1', 0.3),
]

SUMMER = dict(
    meadow=((166, 192, 96), (134, 168, 78)), dry=(196, 196, 116), wood=(96, 138, 66), sun=(226, 224, 134), shade=(62, 104, 78),
    road=(222, 198, 146), yard=(200, 184, 126), bank=(186, 178, 116), water=((66, 138, 162), (112, 190, 202)),
    cast=(34, 66, 52), grain=1, plank=(186, 134, 84), rail=(112, 72, 40), border=(250, 246, 206),
    crops=((224, 194, 98), (122, 164, 76), (182, 142, 96), (214, 208, 132)),
)
WINTER = dict(
    meadow=((240, 243, 250), (226, 233, 246)), dry=(246, 244, 244), wood=(186, 200, 230), sun=(255, 253, 246),
    shade=(150, 172, 216), road=(214, 202, 194), yard=(216, 214, 226), bank=(236, 240, 248),
    water=((176, 206, 230), (206, 226, 242)), cast=(92, 114, 166), grain=0.4, plank=(226, 216, 212), rail=(128, 96, 78),
    border=(104, 124, 172), crops=((232, 232, 238), (222, 228, 242), (226, 224, 230), (236, 240, 248)),
)

PLANTS = {'fir': ['tree_fir_0', 'tree_fir_1', 'tree_fir_2', 'tree_fir_0'], 'oak': ['tree_oak_0', 'tree_oak_1', 'tree_oak_2'],
          'light': ['tree_oak_1', 'tree_apple', 'bush_0', 'tree_oak_0', 'bush_1'], 'rock': ['rock_0', 'rock_1', 'rock_2'],
          'shore': ['bush_0', 'bush_1', 'bush_2', 'rock_0', 'rock_1']}


def middle(column, row):
    return column * STEP, row * CELL + CELL // 2 * (column & 1)


def cells():
    return [(column, row) for column in range(COLUMNS) for row in range(ROWS)]


def neighbour(column, row, side):
    """The cell beyond an upper edge; it may lie outside the picture."""
    if side == 'north':
        return column, row - 1
    return column + (1 if side == 'northeast' else -1), row - 1 + (column & 1)


def is_city(column, row):
    return (row - (column & 1)) % 3 == 0


def soft(low, high, values):
    """0 below the first value, 1 above the second."""
    share = np.clip((values - low) / (high - low), 0, 1)
    return share * share * (3 - 2 * share)


def mix(ground, colour, cover):
    return ground + (np.asarray(colour, 'f4') - ground) * np.clip(cover, 0, 1)[..., None]


def from_point(x, y):
    """How far each pixel lies to the right of a point and below it, by the shortest way across the seams."""
    down, across = np.mgrid[0:HEIGHT, 0:WIDTH].astype('f4')
    return (across - x + WIDTH / 2) % WIDTH - WIDTH / 2, (down - y + HEIGHT / 2) % HEIGHT - HEIGHT / 2


def clouds(width, seed):
    """Smooth noise without seams, about -2 to 2."""
    waves = np.fft.fft2(np.random.default_rng(seed).normal(size=(HEIGHT, WIDTH)))
    down, across = np.meshgrid(np.fft.fftfreq(HEIGHT), np.fft.fftfreq(WIDTH), indexing='ij')
    values = np.fft.ifft2(waves * np.exp(-(down**2 + across**2) * width**2 * 20)).real
    return (values / values.std()).astype('f4')


def blur(values, width):
    """Blurs across the seams."""
    down, across = np.meshgrid(np.fft.fftfreq(HEIGHT), np.fft.fftfreq(WIDTH), indexing='ij')
    return np.fft.ifft2(np.fft.fft2(values) * np.exp(-(down**2 + across**2) * width**2 * 20)).real.astype('f4')


def wrapped(x, y, reach=160):
    """All places at which something has to be drawn, so that it goes on beyond the seams."""
    x, y = x % WIDTH, y % HEIGHT
    for dx in (-WIDTH, 0, WIDTH):
        for dy in (-HEIGHT, 0, HEIGHT):
            if -reach < x + dx < WIDTH + reach and -reach < y + dy < HEIGHT + reach:
                yield x + dx, y + dy


def curve(points, steps=14):
    """A smooth line through the points."""
    points = [points[0], *points, points[-1]]
    for a, b, c, d in zip(points, points[1:], points[2:], points[3:]):
        for step in range(steps):
            t = step / steps
            yield tuple(0.5 * (2 * q + (r - p) * t + (2 * p - 5 * q + 4 * r - s) * t**2 + (3 * q - p - 3 * r + s) * t**3)
                        for p, q, r, s in zip(a, b, c, d))
    yield points[-1]


def strokes(lines, width):
    """How much of each pixel the lines cover. They wrap around."""
    picture = Image.new('L', (WIDTH * 2, HEIGHT * 2))
    pen = ImageDraw.Draw(picture)
    for line in lines:
        for dx in (-WIDTH, 0, WIDTH):
            for dy in (-HEIGHT, 0, HEIGHT):
                moved = [((x + dx) * 2, (y + dy) * 2) for x, y in line]
                if any(-200 < x < WIDTH * 2 + 200 and -200 < y < HEIGHT * 2 + 200 for x, y in moved):
                    pen.line(moved, 255, round(width * 2), 'curve')
    return np.asarray(picture.resize((WIDTH, HEIGHT), Image.Resampling.BOX)).astype('f4') / 255


def gate(column, row, side):
    x, y = middle(column, row)
    return x + GATES[side][0], y + GATES[side][1]


def roads(water):
    """Ways from middle to middle, on which every cell can be reached."""
    chance = random.Random(4)

    def is_wet(cell, side):
        x, y = gate(*cell, side)
        return water[int(y) % HEIGHT, int(x) % WIDTH] > 0.02

    ways = [(cell, side) for cell in cells() for side in GATES if not is_wet(cell, side)]
    chance.shuffle(ways)
    group = {cell: cell for cell in cells()}

    def head(cell):
        while group[cell] != cell:
            cell = group[cell]
        return cell

    lines = []
    for cell, side in ways:
        beyond = neighbour(*cell, side)
        ends = head(cell), head((beyond[0] % COLUMNS, beyond[1] % ROWS))
        if ends[0] == ends[1] and chance.random() > 0.08:
            continue
        group[ends[0]] = ends[1]
        start, end, over = middle(*cell), middle(*beyond), gate(*cell, side)
        lines.append(list(curve([(start[0], start[1] + 12), over, (end[0], end[1] + 12)])))
    return lines


def sway(x, y):
    """Moves a point of a road a little, so that none is drawn with a ruler."""
    return x + 5 * math.sin(math.tau * y / 120 + x / 50), y + 5 * math.sin(math.tau * x / 103.5)


def oval(x, y, wide, high):
    dx, dy = from_point(x, y)
    turn = np.arctan2(dy / high, dx / wide)
    return np.clip((1 + 0.1 * np.sin(3 * turn + x) + 0.06 * np.sin(5 * turn) - np.hypot(dx / wide, dy / high)) * high / 2, 0, 1)


def fields(taken):
    """Where fields lie below the towns, and which crop stands on them, as a number with its furrows as the fraction."""
    chance = random.Random(21)
    cover, crops = np.zeros((HEIGHT, WIDTH), 'f4'), np.zeros((HEIGHT, WIDTH), 'f4')
    for cell in cells():
        for side in (-1, 1):
            if chance.random() > (0.72 if is_city(*cell) else 0.14):
                continue
            x, y = middle(*cell)
            x, y = x + side * chance.uniform(70, 84), y + chance.uniform(80, 92)
            dx, dy = from_point(x, y)
            along, over = dx / 2 + dy, dx / 2 - dy
            for u in (-1, 0, 1):
                for v in (-1, 0):
                    if chance.random() < 0.25:
                        continue
                    inside = np.minimum(17 - np.abs(along - u * 35), 14 - np.abs(over - v * 29 - 14.5))
                    plot = np.clip(inside / 1.5, 0, 1)
                    furrows = 0.5 + 0.3 * np.sin((along if chance.random() < 0.5 else over) * math.tau / 6)
                    crops = np.where(plot > 0, chance.randrange(4) + furrows, crops)
                    cover = np.maximum(cover, plot)
    return cover * (taken < 0.1), crops


def borders():
    """A row of dashes around every cell."""
    lines = []
    for cell in cells():
        x, y = middle(*cell)
        corners = [(x - CORNER, y), (x - CORNER / 2, y - CELL / 2), (x + CORNER / 2, y - CELL / 2), (x + CORNER, y)]
        for (x0, y0), (x1, y1) in zip(corners, corners[1:]):
            for dash in range(10):
                a, b = (dash + 0.25) / 10, (dash + 0.75) / 10
                lines.append([(x0 + (x1 - x0) * t, y0 + (y1 - y0) * t) for t in (a, b)])
    return strokes(lines, 2)


def around_middles(wide, high, lower=0):
    """How far each pixel lies from the nearest cell's middle; 1 on an ellipse of that size."""
    nearest = np.full((HEIGHT, WIDTH), 9, 'f4')
    for cell in cells():
        x, y = middle(*cell)
        dx, dy = from_point(x, y + lower)
        nearest = np.minimum(nearest, np.hypot(dx / wide, dy / high))
    return nearest


def slot(side):
    """How far from the point where the game anchors an edge's picture, in units, the land is kept free for it."""
    angle = {'northwest': 2.5061946, 'north': math.pi / 2, 'northeast': 0.6353981}[side]
    x, y = SLOTS[side]
    return x / SCALE - 0.9959292 * math.cos(angle), -y / SCALE - 0.9959292 * math.sin(angle)


class Land:
    """The shape of the land, which is the same in every season."""

    def __init__(self):
        river = list(curve(RIVER, 5))
        self.water = np.max([strokes([river], 15), *(oval(*pond) for pond in PONDS)], 0)
        self.bank = np.max([strokes([river], 25), *(oval(x, y, wide + 7, high + 6) for x, y, wide, high in PONDS)], 0)
        near_water = soft(0.02, 0.5, blur(np.maximum(strokes([river], 60), self.bank), 14))
        lines = [[sway(*point) for point in line] for line in roads(np.maximum(strokes([river], 45), self.bank))]
        self.yards = np.max([oval(x, y + 14, 42, 32) for x, y, *_ in (*LANDMARKS, *PONDS[1:])], 0)
        crossing = soft(0.05, 0.3, self.bank)
        planks = strokes(lines, 13)
        self.bridges = planks * crossing, np.clip(planks - strokes(lines, 9), 0, 1) * crossing
        self.borders = borders() * (1 - soft(0, 0.4, self.bank)) * (1 - soft(0, 0.3, strokes(lines, 12)))
        self.trails, self.roads = lines, strokes(lines, 7)
        near_road = soft(0, 0.8, blur(strokes(lines, 30), 14))
        self.fields, self.crops = fields(np.max([blur(self.bank, 4), blur(self.roads, 3), self.yards], 0))
        self.open = soft(0.75, 1.5, around_middles(78, 56))
        self.hilly = soft(-0.1, 1.1, clouds(150, 3))
        domes = np.abs(clouds(44, 5))
        hills = np.sqrt(soft(0.25, 2.2, domes)) * (0.3 + 0.7 * self.hilly) * self.open
        self.height = 8 * clouds(40, 7) * (0.4 + 0.6 * self.open) + 50 * hills
        self.height *= (1 - 0.95 * near_water) * (1 - 0.45 * near_road) * (1 - 0.7 * soft(0, 0.6, blur(self.fields, 14)))
        self.height = blur(self.height, 7)
        self.woods = clouds(70, 12) + 0.5 * clouds(26, 13) + 0.35 * self.hilly - 0.25 - 3 * blur(self.fields, 5)
        self.seen = self.look()
        self.things = grow(self)

    def look(self):
        """For each pixel the row of the ground that is seen there: hills hide what lies behind them."""
        margin = 160
        rows = np.arange(-margin, HEIGHT + margin)
        lifted = rows[:, None] - self.height[rows % HEIGHT]
        lifted = np.minimum.accumulate(lifted[::-1])[::-1]
        seen = np.empty((HEIGHT, WIDTH), 'i4')
        for x in range(WIDTH):
            seen[:, x] = rows[np.searchsorted(lifted[:, x], np.arange(HEIGHT), 'right') - 1]
        return seen

    def view(self, values):
        return values[self.seen % HEIGHT, np.arange(WIDTH)]

    def light(self):
        """The sun from the upper left on the slopes, around 0."""
        h = self.height
        across = (np.roll(h, -2, 1) - np.roll(h, 2, 1)) / 4
        down = (np.roll(h, -2, 0) - np.roll(h, 2, 0)) / 4
        return across * 0.8 + down * 0.75 - (blur(h, 16) - h) * 0.02

    def place(self, x, y):
        """Where a point of the ground is seen."""
        return x, y - self.height[int(y) % HEIGHT, int(x) % WIDTH]


def paint(land):
    """The whole land in the colours of the season."""
    return stand(paint_ground(land), land.things, land)[0]


def paint_ground(land):
    """The ground as it is seen, without what stands on it."""
    paints = WINTER if brush.winter else SUMMER
    tone = soft(-1.5, 1.5, clouds(18, 21) + 0.7 * clouds(60, 22))
    ground = mix(np.zeros((HEIGHT, WIDTH, 3), 'f4') + paints['meadow'][0], paints['meadow'][1], tone)
    ground = mix(ground, paints['dry'], soft(0.4, 1.8, clouds(90, 23)) * 0.7)
    ground = mix(ground, paints['wood'], soft(0.4, 1.1, land.woods) * 0.8)
    worn = clouds(5, 24) * 0.12
    yards = around_middles(66, 42, 6) + clouds(12, 28) * 0.12
    ground = mix(ground, paints['yard'], (1.1 - yards) * 1.6 * 0.6)
    ground = mix(ground, paints['road'], soft(0.25, 0.8, blur(land.roads, 1.6) + worn) * 0.85)
    ground = mix(ground, paints['bank'], soft(0.3, 0.7, blur(land.bank, 2.5) + worn))
    ground = mix(ground, paints['water'][0], soft(0.45, 0.6, blur(land.water, 2)))
    ground = mix(ground, paints['water'][1], soft(0.65, 1.0, blur(land.water, 4) + worn) * 0.8)
    ground = mix(ground, paints['plank'], soft(0.3, 0.7, land.bridges[0]))
    ground = mix(ground, paints['rail'], land.bridges[1])
    for number, colour in enumerate(paints['crops']):
        furrow = (0.94 + 0.12 * (land.crops % 1))[..., None]
        ground = mix(ground, np.array(colour, 'f4') * furrow, land.fields * (land.crops.astype(int) == number) * 0.95)
    ground = mix(ground, paints['border'], land.borders * 0.6)
    dry = 1 - soft(0.3, 0.7, land.bank)
    light = land.light() * dry
    ground = mix(ground, paints['sun'], np.tanh(np.maximum(light, 0) * 1.3) * 0.8)
    ground = mix(ground, paints['shade'], np.tanh(np.maximum(-light, 0) * 1.3) * 0.7)
    ground *= (1 + paints['grain'] * (0.022 * clouds(1.5, 25) + 0.015 * clouds(5, 26)))[..., None]
    return land.view(ground)


def settle(spots, x, y, wide, high):
    """Marks a spot unless there is another one within that distance, and says whether it did."""
    rows, columns = np.arange(y - high, y + high + 1) % HEIGHT, np.arange(x - wide, x + wide + 1) % WIDTH
    is_free = not spots[np.ix_(rows, columns)].any()
    spots[y, x] |= is_free
    return is_free


def grow(land):
    """What stands on the land: (x, y, name, size, whether it is mirrored), the farthest first."""
    chance, things = random.Random(7), []
    spots = np.zeros((HEIGHT, WIDTH), bool)
    taken = around_middles(84, 72, 18) < 1
    taken |= blur(land.bank, 3) > 0.06
    taken |= blur(land.roads, 4) > 0.08
    taken |= land.yards > 0
    for x, y in (middle(*cell) for cell in cells()):
        for dx, dy in SLOTS.values():
            across, down = from_point(x + dx, y + dy + 4)
            taken |= np.hypot(across / 36, down / 24) < 1
    firs = clouds(90, 31) + land.hilly
    for _ in range(60000):
        x, y = chance.randrange(WIDTH), chance.randrange(HEIGHT)
        if taken[y, x]:
            continue
        depth = land.woods[y, x]
        if depth > 0.62:
            kind, gap = ('fir' if firs[y, x] > 0.5 else 'oak'), 11
        elif depth > 0.4:
            kind, gap = ('fir' if firs[y, x] > 0.7 else 'light'), 19
        elif chance.random() < 0.004:
            kind, gap = chance.choice(('light', 'rock', 'light')), 26
        else:
            continue
        if not settle(spots, x, y, gap, gap * 2 // 3):
            continue
        size = chance.uniform(0.8, 1.12) * (0.235 if kind in ('fir', 'oak') else 0.2)
        things.append((x, y, 'city/scenery/' + chance.choice(PLANTS[kind]), size, chance.random() < 0.5))
    things += [(x, y, f'city/buildings/{name}', size, False) for x, y, name, size in LANDMARKS]
    for x, y, wide, high in PONDS[1:]:
        for turn in (0.4, 1.2, 2.9, 4.4):
            at = round(x + 1.25 * wide * math.cos(turn)), round(y + 1.3 * high * math.sin(turn))
            things.append((*at, 'city/scenery/' + chance.choice(PLANTS['shore']), 0.18, chance.random() < 0.5))
    return sorted(things, key=lambda thing: thing[1])


def stand(ground, things, land, scaled=brush.scaled):
    """Sets the things on a picture of the ground, and gives them alone as well. `scaled` brings their pictures to size."""
    paints, margin = WINTER if brush.winter else SUMMER, 160
    picture = Image.new('RGBA', (WIDTH + 2 * margin, HEIGHT + 2 * margin))
    shadows = Image.new('L', picture.size)
    pen, ready = ImageDraw.Draw(shadows), {}
    things = [(*at, *thing[2:]) for thing in things for at in wrapped(*thing[:2], margin)]
    for x, y, name, size, is_mirrored in sorted(things, key=lambda thing: thing[1]):
        if brush.winter:
            folder, leaf = name.rsplit('/', 1)
            name = f'{folder}/{winter_plants().get(leaf, leaf)}'
        key = name, round(size * 50), is_mirrored
        if key not in ready:
            image, foot, density = brush.rooted(name)
            factor = SCALE * key[1] / 50 / density
            image = scaled(image, factor)
            foot = foot[0] * factor, foot[1] * factor
            if is_mirrored:
                image, foot = image.transpose(Image.Transpose.FLIP_LEFT_RIGHT), (image.width - foot[0], foot[1])
            ready[key] = image, foot
        image, foot = ready[key]
        left, top = land.place(x, y)
        left, top = left + margin, top + margin
        wide = image.width * 0.5
        pen.ellipse((left - wide * 0.6, top - wide * 0.36, left + wide * 1.5, top + wide * 0.5), 255)
        at = round(left - foot[0]), round(top - foot[1])
        if min(at) >= 0:
            picture.alpha_composite(image, at)
    inner = (margin, margin, margin + WIDTH, margin + HEIGHT)
    cast = np.asarray(shadows.filter(ImageFilter.GaussianBlur(3)).crop(inner)).astype('f4') / 255
    picture = picture.crop(inner)
    shaded = Image.fromarray(np.clip(mix(ground, paints['cast'], cast * 0.42), 0, 255).astype('u1')).convert('RGBA')
    return Image.alpha_composite(shaded, picture), picture


def draw(land):
    """The same land as an ink drawing on old parchment."""
    spots = np.zeros((HEIGHT, WIDTH), bool)
    # The woods are thinner than in the known land, so that the towns stand out.
    things = [thing for thing in land.things if 'scenery' in thing[2] and settle(spots, *thing[:2], 17, 13)]
    _, plants = stand(np.zeros((HEIGHT, WIDTH, 3), 'f4'), things, land, brush.pen)
    plants = np.asarray(plants).astype('f4') / 255
    lines = plants[..., 0] * plants[..., 3]
    for shape, strength in ((land.bank, 0.6), (np.clip(blur(land.water, 3), 0, 1), 0.3)):
        down, across = np.gradient(land.view(blur(soft(0.3, 0.7, shape), 0.8)))
        lines = np.maximum(lines, np.clip(np.hypot(down, across) * 3, 0, 1) * (plants[..., 3] < 0.1) * strength)
    trail = strokes([line[at:at + 3] for line in land.trails for at in range(0, len(line) - 3, 4)], 1.8)
    lines = np.maximum(lines, land.view(trail) * (plants[..., 3] < 0.1) * 0.5)
    lines = np.maximum(lines, hachures(land) * (plants[..., 3] < 0.1) * 0.5)
    tone = 1 + 0.02 * clouds(120, 41) + 0.012 * clouds(26, 42) + 0.006 * clouds(3, 43)
    paper = np.array(PAPER, 'f4') * tone[..., None]
    return Image.fromarray(np.clip(mix(paper, INK, lines * 0.5), 0, 255).astype('u1'))


def hachures(land):
    """Two rows of short strokes on each hill, which run down the slopes away from the light."""
    chance, lines, light, h = random.Random(5), [], land.light(), land.height
    across, down = (np.roll(h, -3, 1) - np.roll(h, 3, 1)) / 6, (np.roll(h, -3, 0) - np.roll(h, 3, 0)) / 6
    steep = np.hypot(across, down)
    shaded = (light < -0.15) & (steep > 0.15) & (land.woods < 0.4)
    for level in (12, 26):
        spots = np.zeros(h.shape, bool)
        for y, x in np.random.default_rng(5).permutation(np.argwhere(shaded & (np.abs(h - level) < steep))):
            if settle(spots, x, y, 2, 2):
                length = chance.uniform(9, 16) * min(1, -2.2 * light[y, x]) / steep[y, x]
                lines.append([land.place(x, y), land.place(x - across[y, x] * length, y - down[y, x] * length)])
    return strokes(lines, 1.1)


def depth(width, height):
    """How many pixels each pixel of a picture lies inside the cell in its middle; negative outside."""
    down, across = np.mgrid[0:height, 0:width].astype('f4')
    x, y = np.abs(across + 0.5 - width / 2), np.abs(down + 0.5 - height / 2)
    return np.minimum(CELL / 2 - y, (CORNER - x) * 0.8670 - y * 0.4983)


def pieces(land):
    """What each cell shows of the land. The pieces overlap a little, where they show the same, so there is no seam."""
    size = 2 * (CORNER + RIM), CELL + 2 * RIM
    whole = np.pad(np.asarray(paint(land).convert('RGB')), ((size[1], size[1]), (size[0], size[0]), (0, 0)), 'wrap')
    fray = np.pad(clouds(5, 51) * 1.6 + clouds(14, 52) * 3.2, ((size[1], size[1]), (size[0], size[0])), 'wrap')
    inside = depth(*size)
    for column, row in cells():
        x, y = middle(column, row)
        x, y = x + size[0] - size[0] // 2, y + size[1] - size[1] // 2
        part = np.s_[y:y + size[1], x:x + size[0]]
        cover = soft(-11, -6, inside + np.clip(fray[part], -5, 9))
        yield f'land_{column}_{row}', Image.fromarray(np.dstack([whole[part], cover * 255]).astype('u1'))


def shore():
    """What shows below the rim of the known land: a bank of earth, and its shadow on the paper."""
    size = 2 * (CORNER + 40), CELL + 80
    inside = depth(*size)
    cast = soft(-24, 2, np.roll(inside, (4, 3), (0, 1))) * 0.42
    bank = soft(-11, -9, np.roll(inside, (6, 2), (0, 1)) + clouds(7, 61)[:size[1], :size[0]] * 2)
    pixels = mix(np.zeros((size[1], size[0], 3), 'f4') + (70, 46, 24), (168, 124, 78), bank)
    return Image.fromarray(np.dstack([pixels, 255 * np.maximum(cast, bank)]).astype('u1'))


def bare():
    """Bare paper, which hides the drawing of a province below its scouting sign."""
    down, across = np.mgrid[-80:80, -108:108].astype('f4')
    cover = soft(1, 0.73, np.hypot(across / 105, down / 79) + clouds(9, 71)[:160, :216] * 0.02)
    return Image.fromarray(np.dstack([np.zeros((160, 216, 3)) + PAPER, 255 * cover]).astype('u1'))
