from .engraving import *


def curl(sheet, root, way, length, width, bend, tone=1.0, hairs=5):
    """A lock of hair: broad at its root, bent like an S, pointed."""
    way = np.array(way, float) / math.hypot(*way)
    t = np.linspace(0, 1, 30)[:, None]
    spine = root + length * (way * t + np.array((-way[1], way[0])) * bend * np.sin(t * math.pi * 1.5) * (0.3 + 0.7 * t))
    half = width / 2 * (0.6 + 0.4 * np.sin(np.minimum(t * 2.6, 1) * math.pi / 2)) * (1 - t**1.9)
    aside = across(spine) * half
    sheet.clear(np.concatenate([spine + aside, (spine - aside)[::-1]]))
    for edge in (spine + aside, spine - aside):
        sheet.stroke(edge, 1.8, tone, 0.2, 0.5, sheet.press(edge))
    for i in range(hairs):
        share = 0.9 * ((2 * i + 1) / hairs - 1)
        hair = (spine + aside * share)[sheet.chance.randint(0, 8) : sheet.chance.randint(17, 28)]
        sheet.stroke(hair, 1, tone * sheet.chance.uniform(0.35, 0.75), 0.4)


def mane(sheet, x, y, scale):
    """Rings of locks around a face, the outermost first. They hang down as far as their weight lets them."""
    rings = (25, 1.3, 1, 44, 0.8), (24, 1.12, 0.92, 42, 0.9), (22, 0.94, 0.72, 38, 1), (21, 0.76, 0.5, 32, 1)
    for ring, (count, radius, length, width, tone) in enumerate(rings):
        for i in sorted(range(count), key=lambda i: math.sin(i * math.tau / count + 0.3 * ring)):
            angle = (i + 0.5 * (ring % 2)) * math.tau / count
            right, up = math.cos(angle), math.sin(angle)
            root = x + scale * 76 * radius * right, y + scale * (84 * radius * up - 6)
            way = right * 0.95 + 0.1, up - 0.5 + 0.2 * max(up, 0)
            long = scale * length * (80 + 72 * max(0, -up) ** 1.5 + 18 * abs(right)) * sheet.chance.uniform(0.82, 1.16)
            bend = math.copysign(0.17, right) * sheet.chance.uniform(0.5, 1.5)
            curl(sheet, root, way, long, scale * width * sheet.chance.uniform(0.85, 1.2), bend, tone)


def face(sheet, x, y, scale):
    def at(points, side=1):
        return [(x + scale * side * a, y + scale * b) for a, b in points]

    for side in (-1, 1):
        ear = soft(at([(34, 50), (40, 78), (58, 88), (74, 76), (72, 50), (58, 34)], side))
        sheet.clear(ear)
        sheet.stroke(ear, 2.4, 1, 0.6, 0.6)
        for i in range(7):
            hair = (42 + 4 * i, 46 - 1.5 * i), (46 + 3.4 * i, 60 - i), (50 + 2.6 * i, 76 - abs(i - 3) * 2)
            sheet.stroke(at(hair, side), 1.3, 0.6)
    half = [(34, 58), (58, 34), (64, 0), (58, -34), (46, -64), (26, -92)]
    sheet.clear(soft(at([(0, 62), *half, (0, -102), *((-a, b) for a, b in reversed(half))]), closed=True))
    for a, length in ((-20, 30), (20, 30), (-11, 42), (11, 42), (0, 52)):
        curl(sheet, at([(a, -76)])[0], (a * 0.012, -1), length * scale, 17 * scale, math.copysign(0.07, a), 1, 3)
    for side in (-1, 1):
        cheek_and_eye(sheet, lambda *points: at(points, side))
    sheet.blot(at([(-20, -38), (-8, -36), (8, -36), (20, -38), (15, -50), (5, -58), (-5, -58), (-15, -50)]), 0.95)
    for side in (-1, 1):
        sheet.stroke(at([(9, -47), (11, -46), (14, -45)], side), 2.4, 0, 1, 1)
    sheet.stroke(at([(0, -57), (0, -64), (0, -70)]), 2.4, 1, 1, 1)


