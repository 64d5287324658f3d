"""Removes the grain of a render with few samples; Debian's Blender comes without a denoiser."""
import numpy as np

TAPS = [(dy, dx, 0.5 ** (abs(dx) + abs(dy))) for dy in (-1, 0, 1) for dx in (-1, 0, 1) if dx or dy]
# Distance between taps, and the relative difference in brightness that still counts as noise.
ROUNDS = ((1, 0.55), (2, 0.22), (4, 0.09))


def denoise(colour, albedo, normal, depth):
    """Smooths the light alone, within each surface, so that paint and edges stay sharp.

    colour is linear, premultiplied RGBA; the guides are weighted by coverage as well; depth is in pixels.
    """
    alpha = colour[..., 3:]
    cover = np.maximum(alpha, 1e-4)
    paint = albedo / cover + 0.03
    light = colour[..., :3] / cover / paint
    guide = np.concatenate([normal / cover * 3.6, np.sqrt(np.maximum(paint, 0)) * 4], axis=2)
    depth = depth / cover[..., 0]
    for step, tolerance in ROUNDS:
        brightness = np.log(np.maximum(light.mean(axis=2), 0) + 0.12)
        weights = cover[..., 0].copy()
        total = light * cover
        for dy, dx, share in TAPS:

            def near(plane):
                return np.roll(plane, (dy * step, dx * step), (0, 1))

            apart = near(guide) - guide
            distance = np.einsum('ijk,ijk->ij', apart, apart) + ((near(depth) - depth) / (5 * step)) ** 2
            weight = share * near(alpha[..., 0]) * np.exp(-distance - ((near(brightness) - brightness) / tolerance) ** 2)
            total += near(light) * weight[..., None]
            weights += weight
        light = total / weights[..., None]
    return np.concatenate([light * paint * alpha, alpha], axis=2).astype(np.float32)
