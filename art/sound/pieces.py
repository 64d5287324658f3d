"""The background pieces. Each tells its tunes twice, the second time in other hands, and rests before it goes on."""
from instruments import celesta, drum, flute, harp, lute, rustle
from music import Piece, bed, broken, pulse, tune


def market_day():
    """A slow round dance for lute and wooden flute; after the rest, the same market in the evening."""
    verse, bridge, late, home = 'D G D A Bm G A D', 'G D Em Bm C G Em A', 'Bm F#m G D Em Bm G A', 'D Bm G A F#m G A D'
    ask = 'F#5:1.5 E5:.5 D5 | B4 D5 G5 | F#5:1.5 G5:.5 A5 | E5:3 | D5:1.5 E5:.5 F#5 | G5 F#5:.5 E5:.5 D5 | C#5 A4 E5 | D5:2 -'
    answer = (
        'A4 D5:.5 E5:.5 F#5 | G5:1.5 A5:.5 B5 | A5 F#5 D5 | E5:2 A5 | F#5:1.5 E5:.5 D5 | B4 E5 D5 | E5:1.5 D5:.5 C#5 | D5:2 -'
    )
    middle = 'B5:2 G5 | A5:1.5 F#5:.5 D5 | E5 G5 B5 | F#5:2 - | G5:1.5 E5:.5 C5 | D5 G5 B4 | E5:1.5 F#5:.5 G5 | E5:2 -'
    evening = 'F#5:2 D5 | C#5:2 A4 | B4 D5 G5 | F#5:3 | G5 F#5 E5 | D5:2 B4 | D5:1.5 E5:.5 G5 | E5:3'
    way_home = 'D5 F#5 A5 | B5:2 F#5 | G5:1.5 B5:.5 D6 | C#6:2 A5 | A5 F#5 C#5 | B4 D5 G5 | E5 C#5 E5 | D5:3'
    picking, sparse, step = broken(lute, '012321', 0.5), broken(harp, '0.2.3.', 0.4), pulse(lambda: drum(73), (0.3, 0.07, 0.11))
    return (
        Piece(92, 3)
        .section('D G D A', picking)
        .section(verse, picking, tune(flute, ask, 0.27))
        .section(verse, picking, bed(0.1), tune(flute, answer, 0.27))
        .section(bridge, broken(harp, '012343', 0.4), bed(0.15), tune(flute, middle, 0.25), step)
        .section(verse, sparse, tune(lute, ask, 0.7, pan=0.25))
        .section(verse, picking, bed(0.1), tune(flute, answer, 0.25), tune(flute, answer, 0.16, pan=-0.3, below=True), step)
        .section('G D A D', sparse)
        .rest(22)
        .section('Bm G Em F#m', broken(harp, '0123..', 0.42))
        .section(late, broken(harp, '0.23.4', 0.42), tune(flute, evening, 0.24))
        .section(home, picking, tune(lute, way_home, 0.65, pan=0.25))
        .section(late, sparse, bed(0.14), tune(celesta, evening, 0.24, pan=0.2), tune(harp, evening, 0.3, pan=-0.3, below=True))
        .section(home, picking, bed(0.1), tune(flute, way_home, 0.25), tune(lute, way_home, 0.4, pan=-0.3, below=True), step)
        .section(bridge, broken(lute, '0.2.3.', 0.45), tune(harp, middle, 0.55, pan=0.25))
        .section(verse, sparse, bed(0.08), tune(flute, answer, 0.24))
        .section('G D A D', broken(harp, '012...', 0.4))
        .rest(26)
    )


