"""One recipe to its finished pictures: framing, shadow, outline and crop."""
import math
import random
import sys

import numpy as np
from PIL import Image, ImageChops, ImageDraw, ImageFilter

from kit.shapes import clear_stage, effects, heap, work
from kit.stages import CELL, PIXELS_PER_UNIT
from kit.yards import LEVEL, Soil, lay_yards

from .between import WIDEST, turns
from .store import MOVING, STILL, cut, load_shipped
from .studio import open_studio, photograph

SHADOW, OUTLINE = (30, 38, 70), (64, 36, 22)
SHADOW_SHRINK = 3  # a shadow is soft, so it is kept at a third of the resolution
SHADOW_REACH = 0.9  # cells beyond the footprint
PACE, MOST_PACE = 8, 20  # frames a second of what moves: usually, and where it would jump
MARGIN = 40  # pixels around a window that are taken along, so that what is soft goes on in the next window


def develop(recipe):
    """Yields (suffix of the name, image, members of its entry in sprites.json)."""
    stage = recipe.stage
    if not stage:
        random.seed(recipe.name)
        yield '', recipe.build(*recipe.args).convert('RGBA'), {}
        return
    set_up(recipe)
    rect, scale = frame(stage, places())
    parts = [
        (np.array(vertices) * (1, -1, 1), faces)
        for (paint, *_), (vertices, faces, _) in heap.items()
        if not isinstance(paint, Soil) and paint.moves != 'new'
    ]
    image = photograph(stage, rect, scale)
    if stage.outline:
        image = _over(image, _widened(image.getchannel('A'), stage.outline), OUTLINE)
    if stage.shadow == 'under':
        image = _over(image, _shadow(stage, parts, recipe.cells, rect, scale), SHADOW)
    if stage.rect:
        image, rect = image.crop((MARGIN, MARGIN, image.width - MARGIN, image.height - MARGIN)), stage.rect
    if recipe.finish:
        image = recipe.finish(image)
    if stage.size:
        yield '', image, {}
        return
    density = _density(stage)
    image, anchor = cropped(image, rect, rim=0 if stage.rect else 1)
    yield '', image, dict(anchor=anchor, pixelsPerUnit=density, **({'cells': recipe.cells} if recipe.cells else {}))
    if stage.shadow == 'apart':
        small = [round(edge / SHADOW_SHRINK) for edge in _with_room_for_shadow(rect, scale)]
        mask = _shadow(stage, parts, recipe.cells, small, scale / SHADOW_SHRINK)
        image, anchor = cropped(_tinted(_ending_softly(mask), SHADOW), small)
        yield '_shadow', image, dict(anchor=anchor, pixelsPerUnit=density / SHADOW_SHRINK)


def at_work(recipe):
    """Yields what the game needs to show a building at work, as `develop` does. The first has no image: it says where effects
    are, in units from the anchor. What moves has a strip of frames, and the building a picture without it, if that differs."""
    set_up(recipe)
    density = _density(recipe.stage)
    spots = _on_screen(recipe.stage, np.array([spot for _, spot in effects] or [(0, 0, 0)]))
    scale = recipe.stage.cell / math.sqrt(2) / density
    yield '', None, dict(spots=[[name, *(round(v * scale, 3) for v in (x, -y))] for (name, _), (x, y) in zip(effects, spots)])
    if not work['frames']:
        return
    rect, scale = frame(recipe.stage, places())
    if leaves_gaps():
        image, anchor = cropped(photograph(recipe.stage, rect, scale, STILL), rect)
        yield STILL, image, dict(anchor=anchor, pixelsPerUnit=density)
    else:
        yield STILL, None, {}
    count, pace = work['frames'], PACE
    strip, widest = _strip(recipe, count, pace)
    if widest > WIDEST:
        finer = math.ceil(count * min(widest / WIDEST, MOST_PACE / PACE))
        strip, _ = _strip(recipe, finer, round(pace * finer / count, 3))
    yield MOVING, *strip


def between_frames(recipe):
    """As `at_work` for a building whose frames are good, yet not what happens between them. Yields no image."""
    set_up(recipe)
    image, entry = load_shipped(recipe.name + MOVING)
    found, widest = turns(_rounds(recipe, entry['frames'][1])[1], cut(image, entry), entry['anchor'], not _appears())
    print(f'{recipe.name} jumps {widest:.1f} pixels', file=sys.stderr, flush=True)
    yield MOVING, None, dict(turns=found)


