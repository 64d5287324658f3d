"""Needs no Blender. From art/: /usr/bin/python3 -m unittest discover -s tests"""
import contextlib
import functools
import importlib.machinery
import importlib.util
import io
import itertools
import math
import random
import tempfile
import types
import unittest
from pathlib import Path
from unittest import mock

import numpy as np
from PIL import Image

from pipeline import audit, between, publish, store
from pipeline.denoise import denoise
from pipeline.fingerprint import fingerprint
PROGRAM = importlib.machinery.SourceFileLoader('render', str(Path(__file__).resolve().parents[1] / 'render'))
render = importlib.util.module_from_spec(importlib.util.spec_from_loader('render', PROGRAM))
PROGRAM.exec_module(render)

SOURCE = '''
HEIGHT, OTHER = 2, 7
def roof(pitch=1):
    return [HEIGHT * i for i in range(3)]
def build():
    return roof(), 5
'''


def hash_of(source, args=()):
    scope = {'__name__': 'recipes.sample'}
    exec(source, scope)
    return fingerprint(types.SimpleNamespace(build=scope['build'], args=args, stage=None, cells=None, finish=None))


class FingerprintTest(unittest.TestCase):
    def test_changes_only_with_what_the_recipe_reaches(self):
        cases = (
            ('), 5', '), 6', True),
            ('= 2,', '= 3,', True),
            ('range(3)', 'range(4)', True),
            ('pitch=1', 'pitch=2', True),
            (', 7', ', 8', False),
            ('return roof(), 5', 'return (\n  roof(),  # note\n  5)', False),
        )
        for old, new, changes in cases:
            with self.subTest(new):
                self.assertEqual(hash_of(SOURCE) != hash_of(SOURCE.replace(old, new)), changes)
        self.assertNotEqual(hash_of(SOURCE, (1,)), hash_of(SOURCE, (2,)))


class PublishTest(unittest.TestCase):
    def setUp(self):
        root = self.root = Path(self.enterContext(tempfile.TemporaryDirectory()))
        folders = dict(ART=root / 'art', SPRITES=root / 'sprites', CACHE=root / 'cache', STAMPS=root / 'stamps')
        self.enterContext(mock.patch.multiple(store, **folders))

    def put(self, sheet, **colours):
        for leaf, colour in colours.items():
            picture = Image.new('RGBA', (21, 10), colour)
            store.save_master(f'city/x/{leaf}', '', [('', picture, dict(anchor=[5, 8], pixelsPerUnit=180))])
        recipe = dict(sheet=sheet, quality=100, aliases=[], members={})
        publish.publish('city/x', {f'city/x/{leaf}': recipe for leaf in colours})

    def test_sprites_come_back_from_a_sheet_in_both_qualities(self):
        self.put('sheet', a='red', b='blue')
        image, _ = store.load_shipped('city/x/b')
        self.assertEqual(image.getcolors(), [(210, (0, 0, 255, 255))])
        image, entry = store.load_shipped('low/city/x/a')
        self.assertEqual((image.size, entry['anchor'], entry['pixelsPerUnit']), ((11, 5), [2.5, 4], 90))

    def test_files_that_nothing_points_to_are_removed(self):
        self.put(None, a='red', b='blue')
        self.put('sheet', a='red')
        publish.withdraw('city/x', ['b'])
        self.assertEqual([path.name for path in store.SPRITES.rglob('*.webp')], ['sheet0.webp'] * 2)
        self.assertEqual(store.shipped_names(), {'city/x/a', 'low/city/x/a'})

    def test_the_check_finds_what_is_missing_or_stale_and_nothing_else(self):
        def check(*changed):
            with contextlib.redirect_stdout(io.StringIO()) as said:
                audit.audit({f'city/x/{leaf}': dict(aliases=[]) for leaf in 'abc'}, changed)
            return said.getvalue().splitlines()

        self.put('sheet', a='red', b='blue')
        self.put(None, c='green')
        (self.root / 'client').mkdir()
        code = self.root / 'client' / 'X.cs'
        code.write_text('"city/x/a" "city/x/b" "city/x/c" "city/x/sheet0"')
        self.assertEqual(check(), [])

        code.write_text(code.read_text().replace('sheet0', 'sheet1'))
        store.change_stamps({'city/x/old': (None, '')})
        (store.SPRITES / 'city/x/c.webp').unlink()
        self.assertEqual(
            check('city/x/b', 'city/x/c'),
            [
                'missing: city/x/c',
                'missing: city/x/sheet1',
                'changed since it was rendered: city/x/b',
                'without a recipe: city/x/old',
            ],
        )

    def test_a_building_counts_as_done_only_when_its_picture_its_motion_and_its_snow_exist(self):
        name, broken, recipes = 'city/buildings/a', set(), {}
        ends = {verb: end for end, (verb, _) in render.PARTS.items()}

        def blender(jobs, _, verb):
            for _, colour in jobs if verb not in broken else ():
                image = None if verb == 'work' else Image.new('RGBA', (9, 9), colour)
                store.save_master(name + ends[verb], colour, [('', image, dict(anchor=[0, 0], share=1))])

        def outcome(colour, make=lambda: render.update(recipes, lambda _: True, False, 1)):
            recipes[name] = dict(hash=colour, sheet=None, quality=100, aliases=[], members={})
            with contextlib.redirect_stdout(io.StringIO()) as said:
                make()
            return said.getvalue().strip(), store.load_shipped(name)[0].getpixel((4, 4))[0], render.changed_among(recipes)

        self.enterContext(mock.patch.object(render, 'render', blender))
        self.assertEqual(outcome('#010000'), ('1 written, 0 failed', 1, []))
        for red, verb in enumerate(ends, 2):
            with self.subTest(verb):
                broken.add(verb)
                self.assertEqual(outcome(f'#0{red}0000'), ('0 written, 1 failed', red - 1, [name]))
                broken.clear()
                self.assertEqual(outcome(f'#0{red}0000'), ('1 written, 0 failed', red, []))
        broken.add('snow')
        again = functools.partial(render.renew, (store.WORK, store.SNOW), recipes, [name], 1)
        self.assertEqual(outcome('#040000', again), ('0 written, 1 failed', 4, [name]))

    def test_packing_places_everything_once_and_apart(self):
        dice = random.Random(1)
        sizes = [(dice.randint(1, 500), dice.randint(1, 500)) for _ in range(150)]
        pages = publish.pack(sizes)
        self.assertEqual(sorted(i for _, spots in pages for i in spots), list(range(150)))
        for size, spots in pages:
            self.assertLessEqual(max(size), publish.SHEET_SIZE)
            for (i, p), (j, q) in itertools.combinations(spots.items(), 2):
                self.assertTrue(any(p[a] + sizes[i][a] < q[a] or q[a] + sizes[j][a] < p[a] for a in (0, 1)))


