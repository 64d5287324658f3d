from .engraving import *


def far_leg(sheet, outline, flow):
    sheet.clear(outline)
    sheet.fur(outline, flow, length=15, tone=0.45)
    sheet.contour(outline, 2, 0.6)


def claws(sheet, *places, tone=1.0, size=1.0, turn=0.0):
    """Claws in front of their toes."""
    c, s = math.cos(turn) * size, math.sin(turn) * size
    for x, y in places:
        for points, width, start in (((-16, 5), (-8, 5), (0, 1)), 1.8, 0), (((0, 0), (8, 1), (15, -4), (18, -11)), 3.4, 0.9):
            sheet.stroke([(x + a * c - b * s, y + a * s + b * c) for a, b in points], width * size, tone, start)


def bears_ear(sheet, points, tone=1.0):
    ear = soft(points)
    sheet.clear(ear)
    (left, bottom), (right, top) = ear.min(0), ear.max(0)
    for i in range(13):
        u = (i + 0.5) / 13
        x, lean = left + (right - left) * (0.12 + 0.76 * u), u - 0.5
        tip = bottom + (top - bottom) * (0.45 + 0.38 * math.sin(math.pi * u) + sheet.chance.uniform(-0.06, 0.06))
        sheet.stroke([(x, bottom), (x + lean * 8, (bottom + tip) / 2), (x + lean * 2, tip)], 1.3, 0.6 * tone, 0.8)
    sheet.stroke(ear, 1.9, tone, 0.6, 0.6)
    middle, out = len(ear) // 2, outwards(ear)
    for edge, away in (ear[: middle + 1], out[: middle + 1]), (ear[:middle:-1], out[:middle:-1]):
        for i in range(len(edge) - 4):
            rise = np.linspace(-1, sheet.chance.uniform(2, 4.5), 5)[:, None]
            sheet.stroke(edge[i : i + 5] + away[i : i + 5] * rise, 1.5, tone * sheet.chance.uniform(0.6, 1), 0.5)


def bears_face(sheet):
    sheet.blot([(449, 93), (460, 91), (470, 82), (474, 71), (469, 61), (460, 62), (453, 74)], 0.9)
    sheet.blot([(460, 75), (467, 78), (470, 73), (463, 69)], 0)
    sheet.stroke([(466, 60), (457, 50), (440, 46), (420, 45), (402, 41), (390, 42)], 2.4, 1, 0.7)
    sheet.stroke([(402, 41), (394, 48), (388, 58)], 1.6, 0.7)
    sheet.stroke([(448, 39), (432, 33), (412, 31)], 1.3, 0.5)
    sheet.blot([(370, 106), (377, 112), (386, 111), (391, 104), (383, 100), (375, 101)], 0)
    sheet.blot([(375, 106), (379, 110), (385, 109), (387, 104), (381, 101.5)])
    sheet.stroke([(362, 101), (371, 112), (382, 115), (394, 108), (402, 98)], 2.2)
    sheet.stroke([(368, 98), (378, 96), (390, 98)], 1.3, 0.7)
    for x, y in ((428, 62), (434, 67), (441, 62), (436, 57), (446, 68)):
        sheet.stroke([(x, y), (x + 1, y), (x + 2, y)], 1.8, 0.7, 1, 1)