def harvest_home():
    """Carts, dusk and a dance in the barn."""
    verse, bridge, barn = 'G C G D Em C D G', 'Em Bm C G Am Em C D', 'C G Am Em C G D G'
    plough = (
        'B4:1.5 C5:.5 D5 G5 | E5:2 C5 E5 | D5 B4 G4 B4 | A4:3 - | B4 E5 G5:1.5 F#5:.5 | E5:2 G5 C5 | D5 F#5 A5 F#5 | G5:3 -'
    )
    cart = (
        'G5:2 D5 B4 | C5 E5 G5:2 | B5:1.5 A5:.5 G5 D5 | F#5:3 - | G5 F#5:.5 E5:.5 B4 E5 | G5:1.5 F#5:.5 E5 C5 | A4 D5 C5 A4 | B4:3 -'
    )
    dusk = 'E5:3 G5 | F#5:2 D5 B4 | C5 E5 G5:1.5 E5:.5 | D5:3 - | E5 C5 A4 C5 | B4:2 E5 G5 | G5 E5 C5 E5 | D5:3 -'
    dance = (
        'G5 E5:.5 F#5:.5 G5 C6 | B5:2 G5 D5 | C6 B5:.5 A5:.5 E5 A5 | G5:3 E5 | E5 G5 C5 E5 | D5 G5 B5 G5 | A5:1.5 G5:.5 F#5 D5 | G5:3 -'
    )
    walking, rolling, slow = broken(lute, '0.213.21', 0.48), broken(harp, '01232432', 0.4), broken(harp, '0.2.3...', 0.42)
    feet = pulse(lambda: drum(80), (0.26, 0.06, 0.14, 0.06))
    return (
        Piece(84, 4)
        .section('G C G D', slow)
        .section(verse, slow, tune(lute, plough, 0.68, pan=0.2))
        .section(verse, walking, bed(0.09), tune(flute, cart, 0.26))
        .section(bridge, rolling, bed(0.14), tune(flute, dusk, 0.23))
        .section(verse, walking, tune(flute, plough, 0.25), tune(lute, plough, 0.4, pan=-0.3, below=True), feet)
        .section('C G', slow)
        .rest(24)
        .section('G Em', walking)
        .section(barn, walking, tune(lute, dance, 0.66, pan=0.2), feet)
        .section(barn, rolling, bed(0.1), tune(flute, dance, 0.24), tune(flute, dance, 0.15, pan=-0.3, below=True), feet)
        .section(bridge, slow, tune(celesta, dusk, 0.26, pan=0.2))
        .section(verse, rolling, bed(0.12), tune(harp, cart, 0.55, pan=0.2))
        .section(verse, slow, bed(0.07), tune(flute, plough, 0.22))
        .section('C G', broken(harp, '0123....', 0.4))
        .rest(28)
    )


def under_leaves():
    """Harp under trees, with a far flute and glass bells; then a brook, and the first stars."""
    glade, canopy = 'Em9 Cmaj7 G9 D9 Em9 Cmaj7 Am7 Bm', 'Cmaj7 D9 G9 Em9 Am7 Cmaj7 D9 D9'
    water, night = 'Am7 D9 G9 Cmaj7 Am7 Bm Em9 Em9', 'Cmaj7 Bm Am7 Em9 Cmaj7 D9 Em9 Em9'
    song = (
        'B4 E5 F#5:1.5 G5:.5 | E5:3 - | D5 G5 A5:1.5 B5:.5 | F#5:3 - | G5:1.5 F#5:.5 E5 B5 | G5:2 E5 D5 '
        '| C5 E5 G5:1.5 E5:.5 | F#5:3 -'
    )
    rise = 'G5:2 B5:2 | A5:1.5 F#5:.5 E5:2 | D5 G5 B5 D6 | B5:3 - | C6:1.5 B5:.5 A5 E5 | G5:2 E5:2 | F#5 E5 A5:2 | F#5:2 -:2'
    brook = 'E5:2 C5 A4 | F#5:3 E5 | D5 B4 D5 A5 | G5:3 - | C5 E5 A5:1.5 G5:.5 | F#5:2 D5:2 | E5 G5 B5:2 | E5:3 -'
    stars = 'B5:3 G5 | F#5:2 D5:2 | E5 G5 C6:2 | B5:3 - | G5 E5 B4 E5 | F#5 A5 E5:2 | G5:1.5 F#5:.5 E5 B4 | E5:3 -'
    ripple, drops = broken(harp, '01234321', 0.42), broken(harp, '0..2.3..', 0.42)
    return (
        Piece(68, 4)
        .section('Em9 Cmaj7', ripple)
        .section(glade, ripple, bed(0.1), tune(flute, song, 0.21))
        .section(canopy, broken(harp, '01243423', 0.42), bed(0.17), tune(flute, rise, 0.19), tune(celesta, rise, 0.05, 1, -0.4))
        .section(glade, drops, tune(celesta, song, 0.28, pan=0.2))
        .section('Cmaj7 Em9', drops)
        .rest(25)
        .section(water, broken(harp, '0213243.', 0.42), tune(flute, brook, 0.2))
        .section(night, drops, bed(0.15), tune(celesta, stars, 0.22, pan=0.2))
        .section(water, ripple, bed(0.1), tune(flute, brook, 0.2), tune(harp, brook, 0.3, pan=-0.3, below=True))
        .section(glade, drops, bed(0.12), tune(flute, song, 0.18), tune(flute, song, 0.11, pan=-0.3, below=True))
        .section('Cmaj7 Em9', broken(harp, '01234...', 0.4))
        .rest(28)
    )