def cheek_and_eye(sheet, at):
    """One half of the face. at: from places on its right half to those on the sheet."""
    for i in range(9):
        for j in range(4):
            a, b, length = 3 + 6 * i, 30 + 9 * j - 0.05 * (6 * i) ** 1.6, sheet.chance.uniform(7, 12)
            sheet.stroke(at((a, b), (a * 1.06, b + length * 0.5), (a * 1.14, b + length)), 1.1, 0.55, 0.4)
    for _ in range(22):
        angle, reach = sheet.chance.uniform(-1.2, -0.2), sheet.chance.uniform(44, 56)
        a, b = reach * math.cos(angle), -8 + 1.35 * reach * math.sin(angle)
        sheet.stroke(at((a, b), (a + 4, b - 5), (a + 7, b - 12)), 1.1, 0.6, 0.4)
    sheet.blot(at((14, 2), (22, 11), (34, 15), (45, 14), (40, 4), (28, -1)), 0)
    sheet.stroke(at((9, -4), (15, 4), (24, 12), (36, 16), (48, 13)), 3.2, 1, 0.4)
    sheet.stroke(at((13, 1), (26, -2), (38, 3), (46, 13)), 1.8, 0.95, 0.5)
    sheet.blot(at((24, 12), (32, 14), (37, 8), (33, 1), (26, 1), (22, 6)))
    sheet.blot(at((28, 9), (32, 9), (32, 4), (28, 4)), 0)
    sheet.stroke(at((8, 14), (18, 24), (32, 30), (48, 26)), 3, 1, 0.3)
    sheet.stroke(at((12, 10), (20, 19), (34, 24)), 1.4, 0.6)
    sheet.stroke(at((9, 6), (10, -12), (13, -28), (20, -38)), 2, 0.85, 0.2, 0.6)
    sheet.stroke(at((20, -38), (34, -44), (43, -58), (40, -74), (26, -82), (12, -80), (0, -70)), 2.5, 1, 0.3, 0.9)
    for a, b in ((20, -54), (28, -58), (35, -63), (18, -62), (26, -67), (33, -72)):
        sheet.stroke(at((a, b), (a + 0.7, b), (a + 1.4, b)), 2, 0.85, 1, 1)
    for b, drop in ((-55, 6), (-62, -4), (-69, -14)):
        sheet.stroke(at((30, b), (56, b + drop * 0.3), (84, b + drop)), 1.2, 0.85, 0.9)


def tail(sheet):
    spine = soft([(300, -110), (350, -132), (404, -122), (444, -78), (446, -18), (420, 36), (412, 84), (430, 128)])
    aside = across(spine) * np.linspace(14, 7, len(spine))[:, None]
    sheet.clear(np.concatenate([spine + aside, (spine - aside)[::-1]]))
    for i in range(6, len(spine) - 8, 3):
        sheet.stroke((spine + aside * sheet.chance.uniform(-0.7, 0.7))[i : i + 6], 1, 0.55, 0.4)
    for edge in (spine + aside, spine - aside):
        sheet.stroke(edge, 2.3, 0.95, 1, 1, sheet.press(edge))

    def at(*points):
        return [(427 + a + 0.2 * b, 112 + b) for a, b in points]

    left, right = at((-7, -8), (-21, 16), (-27, 44), (-24, 70), (-13, 96)), at((26, 102), (30, 74), (27, 42), (19, 14), (7, -8))
    tips = [(-13, 96), (-11, 82), (-9, 72), (-5, 100), (5, 128), (11, 104), (11, 78), (17, 90), (26, 102)]
    edges = [soft(edge) for edge in (left, *(at(*tips[i : i + 3]) for i in (0, 2, 4, 6)), right)]
    sheet.clear(np.concatenate(edges))
    for i in range(12):
        a = i - 5.5
        tip = -13 + 0.6 * a if a < -2.5 else 23 - 0.6 * a if a > 2.5 else 4 + a
        reach = sheet.chance.uniform(58, 88) + 16 * (abs(a) < 2.5)
        hair = at((a, -9), (4 * a, 22), (4.2 * a, 46), (0.45 * tip + 2 * a, reach))
        sheet.stroke(hair, 1.3, sheet.chance.uniform(0.5, 0.8), 0.6)
    for edge in edges:
        sheet.stroke(edge, 2.2, 1, 0.5, 0.5)