def great_bear():
    sheet = Sheet('bear')
    downwards = Flow([(-130, 0), (-110, -100), (-100, -180), (-70, -215)], [(140, 0), (135, -90), (135, -160), (150, -215)])
    for leg, toes in (
        (
            [
                (-176, -10), (-162, -70), (-142, -112), (-138, -146), (-146, -184), (-140, -208), (-112, -217), (-52, -217),
                (-20, -210), (-22, -194), (-56, -180), (-76, -150), (-66, -108), (-40, -56), (-36, 0),
            ],
            ((-32, -213), (-21, -207), (-21, -198)),
        ),
        (
            [
                (84, -30), (96, -90), (104, -140), (100, -184), (104, -208), (130, -218), (184, -218), (214, -210), (212, -194),
                (184, -180), (176, -140), (190, -90), (210, -30),
            ],
            ((202, -213), (213, -207), (213, -198)),
        ),
    ):
        leg = soft(leg, closed=True)
        far_leg(sheet, leg, downwards)
        sheet.tufts(leg, downwards, lambda x, y: 26 * (y > -180), 9, 1.4, 0.6)
        claws(sheet, *toes, tone=0.6, size=0.8)
    bears_ear(sheet, [(324, 176), (327, 196), (340, 206), (354, 198), (355, 166)], 0.7)

    back = [
        (472, 78), (462, 92), (438, 100), (414, 107), (393, 120), (374, 146), (348, 170), (308, 188), (264, 194), (224, 194),
        (188, 204), (152, 219), (108, 226), (62, 217), (12, 198), (-50, 180), (-110, 174), (-170, 179), (-222, 178), (-270, 162),
        (-310, 128), (-332, 96), (-350, 84), (-356, 66), (-344, 54),
    ]
    hind_leg = [
        (-350, 10), (-356, -34), (-352, -78), (-344, -112), (-352, -142), (-366, -170), (-370, -202), (-354, -222), (-310, -230),
        (-252, -230), (-216, -226), (-204, -211), (-216, -194), (-246, -181), (-262, -154), (-250, -112), (-214, -72),
        (-176, -40),
    ]
    belly = [(-120, -44), (-60, -56), (0, -64), (56, -62), (104, -58)]
    foreleg = [
        (150, -72), (200, -88), (246, -106), (282, -124), (300, -148), (320, -170), (350, -180), (382, -170), (394, -150),
        (382, -132), (358, -120), (340, -100), (328, -74), (318, -48),
    ]
    throat = [(314, -26), (330, -8), (362, 8), (396, 20), (426, 26), (444, 36), (452, 46), (464, 54), (474, 64)]
    body = soft(back + hind_leg + belly + foreleg + throat, closed=True)
    flow = Flow(
        [
            (462, 90), (410, 104), (370, 130), (320, 168), (240, 182), (140, 200), (10, 178), (-110, 154), (-220, 154),
            (-290, 104), (-325, 20), (-330, -60), (-310, -120), (-320, -200),
        ],
        [(454, 56), (400, 50), (350, 40), (300, 10), (260, -30), (270, -70), (310, -110), (350, -170)],
        [
            (360, 90), (290, 90), (210, 60), (130, 30), (40, 10), (-60, 0), (-150, 0), (-210, -40), (-260, -110), (-300, -165),
            (-280, -215),
        ],
        [(230, 0), (170, -50), (90, -40), (0, -55), (-120, -40)],
    )
    haunch = [(-130, 60), (-170, 130), (-240, 140), (-310, 90), (-330, 0), (-320, -90), (-250, -90), (-170, -20)]
    shoulder = [(270, 80), (220, 160), (130, 190), (70, 120), (90, 20), (150, -60), (250, -80), (300, 0)]
    sheet.clear(body)

    def size(x, y):
        return 0.42 if x > 392 else 0.6 if x > 310 and y > 20 else 0.7 if y < -120 else 1.15

    sheet.fur(body, flow, ((haunch, 30), (shoulder, 24)), 9.5, 25, size=size)
    for crease in (
        [(-128, 78), (-160, 40), (-176, -6), (-180, -46)],
        [(206, 96), (176, 50), (152, 0), (140, -64)],
        [(240, 168), (226, 120), (236, 70), (266, 30)],
    ):
        crease = soft(crease)
        for i in range(0, len(crease) - 6, 2):
            root = crease[i] + (sheet.chance.uniform(-12, 12), sheet.chance.uniform(-3, 3))
            sheet.stroke(flow.hair(root, sheet.chance.uniform(14, 36)), 1.3, 0.7 * math.sin(math.pi * i / len(crease)), 0.5)
    sheet.contour(body, 2.4)

    def shagginess(x, y):
        is_face_or_paw = x > 370 or y < -196 or x > 290 and y < -130
        return 0 if is_face_or_paw else 46 if -100 < y < 0 and -200 < x < 120 else 38

    sheet.tufts(body, flow, shagginess)

    bears_ear(sheet, [(264, 174), (253, 195), (259, 213), (277, 221), (294, 212), (300, 193), (297, 172)])
    head = soft([*back[:7], (308, 186), (262, 182), (240, 150), (244, 100), (272, 50), (320, 10), *throat[2:]], closed=True)
    cheek = [(400, 96), (350, 140), (300, 130), (280, 80), (310, 40), (370, 36)]
    brow = [(410, 112), (380, 140), (350, 160), (340, 130), (370, 112)]
    sheet.fur(head, flow, ((cheek, 9), (brow, 12)), 7, 14, size=lambda x, y: 0.5 if x > 400 else 0.8 if x > 350 else 1.1)
    bears_face(sheet)
    claws(sheet, (-216, -225), (-206, -216), (-206, -205))
    claws(sheet, (370, -176), (384, -168), (393, -156), turn=-0.5)
    return sheet


constellation(great_bear)