class CityTest(unittest.TestCase):
    def test_every_building_has_a_picture_of_its_own(self):
        for quality in ('', 'low/'):
            owners = {}
            for leaf, entry in store.read_index(store.SPRITES / quality / 'city/buildings').items():
                if leaf.endswith(store.STILL):
                    continue
                picture = entry.get('file', f'{leaf}.webp'), tuple(entry.get('rect', ()))
                self.assertEqual(owners.setdefault(picture, leaf), leaf)


    def test_pictures_of_the_country_fade_into_each_other(self):
        """No line may show where two of them meet, whatever the zoom."""
        places = []
        for leaf, entry in store.read_index(store.SPRITES / 'city/landscape').items():
            alpha = np.asarray(store.load_shipped(f'city/landscape/{leaf}')[0])[..., 3] / np.float32(255)
            places.append((-entry['anchor'][1], -entry['anchor'][0], alpha))

        def ground(rows, columns):
            """How much of the ground shows through there."""
            page = np.ones((rows.stop - rows.start, columns.stop - columns.start), np.float32)
            for top, left, alpha in places:
                y, x = max(top, rows.start), max(left, columns.start)
                part = alpha[y - top : max(rows.stop - top, 0), x - left : max(columns.stop - left, 0)]
                page[y - rows.start :, x - columns.start :][: part.shape[0], : part.shape[1]] *= 1 - part
            return page

        joints = shades = 0
        for _ in range(2):
            for (top, left, alpha), (other_top, start, other) in itertools.permutations(places, 2):
                end = left + alpha.shape[1]
                rows = slice(max(top, other_top), min(top + len(alpha), other_top + len(other)))
                if left < start < end < start + other.shape[1] and rows.stop - rows.start > 50:
                    joints += 1
                    self.assertLess(alpha[rows.start - top : rows.stop - top, -1].mean(), 0.3)
                    self.assertLess(other[rows.start - other_top : rows.stop - other_top, 0].mean(), 0.3)
                    through = ground(rows, slice(start - 1, end + 1))
                    before, joint, after = through[:, 0], through[:, 1:-1].mean(1), through[:, -1]
                    # Shade goes on through the joint. A reed may stand in it.
                    shaded = (before > 0.1) & (before < 0.9) & (np.abs(after - before) < 0.03)
                    if shaded.sum() > 20:
                        shades += 1
                        self.assertLess(np.median(np.abs(joint - before)[shaded]), 0.03)
            places = [(left, top, alpha.T) for top, left, alpha in places]
        self.assertGreater(joints, 20)
        self.assertGreater(shades, 5)


class BetweenTest(unittest.TestCase):
    def test_a_wheel_turns_on_to_the_next_frame_unless_something_stands_still_beside_it(self):
        corners = np.random.default_rng(1).uniform(-60, 60, (300, 2))
        slanted = np.array([[0.7, 0.35], [0, 0.8]])  # how the camera sees the wheel

        def turned(degrees):
            across, down = math.cos(math.radians(degrees)), math.sin(math.radians(degrees))
            return corners @ [[across, down], [-down, across]] @ slanted

        frames = [Image.new('RGBA', (200, 200), 'red')] * 3
        wheel = [turned(10 * i) for i in range(4)]
        found, widest = between.turns(wheel, frames, (100, 100))
        self.assertEqual(len(found), 1)
        self.assertLess(widest, 0.5)
        np.testing.assert_allclose(np.column_stack([wheel[0], np.ones(300)]) @ np.reshape(found[0], (3, 2)), wheel[1], atol=0.1)

        post = np.column_stack([np.full(300, 80), np.linspace(-60, 60, 300)])
        found, widest = between.turns([np.concatenate([corners, post]) for corners in wheel], frames, (100, 100))
        self.assertIsNone(found)
        self.assertGreater(widest, between.WIDEST)


class DenoiseTest(unittest.TestCase):
    def test_removes_grain_and_keeps_the_edge_between_two_faces(self):
        ones = np.ones((32, 32, 1))
        left = ones * (np.arange(32) < 16)[:, None]
        truth = np.where(left, 0.6, 0.45)
        noisy = truth * np.random.default_rng(1).normal(1, 0.1, truth.shape)
        clean = denoise(
            np.dstack([noisy] * 3 + [ones]), ones * (0.5, 0.5, 0.5), np.where(left, (1, 0, 0), (0, 1, 0)), ones[..., 0]
        )
        error = clean[..., :1] - truth
        self.assertLess(error.std(), (noisy - truth).std() / 3)
        self.assertLess(abs(error[:, 15].mean()), 0.015)