def toes(sheet, x, y, tone=0.95):
    for i in range(3):
        line = [(x + 2 + 17 * i, y + 1 + 4 * i - 2 * i * i), (x - 6 + 16 * i, y - 12 + 2 * i), (x - 5 + 16 * i, y - 30)]
        sheet.stroke(line, 2.2, tone, 0.4, 0.2)


def lion():
    sheet = Sheet('lion')
    tail(sheet)
    forwards = Flow(
        [(-40, -110), (-200, -140), (-480, -170)],
        [(-40, -190), (-200, -185), (-480, -185)],
        [(320, -196), (0, -196)],
    )

    def coat(outline, flow, muscles=(), tone=0.6):
        sheet.fur(outline, flow, muscles, 8.5, 17, tone, 2)

    far_leg = [
        (-250, -110), (-330, -138), (-400, -142), (-440, -142), (-466, -154), (-474, -172), (-462, -188), (-430, -194),
        (-380, -192), (-280, -190), (-200, -180),
    ]
    far_leg = soft(far_leg, closed=True)
    sheet.clear(far_leg)
    coat(far_leg, forwards, tone=0.45)
    sheet.contour(far_leg, 2, 0.65)
    toes(sheet, -458, -156, 0.62)

    back = [(-140, 110), (-80, 100), (0, 72), (80, 52), (150, 56)]
    rump = [(208, 52), (260, 28), (298, -10), (322, -62), (332, -120), (328, -170), (314, -204), (286, -218)]
    belly = [(160, -206), (40, -196), (-60, -190), (-150, -190)]
    body = soft([*back, *rump, *belly, (-220, -140), (-250, -60), (-220, 40)], closed=True)
    backwards = Flow(
        [(-200, 100), (-80, 86), (0, 60), (90, 40), (180, 40)],
        [(-200, 0), (-100, -40), (20, -60), (120, -50), (200, -20)],
        [(-180, -120), (-60, -140), (130, -150)],
    )
    shoulder = [(-60, 80), (-20, 20), (-30, -80), (-60, -160), (-180, -170), (-220, -60), (-160, 60)]
    sheet.clear(body)
    coat(body, backwards, ((shoulder, 34),))

    knee = soft([(208, 10), (150, -14), (102, -58), (78, -112), (84, -150), (112, -178)])
    seat = [
        (112, -178), (200, -200), (286, -216), (312, -204), (326, -170), (330, -120), (320, -62), (296, -10), (266, 20),
        (238, 24), (208, 10),
    ]
    thigh = np.concatenate([knee, soft(seat)])
    downwards = Flow(
        [(206, 6), (140, -30), (94, -90), (96, -160)],
        [(240, 20), (200, -40), (170, -100), (160, -170)],
        [(270, 20), (306, -40), (316, -110), (290, -190)],
    )
    muscle = [(300, -40), (240, -10), (160, -40), (110, -110), (170, -165), (290, -150)]
    sheet.clear(thigh)
    coat(thigh, downwards, ((muscle, 24),))
    sheet.contour(body, 2.7)
    sheet.stroke(knee, 2.7, 1, 0.1, 0.8)

    # The lines of these legs begin and end within the body.
    hind_leg = [
        (190, -178), (120, -176), (74, -170), (40, -170), (14, -180), (2, -197), (14, -212), (60, -218), (160, -219), (250, -220),
        (300, -216),
    ]
    foreleg = [
        (-100, -124), (-200, -142), (-300, -157), (-336, -159), (-372, -157), (-402, -168), (-414, -186), (-404, -206),
        (-360, -214), (-280, -212), (-180, -214), (-90, -214), (-40, -208), (-14, -184), (-14, -140), (-34, -84), (-44, -40),
    ]
    for leg, paw in (hind_leg, (16, -175)), (foreleg, (-398, -170)):
        leg = soft(leg)
        sheet.clear(leg)
        coat(leg, forwards)
        sheet.stroke(leg, 2.7, press=sheet.press(leg) * weight(leg))
        toes(sheet, *paw)
    mane(sheet, -214, 58, 0.94)
    face(sheet, -214, 58, 1.08)
    return sheet


constellation(lion)