def _strip(recipe, count, pace):
    """A strip of that many frames with its entry, and how far what it shows jumps from frame to frame, in pixels."""
    corners, rigid = _rounds(recipe, count)
    (left, top, right, bottom), scale = frame(recipe.stage, corners)
    area = left, top, right + (left - right) % 2, bottom + (top - bottom) % 2  # so that each can be halved
    width, height = area[2] - left, area[3] - top
    columns = max(1, round(math.sqrt(count * height / width)))
    page = Image.new('RGBA', (columns * width, math.ceil(count / columns) * height))
    open_studio(recipe.stage)
    for i in range(count):
        _model(recipe, i / count)
        page.paste(photograph(recipe.stage, area, scale, MOVING), (i % columns * width, i // columns * height))
    entry = dict(anchor=[-left, -top], pixelsPerUnit=_density(recipe.stage), frames=[columns, count, pace])
    found, widest = turns(rigid, cut(page, entry), entry['anchor'], not _appears())
    return (page, {**entry, 'turns': found} if found else entry), widest


def _rounds(recipe, count):
    """The corners of what moves: all in stage coordinates, and for each frame and the end of the round, on the screen in pixels,
    those of parts that are always there."""
    every, rigid, scale = [], [], recipe.stage.cell / math.sqrt(2)
    for i in range(count + 1):
        _model(recipe, i / count)
        every += places(only_movers=True) if i < count else []
        parts = [np.array(vertices) * (1, -1, 1) for (paint, *_), (vertices, *_) in heap.items() if paint.moves not in (None, 'new')]
        rigid.append(_on_screen(recipe.stage, np.concatenate([np.empty((0, 3)), *parts])) * scale)
    return every, rigid


def set_up(recipe):
    """The recipe's model in an empty studio."""
    open_studio(recipe.stage)
    _model(recipe)


def _model(recipe, moment=0):
    random.seed(recipe.name)
    clear_stage(moment)
    recipe.build(*recipe.args)
    lay_yards()


def places(only_movers=False):
    """The corners of all parts, in stage coordinates."""
    return [np.array(vertices) * (1, -1, 1) for (paint, *_), (vertices, *_) in heap.items() if paint.moves or not only_movers]


def _appears():
    """Whether the building has parts that are only there while it works."""
    return any(paint.moves == 'new' for paint, *_ in heap)


def leaves_gaps():
    """Whether the building has parts that move, and not only what appears on it."""
    return any(paint.moves not in (None, 'new') for paint, *_ in heap)


def _density(stage):
    return round(PIXELS_PER_UNIT * stage.cell / CELL, 3)


def _on_screen(stage, points):
    right, up, _ = stage.axes()
    return np.stack([points @ np.array(right), -points @ np.array(up)], axis=1)


def frame(stage, vertices):
    """The rectangle to photograph, in pixels from the stage's origin, and the pixels per stage unit."""
    scale = stage.cell / math.sqrt(2)
    if stage.rect:
        left, top, right, bottom = stage.rect
        return (left - MARGIN, top - MARGIN, right + MARGIN, bottom + MARGIN), scale
    if stage.view:
        left, bottom, right, top = stage.view
        low, high = np.array((left, -top)), np.array((right, -bottom))
    else:
        points = _on_screen(stage, np.concatenate(vertices))
        low, high = points.min(axis=0), points.max(axis=0)
    if not stage.size:
        rect = [math.floor(v * scale) - 4 for v in low] + [math.ceil(v * scale) + 4 for v in high]
        return _with_room_for_shadow(rect, scale) if stage.shadow == 'under' else rect, scale
    size = np.broadcast_to(stage.size, 2)
    scale = float((size / (high - low)).min()) * (1 if stage.view else stage.fill)
    corner = np.round((low + high) / 2 * scale - size / 2)
    return [int(v) for v in (*corner, *(corner + size))], scale


def _with_room_for_shadow(rect, scale):
    room = round(scale * SHADOW_REACH)
    return rect[0] - room // 3, rect[1], rect[2] + room * 3 // 2, rect[3] + room // 2


def _shadow(stage, parts, cells, rect, scale):
    """How dark the ground is: the model pressed flat along the sun's rays, and along the plumb line for contact."""
    size = rect[2] - rect[0], rect[3] - rect[1]
    ground = LEVEL if any(isinstance(paint, Soil) for paint, *_ in heap) else 0

    def pressed(towards, softness):
        mask = Image.new('L', size)
        pen = ImageDraw.Draw(mask)
        for vertices, faces in parts:
            flat = vertices - np.maximum(vertices[:, 2:] - ground, 0) * np.array(towards) / towards[2]
            spots = [tuple(p) for p in (_on_screen(stage, flat) * scale - rect[:2]).tolist()]
            for face in faces:
                pen.polygon([spots[i] for i in face], 255)
        return np.asarray(mask.filter(ImageFilter.GaussianBlur(softness * scale))) / 255

    dark = 1 - (1 - 0.46 * pressed(stage.sun, 0.035)) * (1 - 0.30 * pressed((0, 0, 1), 0.05))
    ys, xs = np.mgrid[rect[1] : rect[3], rect[0] : rect[2]] / scale / math.sqrt(2)
    width, length = cells or (1, 1)
    x, y = 2 * ys + xs, 2 * ys - xs
    away = np.hypot(np.maximum(x - width, 0), np.maximum(y - length, 0))
    return Image.fromarray((dark * np.clip(1 - away / SHADOW_REACH, 0, 1) * 255).astype(np.uint8))


def _ending_softly(mask):
    """A long shadow can reach the right edge of its picture."""
    ahead = np.arange(mask.width)[::-1] / (mask.width * 0.12)
    return Image.fromarray((np.asarray(mask) * np.clip(ahead, 0, 1)).astype(np.uint8))


def _widened(mask, radius):
    out, reach = mask, math.ceil(radius)
    padded = mask.crop((-reach, -reach, mask.width + reach, mask.height + reach))
    for dy in range(-reach, reach + 1):
        for dx in range(-reach, reach + 1):
            share = 0.9 * min(1, radius + 0.5 - math.hypot(dx, dy))
            if share > 0:
                moved = padded.crop((reach + dx, reach + dy, reach + dx + mask.width, reach + dy + mask.height))
                out = ImageChops.lighter(out, moved.point(lambda v: round(v * share)))
    return out


def _tinted(mask, colour):
    image = Image.new('RGBA', mask.size, colour)
    image.putalpha(mask)
    return image


def _over(image, mask, colour):
    return Image.alpha_composite(_tinted(mask, colour), image)


def cropped(image, rect, rim=1):
    left, top, right, bottom = image.getchannel('A').point(lambda v: v > 3 and 255).getbbox()
    return image.crop((left - rim, top - rim, right + rim, bottom + rim)), [rim - rect[0] - left, rim - rect[1] - top]
