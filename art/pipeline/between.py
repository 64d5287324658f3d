"""What happens between two frames of a building at work, so that the game can show it: wheels and sails turn on evenly."""
import numpy as np

WIDEST = 4  # pixels that a part of a building may jump
CLOSE = 2.5  # pixels that it may lie beside its place when a frame has turned on to the next
SEEN = 60  # alpha of what is not hidden behind the rest of the building
SAMPLES, MOST = 400, 0.98


def turns(places, frames, anchor):
    """How to draw each frame so that it looks like the next one: the six numbers of an affine transformation around the anchor, in
    pixels, or None where nothing jumps. A single one stands for all frames. Returns them with the widest jump that is left, in
    pixels; without any transformation, None.

    places: where the corners of all moving parts are on the screen, an array for each frame and one for the end of the round
    frames: their images"""
    steps = []
    for before, after, frame in zip(places, places[1:], frames):
        seen = _seen(before, anchor, frame) if len(before) == len(after) else []
        steps.append((before[seen], after[seen], after))
    jumps = [_widest(*step) for step in steps]
    if max(jumps) <= WIDEST:
        return None, max(jumps)
    always = _fitted(*map(np.concatenate, zip(*steps)))
    rests = [_widest(*step, always) for step in steps]
    if max(rests) <= CLOSE:
        return [_rounded(always)], max(rests)
    found = [_fitted(*step) if jump > CLOSE else None for step, jump in zip(steps, jumps)]
    rests = [jump if turn is None else _widest(*step, turn) for step, jump, turn in zip(steps, jumps, found)]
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


def _widest(before, after, others, turn=None):
    """How far most corners are from the nearest that is there in the next frame. A round thing may turn without a jump."""
    if not len(before):
        return 0
    some = slice(None, None, len(before) // SAMPLES + 1)
    jumps = _distances(before[some], others)
    if turn is None:
        return np.quantile(jumps, MOST)
    rests = _distances(_with_ones(before[some]) @ turn, others)
    # What stands still beside a wheel must not shake.
    return np.quantile(np.where(rests > jumps + 1, jumps + 2 * WIDEST, rests), MOST)


def _distances(places, others):
    return np.sqrt([np.min(np.sum((others - place) ** 2, axis=1)) for place in places])


def _with_ones(places):
    return np.column_stack([places, np.ones(len(places))])
