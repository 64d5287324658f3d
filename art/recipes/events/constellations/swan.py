from .engraving import *


def feather(sheet, root, tip, width, bend=0.0, tone=1.0, line=1.7):
    root, way = np.array(root, float), np.subtract(tip, root)
    t = (1 - (1 - np.linspace(0, 1, 30)) ** 1.7)[:, None]
    shaft = root + way * t + np.array((-way[1], way[0])) * bend * 4 * t * (1 - t) * (0.6 + 0.8 * t)
    half = width / 2 * np.minimum(0.45 + t * 2.2, 1) * np.sqrt(1 - np.clip((t - 0.7) / 0.3, 0, 1) ** 2)
    aside = across(shaft)
    outline = np.concatenate([shaft + aside * half, (shaft - aside * half)[::-1]])
    sheet.clear(outline)
    sheet.stroke(outline[1:-1], line, tone, 0.5, 0.5, sheet.press(outline[1:-1]))
    sheet.stroke(shaft[:25], line * 0.75, tone * 0.75, 1, 0.2)
    for k in range(3, 24):
        if sheet.chance.random() < 0.75:
            for reach in (0.8, -0.35):
                end = shaft[k + 2] + aside[k] * reach * half[k] * sheet.chance.uniform(0.7, 1.1)
                sheet.stroke([shaft[k], (shaft[k] + end) / 2 + aside[k] * 0.5, end], 0.9, tone * 0.42, 0.8)


def wing(sheet, front, back, tone=1.0):
    """Rows of feathers from the wing's front edge towards its back edge, the longest first."""
    front, back = soft(front), soft(back)

    def at(edge, share):
        return np.array([np.interp(share * (len(edge) - 1), range(len(edge)), axis) for axis in edge.T])

    for count, reach, width in ((20, 1, 34), (17, 0.55, 27), (19, 0.34, 21), (22, 0.18, 16)):
        for i in reversed(range(count)):
            t = (1 if reach == 1 else 0.95) * i / (count - 1)
            root, way = at(front, t), at(back, t) - at(front, t)
            tip = root + way * reach * sheet.chance.uniform(0.97, 1.03)
            feather(sheet, root + way * 0.02, tip, width * (1 - 0.25 * t), -0.05 - 0.03 * t, tone, 1.6 if reach == 1 else 1.3)
    sheet.stroke(front, 3.6 * tone, tone, 0.5, 0.3)


def swan():
    sheet = Sheet('swan')
    far_front = [(-70, -60), (-112, 26), (-122, 102), (-98, 168), (-50, 210), (6, 232)]
    far_back = [(60, -20), (90, 46), (110, 112), (126, 170), (120, 214), (98, 240)]
    wing(sheet, far_front, far_back, 0.65)
    for i in range(7):
        feather(sheet, (170, -130 - 4 * i), (318 - 9 * abs(i - 2), -92 - 15 * i), 24, 0.02 * (3 - i), 0.95)
    neck = [(-340, 134), (-322, 148), (-288, 158), (-240, 158), (-196, 142), (-162, 108), (-146, 62), (-138, 18), (-122, -18)]
    back = [(-88, -40), (-30, -42), (50, -50), (130, -72), (200, -102), (236, -126)]
    breast = [(200, -154), (140, -180), (50, -200), (-40, -198), (-116, -174), (-170, -132), (-200, -82), (-204, -34)]
    throat = [(-194, 14), (-188, 56), (-200, 92), (-228, 112), (-262, 112), (-290, 102), (-316, 98), (-338, 106)]
    body = soft(neck + back + breast + throat, closed=True)
    flow = Flow(
        [(-318, 118), (-272, 130), (-222, 126), (-180, 86), (-166, 26), (-160, -40), (-110, -110), (0, -150), (200, -130)],
        [(-190, -90), (-140, -140), (-60, -180), (60, -185), (180, -150)],
        [(-100, -60), (0, -70), (100, -85), (200, -115)],
    )
    sheet.clear(body)
    sheet.fur(body, flow, (), 7.5, 17, 0.55, 2, lambda x, y: 0.65 if y > 0 else 1)
    sheet.contour(body, 2.6)

    bill = soft([(-338, 132), (-352, 132), (-372, 116), (-400, 98), (-414, 88), (-408, 82), (-380, 88), (-346, 98), (-334, 104)])
    sheet.clear(bill)
    sheet.stroke(bill, 2.2, 1, 0.7, 0.7)
    sheet.blot([(-326, 122), (-338, 133), (-350, 134), (-362, 122), (-350, 108), (-338, 102), (-336, 112)], 0.9)
    sheet.stroke([(-408, 88), (-380, 97), (-350, 103), (-332, 102)], 1.6, 0.9)
    sheet.stroke([(-376, 108), (-372, 110), (-368, 110)], 2, 1, 0.5, 0.5)
    sheet.blot([(-318, 127), (-314, 131), (-309, 130), (-308, 125), (-313, 123)])
    sheet.stroke([(-322, 126), (-316, 135), (-307, 134), (-301, 126)], 1.5, 0.9)
    front = [(-40, -88), (0, 6), (52, 82), (124, 134), (206, 160), (290, 170)]
    wing(sheet, front, [(170, -112), (250, -76), (336, -28), (406, 30), (456, 94), (486, 160)])
    return sheet


constellation(swan)
