"""What happens between two frames of a building at work, so that the game can show it: wheels and sails turn on evenly."""
import numpy as np

WIDEST = 4  # pixels that a part of a building may jump
CLOSE = 3.2  # pixels that a corner may lie beside its place when a frame has turned on to the next
SHAKE = 1.5  # pixels that what stands still may move with the rest
SEEN = 60  # alpha of what is not hidden behind the rest of the building
SAMPLES, MOST = 400, 0.98


def turns(places, frames, anchor, alone=True):
    """How to draw each frame so that it looks like the next one: the six numbers of an affine transformation around the anchor, in
    pixels, or None where nothing jumps. A single one stands for all frames. Returns them with the widest jump that is left, in
    pixels; without any transformation, None.

    places: where the corners of all moving parts are on the screen, an array for each frame and one for the end of the round
    frames: their images
    alone: whether they show nothing else, such as drops, which a transformation would carry along"""
    steps = []
    for before, after, frame in zip(places, places[1:], frames):
        seen = _seen(before, anchor, frame) if len(before) == len(after) else []
        steps.append((before[seen], after[seen], after))
    jumps = [_widest(*step) for step in steps]
    if max(jumps) <= WIDEST or not alone:
        return None, max(jumps)
    always = _fitted(*map(np.concatenate, zip(*steps)))
    rests = [_farthest(*step, always) for step in steps]
    if max(rests) <= CLOSE:
        return [_rounded(always)], max(rests)
    found = [_fitted(*step) if jump > CLOSE else None for step, jump in zip(steps, jumps)]
    rests = [jump if turn is None else _farthest(*step, turn) for step, jump, turn in zip(steps, jumps, found)]
    if max(rests) <= CLOSE:
        return [turn if turn is None else _rounded(turn) for turn in found], max(rests)
    return None, max(jumps)


def _seen(places, anchor, frame):
    """Which of these places are not hidden behind the rest of the building."""
    alpha = np.asarray(frame.getchannel('A'))
    spots = np.round(places + anchor).astype(int).clip(0, (frame.width - 1, frame.height - 1))
    return alpha[spots[:, 1], spots[:, 0]] > SEEN


def _fitted(before, after, _):
    return np.linalg.lstsq(_with_ones(before), after, rcond=None)[0]


def _rounded(turn):
    return [round(float(number), 4) for number in turn.ravel()]


def _widest(before, _, others):
    """How far most corners are from the nearest that is there in the next frame. A round thing may turn without a jump."""
    some = before[:: len(before) // SAMPLES + 1]
    return np.quantile([np.min(np.hypot(*(others - place).T)) for place in some], MOST) if len(some) else 0


def _farthest(before, after, _, turn):
    """How far a corner may be from its place after the turn. Endless if what stands still would shake."""
    rests, moves = np.hypot(*(_with_ones(before) @ turn - after).T), np.hypot(*(after - before).T)
    return np.where(rests > moves + SHAKE, np.inf, rests).max(initial=0)


def _with_ones(places):
    return np.column_stack([places, np.ones(len(places))])