def moonlit_pool():
    """Slow rings on dark water."""
    pool, rings, flight = (
        'Dm9 Bbmaj7 Fmaj7 C Dm9 Bbmaj7 Gm7 Am7',
        'Fmaj7 C Gm7 Dm9 Bbmaj7 Fmaj7 Gm7 Am7',
        'Bbmaj7 C Dm9 Dm9 Bbmaj7 C Am7 Dm9',
    )
    moon = 'A4 D5 E5 | F5:2 D5 | C5 E5 A5 | G5:3 | F5:1.5 E5:.5 D5 | D5:2 A4 | Bb4 D5 F5 | E5:3'
    ring = 'A5:2 E5 | G5:2 E5 | F5 D5 Bb4 | A4:3 | D5 F5 A5 | A5:1.5 G5:.5 E5 | D5:2 F5 | E5:3'
    heron = 'D5 F5 A5 | G5:2 E5 | F5 E5 A4 | D5:3 | F5 A5 D6 | C6:2 G5 | E5 G5 C5 | D5:3'
    wave, still = broken(harp, '012343', 0.42), broken(harp, '0..2.3', 0.42)
    return (
        Piece(60, 3)
        .section('Dm9 Bbmaj7', still)
        .section(pool, still, tune(flute, moon, 0.2))
        .section(rings, wave, bed(0.13), tune(celesta, ring, 0.22, pan=0.2))
        .section(flight, wave, bed(0.1), tune(flute, heron, 0.2), tune(harp, heron, 0.3, pan=-0.3, below=True))
        .section(pool, still, tune(harp, moon, 0.55, pan=0.2))
        .section('Bbmaj7 Dm9', still)
        .rest(24)
        .section(rings, still, bed(0.14), tune(flute, ring, 0.18))
        .section(flight, broken(harp, '0.1234', 0.42), tune(celesta, heron, 0.25, pan=0.2))
        .section(pool, wave, bed(0.14), tune(flute, moon, 0.2), tune(flute, moon, 0.12, pan=-0.3, below=True))
        .section(flight, still, bed(0.08), tune(flute, heron, 0.17), tune(celesta, heron, 0.05, 1, -0.4))
        .section('Bbmaj7 Dm9', broken(harp, '0123..', 0.4))
        .rest(28)
    )


