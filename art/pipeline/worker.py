"""Runs inside Blender. `list FILE` describes all recipes; `render FOLDER` takes jobs from that folder until none is left, `snow`
makes only the snow on them, and `work` what they show while they work."""
import functools
import importlib
import json
import sys
import time
import traceback
from pathlib import Path

sys.path.insert(0, str(Path(__file__).resolve().parents[1]))

from kit.recipe import RECIPES
from pipeline import store
from pipeline.develop import at_work, between_frames, develop
from pipeline.fingerprint import fingerprint
from pipeline.snow import snow_on


def load_recipes():
    for path in sorted((store.ART / 'recipes').rglob('*.py')):
        importlib.import_module('.'.join(path.relative_to(store.ART).with_suffix('').parts))


def list_recipes(file):
    file.write_text(json.dumps({name: dict(recipe.output, hash=fingerprint(recipe)) for name, recipe in RECIPES.items()}))


def render_jobs(folder, develop=develop, suffix=''):
    for number, (name, digest) in enumerate(json.loads((folder / 'jobs.json').read_text())):
        try:
            (folder / str(number)).touch(exist_ok=False)
        except FileExistsError:
            continue
        began = time.process_time()
        try:
            store.save_master(name + suffix, digest, develop(RECIPES[name]))
            print(f'{name} {time.process_time() - began:.1f} s', file=sys.stderr, flush=True)
        except Exception:
            print(f'{name} FAILED\n{traceback.format_exc(-4)}', file=sys.stderr, flush=True)


verb, target = sys.argv[-2:]
try:
    load_recipes()
    snow = functools.partial(render_jobs, develop=snow_on, suffix=store.SNOW)
    work = functools.partial(render_jobs, develop=at_work, suffix=store.WORK)
    between = functools.partial(render_jobs, develop=between_frames, suffix=store.BETWEEN)
    dict(list=list_recipes, render=render_jobs, snow=snow, work=work, between=between)[verb](Path(target))
except Exception:
    traceback.print_exc()  # Blender would print it to the standard output, which nobody reads
    raise