def winter_post():
    """A music box with sleigh bells; after the rest, indoors by the fire."""
    first, second, third, fire = 'G Em C D G Em Am D', 'C G Am Em C G D G', 'Em C G D Em C D G', 'Am Em C G Am Em D D'
    skip = (
        'D5 G5:.5 A5:.5 B5 G5 | E5 G5 B5:2 | C6 B5:.5 A5:.5 G5 E5 | F#5 A5 D5:2 | B5 A5:.5 G5:.5 D6 B5 | G5 B5 E5:2 '
        '| A5 C6 E5 G5 | F#5:3 -'
    )
    glide = 'E5:2 G5 C6 | B5:3 G5 | A5 E5 C5 E5 | G5:3 - | E5 G5 C6 A5 | B5:2 D5 G5 | A5:2 F#5 A5 | G5:3 -'
    sleigh = (
        'B5 G5:.5 A5:.5 B5 E5 | E5 G5 C6:2 | B5 D6 G5 B5 | A5:3 - | G5 F#5:.5 G5:.5 E5 B4 | C5 E5 G5 E5 | F#5 A5 D5 F#5 | G5:3 -'
    )
    hearth = 'C5:3 E5 | B4:3 G4 | E5 G5 C5 E5 | D5:3 B4 | A4 C5 E5 A5 | G5:2 E5 B4 | D5 F#5 A5 F#5 | D5:3 -'
    bells, steps = pulse(lambda: rustle(0.12, 7000), (0.07, 0.03) * 4), broken(harp, '0.2.1.3.', 0.45)
    embers, lutes = broken(harp, '0...2.3.', 0.42), broken(lute, '01231232', 0.4)
    return (
        Piece(108, 4)
        .section(first, steps, tune(celesta, skip, 0.36))
        .section(second, steps, bed(0.12), bells, tune(flute, glide, 0.22))
        .section(first, lutes, bells, tune(celesta, skip, 0.36), tune(harp, skip, 0.35, pan=-0.3, below=True))
        .section(third, lutes, bed(0.1), bells, tune(flute, sleigh, 0.22))
        .section(second, steps, tune(celesta, glide, 0.34))
        .section('C G', embers)
        .rest(21)
        .section('Am Em', embers)
        .section(fire, embers, tune(flute, hearth, 0.22))
        .section(third, steps, bed(0.08), tune(lute, sleigh, 0.6, pan=0.2))
        .section(fire, lutes, bed(0.15), tune(flute, hearth, 0.2), tune(flute, hearth, 0.13, pan=-0.3, below=True))
        .section(second, steps, bells, tune(celesta, glide, 0.32), tune(celesta, glide, 0.14, pan=-0.3, below=True))
        .section(third, lutes, bed(0.12), bells, tune(flute, sleigh, 0.21), tune(celesta, sleigh, 0.05, 1, -0.4))
        .section(first, embers, tune(celesta, skip, 0.3))
        .section('C G', broken(harp, '0123....', 0.4))
        .rest(25)
    )


def frozen_lake():
    """A waltz for skaters."""
    ice, turn, frost, lights = 'D A Bm F#m G D Em A', 'G A D Bm G A D D', 'Bm G D A Bm G Em F#m', 'D G D Em A D G A'
    glide = 'F#5:2 A5 | E5:2 C#5 | D5 F#5 B5 | A5:3 | B5:2 G5 | F#5:2 D5 | G5 F#5 E5 | E5:3'
    figure = 'B5 D6 B5 | A5 C#6 A5 | F#5:2 A5 | F#5 D5 B4 | G5 B5 G5 | E5:1.5 F#5:.5 G5 | F#5 D5:2 | D5:3'
    breath = 'B4 D5 F#5 | G5:3 | F#5:1.5 E5:.5 D5 | E5:3 | F#5 B5 F#5 | D5:2 G5 | B5 G5 E5 | C#5:3'
    lantern = 'A4 D5 F#5 | B5:2 G5 | A5 F#5 D5 | E5 G5 B5 | C#6:2 A5 | F#5 A5 D6 | B5 G5 D5 | C#5:3'
    waltz, swing, thin = broken(harp, '0.2.3.', 0.45), broken(lute, '012343', 0.4), broken(harp, '0...3.', 0.42)
    bells = pulse(lambda: rustle(0.12, 7000), (0.07, 0.02, 0.04))
    return (
        Piece(100, 3)
        .section('D A D A', waltz)
        .section(ice, waltz, tune(celesta, glide, 0.36))
        .section(turn, waltz, bells, tune(celesta, figure, 0.34), tune(harp, figure, 0.3, pan=-0.3, below=True))
        .section(ice, swing, bed(0.12), bells, tune(flute, glide, 0.22))
        .section(frost, thin, bed(0.14), tune(flute, breath, 0.2))
        .section(lights, waltz, tune(lute, lantern, 0.6, pan=0.2))
        .section(turn, swing, bed(0.1), bells, tune(flute, figure, 0.21), tune(celesta, figure, 0.05, 1, -0.4))
        .section('G D G D', thin)
        .rest(23)
        .section('Bm G', thin)
        .section(frost, thin, tune(celesta, breath, 0.3))
        .section(lights, swing, bed(0.1), tune(flute, lantern, 0.21))
        .section(ice, waltz, bells, tune(harp, glide, 0.55, pan=0.2))
        .section(frost, swing, bed(0.15), tune(flute, breath, 0.2), tune(flute, breath, 0.13, pan=-0.3, below=True))
        .section(lights, waltz, bells, tune(celesta, lantern, 0.32), tune(celesta, lantern, 0.14, pan=-0.3, below=True))
        .section(turn, thin, tune(celesta, figure, 0.28))
        .section('G D', broken(harp, '0123..', 0.4))
        .rest(26)
    )
