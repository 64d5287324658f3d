"""The background pieces. The towns are known by a tune that climbs by steps and turns back, the elves by a fourth and a step up,
the winter post by its horn. Each tune comes back in other hands, and each piece rests before it goes on."""
from instruments import celesta, drum, fiddle, flute, glass, harp, horn, jingle, lute, strings, voices
from music import Piece, bed, broken, drone, pulse, second, tune


def market_day():
    """A slow round dance; after the rest, the same square in the evening."""
    ask, answer = 'D G D A D Bm Em A', 'D G F#m Bm G D A D'
    asking = 'F#5:1.5 G:.5 A | B:2 A | F#:1.5 E:.5 D | E:2, A4 | F#5:1.5 G:.5 A | D6:2 B5 | B A G | E:2 -'
    answering = 'F#5:1.5 G:.5 A | B:2 D6 | C#:1.5 B:.5 A | F#:2, D | G:1.5 A:.5 B | A F# D | {F#}E:1.5 D:.5 C# | D:2 -'
    alley, turning = 'Bm F#m G D Em Bm G A', 'D5:2 F# | C#:2 A4 | B D5 G | F#:2 E, | G:2 B | F#:2 D | G A B | A:2 -'
    evening, home = 'G D/F# Em C G/B Am C D', 'G D/F# G/B C D Am D G'
    lanterns = 'D5:2 B4 | A:1.5 B:.5 C5 | B4:2 G | E5:2 D, | D:2 B4 | C5 B4 A | G A C5 | A4:2 -'
    shutters = 'D5:2 B4 | A:1.5 B:.5 C5 | D:2 G | E:1.5 F#:.5 G, | F#:1.5 E:.5 D | E:2 C | C B4 A | G:2 -'
    picking, thin, rolling = broken(lute, '0.2324 0.3243'), broken(harp, '0.2.3. 0.3.2.'), broken(harp, '012343 013432')
    step = pulse(drum, '5..1.2 4.1..2', 50)
    return (
        Piece(100, 3, 'D E F# G A B C#')
        .section('D G/B D A', picking)
        .section(ask, picking, tune(flute, asking))
        .section(answer, picking, bed(strings), tune(flute, answering))
        .section(alley, rolling, bed(strings), tune(fiddle, turning))
        .section(ask, picking, step, tune(lute, asking), thin)
        .section(answer, picking, step, bed(strings), tune(flute, answering), second(fiddle, answering))
        .section('G D/F# Em A', thin)
        .section('D', broken(harp, '01234.'), slower=0.15)
        .rest(21)
        .section('G C/G G D', thin)
        .section(evening, thin, tune(lute, lanterns))
        .section(home, thin, bed(strings), tune(lute, shutters))
        .section(evening, rolling, bed(strings), tune(fiddle, lanterns))
        .section(home, rolling, bed(strings), tune(flute, shutters), second(fiddle, shutters))
        .section('Em A', thin)
        .section(alley, broken(lute, '0..2.3 0..3.2'), tune(celesta, turning))
        .section(ask, picking, step, bed(strings), tune(fiddle, asking))
        .section(answer, picking, step, bed(strings), tune(flute, answering), second(flute, answering))
        .section(answer, thin, tune(harp, answering))
        .section('G D/F# A D', broken(harp, '0.23.. 0.32..'), slower=0.25)
        .rest(26)
    )


def harvest_home():
    """Carts on the road home; then a dance in the barn, and dusk."""
    road, gate = 'G C G/B D Em C Am D', 'G C Em Bm C G/B Am+D G'
    carts = (
        'B4:1.5 C:.5 D:2 | E:1.5 D:.5 C:2 | B4 D5 G:2 | F#:1.5 E:.5 D:2, '
        '| G:1.5 F#:.5 E:2 | E:1.5 D:.5 C:2 | A4 C5 E:2 | D:3 -'
    )
    hearth = (
        'B4:1.5 C:.5 D:2 | E:1.5 F#:.5 G:2 | B:1.5 A:.5 G:2 | F#:2 D:2, | E:1.5 F#:.5 G E | D:2 B4:2 | {D}C5:1.5 B4:.5 A:2 | G:3 -'
    )
    fields, dusk = 'Em D C G Am Em C D', 'G5:3 F# | F#:2 D:2 | E:3 D | D:2 B4:2, | C:3 B4 | B:2 G:2 | C5 D E G | F#:3 -'
    reel, turn = 'G G C D G Em C+D G', 'Em Bm C D Em C Am+D G'
    barn = (
        'D5 E D B4:2 D5 | G:2 A B:3 | E5 F# G A:2 G | F#:2 E D:3, | D5 E D B4:2 D5 | G:2 A B:2 G | E G E D F# A | G:4 -:2'
    )
    lofts = 'B5:2 A G:3 | F#:2 E D:3 | E F# G C6:2 B5 | A:5 - | B:2 A G:3 | E F# G E:3 | C E A F# E D | G:4 -:2'
    walking, thin = broken(lute, '0.2.3.2. 0.3.4.2.'), broken(harp, '0.2.3... 0.3.2...')
    rolling, slow = broken(harp, '01234323 01324342'), pulse(drum, '4...1..2', 50)
    strum, feet = broken(lute, '0.23.2 0.34.2'), pulse(drum, '5.1312 5.13.2', 50)
    return (
        Piece(86, 4, 'G A B C D E F#')
        .section('G C G/B D', walking)
        .section(road, walking, tune(fiddle, carts))
        .section(gate, walking, bed(strings), tune(fiddle, hearth))
        .section(fields, rolling, bed(strings), tune(flute, dusk))
        .section(road, walking, slow, tune(lute, carts), thin)
        .section(gate, walking, slow, bed(strings), tune(flute, hearth), second(fiddle, hearth))
        .section('C G', thin, slower=0.2)
        .rest(16)
        .time(248, 6)
        .section('G G G G', strum, feet)
        .section(reel, strum, feet, tune(lute, barn))
        .section(reel, strum, feet, drone(strings, 'G3 D4'), tune(fiddle, barn))
        .section(turn, strum, feet, bed(strings), tune(flute, lofts))
        .section(reel, strum, feet, drone(strings, 'G3 D4'), tune(flute, barn), second(fiddle, barn))
        .section(turn, strum, tune(harp, lofts))
        .section(reel, strum, feet, bed(strings), tune(fiddle, barn), tune(flute, barn, 0.3, 1))
        .section('C G', broken(harp, '0.2.3.'), slower=0.4)
        .rest(20)
        .time(80, 4)
        .section(fields, thin, tune(celesta, dusk))
        .section(road, thin, bed(strings), tune(harp, carts))
        .section(gate, rolling, bed(strings), tune(flute, hearth), second(flute, hearth))
        .section('C G', broken(harp, '01234... 0.3.4...'), slower=0.25)
        .rest(27)
    )


def under_leaves():
    """Harp under trees, a far flute and a few who hum; then a brook, and the first stars."""
    glade, canopy = 'Em9 Cmaj7 G D Em9 Am7 Bm Em9', 'Cmaj7 D Em Bm C D Am7 D'
    water, night = 'Am7 D G Cmaj7 Am7 Bm C D', 'C Bm Am Em9 C D Em9 Em9'
    song = 'B4 E F#:1.5 G:.5 | E:3 - | B4 D G:1.5 A:.5 | F#:3 - | B4 E F#:1.5 G:.5 | A:2 G E | D:1.5 E:.5 F#:2 | E:3 -'
    rise = 'G5:2 B:2 | A:1.5 F#:.5 D:2 | G:2 B:2 | F#:3 - | E G C:2 | B:1.5 A:.5 F#:2 | G:1.5 E:.5 C:2 | D:3 -'
    brook = (
        'E5:1.5 D:.5 C A4 | F#5:1.5 E:.5 D:2 | D:1.5 C:.5 B4 G | E5:3 - '
        '| A:1.5 G:.5 E C | F#5:1.5 E:.5 D:2 | G:1.5 F#:.5 E G | F#:3 -'
    )
    stars = 'G5:3 E | F#:3 D | E:3 C | B4:3 - | C E G:2 | A:2 F#:2 | G:1.5 F#:.5 E B4 | E:3 -'
    ripple, drops = broken(harp, '01234323 01243234'), broken(harp, '0..2.3.. 0..3.4..')
    purl, mist = broken(harp, '02132431 02143243'), bed(voices)
    return (
        Piece(68, 4, 'E F# G A B C D')
        .section('Em9 Cmaj7 Em9 D', ripple)
        .section(glade, ripple, tune(flute, song))
        .section(canopy, ripple, bed(strings), tune(flute, rise))
        .section(glade, drops, mist, tune(celesta, song))
        .section(night, drops, mist, tune(glass, stars), tune(harp, stars, 0.4, -1))
        .section('Cmaj7 Em9', drops, slower=0.2)
        .rest(23)
        .section('Am7 D', purl)
        .section(water, purl, tune(flute, brook))
        .section(water, purl, bed(strings), tune(fiddle, brook), second(flute, brook))
        .section(glade, ripple, bed(strings), tune(flute, song), second(flute, song))
        .section(canopy, drops, bed(strings), tune(voices, rise, 0.55, -1), tune(glass, rise, 0.35))
        .section(glade, drops, tune(harp, song))
        .section('Cmaj7 Em9', broken(harp, '01234... 0.2.4...'), slower=0.3)
        .rest(28)
    )


def moonlit_pool():
    """Slow rings on dark water; once a heron."""
    pool, shore = 'Bm Gmaj7 A F#m7 G D Em7 F#m7', 'Bm Gmaj7 A D Em D/F# A Bm'
    moon = 'F#4 B C# | D:2 B | E4 A4 B | C#:2 A, | B D G | F#:2 D | E:1.5 D:.5 B | C#:2 -'
    shadow = 'F#4 B C# | D:2 B | E:2 C# | F#:2 D, | E:1.5 F#:.5 G | F#:2 D | C#:1.5 B:.5 A | B:2 -'
    rings, ring = 'D A Em7 Bm G D Em F#m', 'F#5:2 D | E:2 C# | D:2 B | F#4:3, | B4:2 D | F#:2 A | G:1.5 F#:.5 E | C#:2 -'
    flight, heron = 'G A Bm Bm G A F#m Bm', 'B4 D G | A5:2 E5 | D F# B5 | F#5:3, | G D B | C#:2 E | C# A F#4 | B4:2 -'
    wave, still, mist = broken(harp, '012343 013432'), broken(harp, '0..2.3 0..3.4'), bed(voices)
    return (
        Piece(66, 3, 'B C# D E F# G A')
        .section('Bm Gmaj7 Bm A', still)
        .section(pool, still, tune(flute, moon))
        .section(shore, wave, bed(strings), tune(flute, shadow))
        .section(rings, wave, mist, tune(celesta, ring))
        .section(flight, wave, bed(strings), tune(fiddle, heron))
        .section(shore, still, mist, tune(harp, shadow))
        .section('Gmaj7 Bm', still, slower=0.2)
        .rest(22)
        .section('D A', still)
        .section(rings, still, bed(strings), tune(flute, ring))
        .section(flight, wave, mist, tune(glass, heron), tune(harp, heron, 0.4, -1))
        .section(pool, wave, bed(strings), tune(fiddle, moon), second(flute, moon))
        .section(shore, wave, bed(strings), tune(flute, shadow), second(flute, shadow))
        .section(rings, still, tune(voices, ring, 0.6, -1), tune(celesta, ring, 0.35))
        .section(shore, still, tune(harp, shadow))
        .section('Gmaj7 Bm', broken(harp, '01234. 0.234.'), slower=0.3)
        .rest(28)
    )


def winter_post():
    """A music box, sleigh bells and a post horn; after the rest, indoors by the fire."""
    street, door = 'G Em C D G Em Am D', 'G Em C G/B Am C D G'
    skip = (
        'D5 G:.5 A:.5 B G | E G:.5 A:.5 B:2 | C6 B:.5 A:.5 G E | F# G:.5 F#:.5 D:2 '
        '| D G:.5 A:.5 B G | E G:.5 A:.5 B:2 | A B:.5 C:.5 A E | F#:3 -'
    )
    knock = (
        'D5 G:.5 A:.5 B G | E G:.5 A:.5 B:2 | C6 B:.5 A:.5 G C | B:2 G:2 | C5 E A:2 | G:1.5 E:.5 C E | D F#:.5 G:.5 A F# | G:3 -'
    )
    hill, sledge = 'C G Am Em C G/B D G', 'E5:2 G:2 | B:3 A | C6:2 A:2 | G:3 - | E:2 G:2 | D6:3 B | A B:.5 A:.5 F# D | G:3 -'
    fire = 'D Bm G A D D/F# A7 D'
    embers = 'A4:2 D E | F#:2 D:2 | G:1.5 F#:.5 E D | E:3 - | A4:2 D E | F#:2 A:2 | G:1.5 F#:.5 E C# | D:3 -'
    call = 'G4:1.5 G:.5 B D | D5:3 - | E:1.5 D:.5 B4 D | G:3 -'
    steps, thin = broken(harp, '0.2.3.2. 0.3.4.2.'), broken(harp, '0...2.3. 0...3.4.')
    lutes, bells = broken(lute, '0.232423 0.342324'), pulse(jingle, '62425242')
    return (
        Piece(106, 4, 'G A B C D E F#')
        .section('G G C G', steps, tune(horn, call, 0.5))
        .section(street, steps, tune(celesta, skip))
        .section(door, steps, bells, tune(celesta, knock))
        .section(hill, lutes, bells, bed(strings), tune(flute, sledge))
        .section(street, lutes, bells, tune(lute, skip), tune(celesta, skip, 0.2, 1))
        .section(door, lutes, bells, bed(strings), tune(flute, knock), second(fiddle, knock))
        .section('C G/B Am+D G', thin, tune(horn, 'E4:2 G:2 | D:2 G:2 | C5:2 A4:2 | G:3 -', 0.5), slower=0.2)
        .rest(21)
        .time(84, 4)
        .section('D G', thin)
        .section(fire, thin, tune(lute, embers))
        .section(fire, broken(harp, '01234323 01324342'), bed(strings), tune(fiddle, embers))
        .section(hill, thin, bed(strings), tune(flute, sledge))
        .section(fire, thin, bed(strings), tune(flute, embers), second(fiddle, embers))
        .section('C D', thin, slower=0.1)
        .rest(6)
        .time(106, 4)
        .section(street, steps, bells, tune(celesta, skip))
        .section(door, lutes, bells, bed(strings), tune(fiddle, knock), second(flute, knock))
        .section(hill, steps, bells, bed(strings), tune(celesta, sledge), second(celesta, sledge))
        .section(door, thin, tune(celesta, knock))
        .section('G G C G', thin, tune(horn, call, 0.35), slower=0.25)
        .rest(26)
    )


def frozen_lake():
    """A waltz for skaters."""
    ice, shore = 'D A Bm F#m G D Em A', 'D A Bm F#m G D A D'
    glide = 'F#5:2 A | E:2 C# | D F# B | A:2 -, | B:2 G | A:2 F# | G F# E | E:2 -'
    circle = 'F#5:2 A | E:2 C# | D F# B | A:2 C#, | D6 B G | A F# D | {F#}E:1.5 D:.5 C# | D:2 -'
    push = 'G A F#m Bm G A D D'
    leap = (
        'D5:.5 G:.5 B:2 | E5:.5 A:.5 C#:2 | C#:.5 B:.5 A F# | B:2 -, '
        '| D5:.5 G:.5 B:2 | E5:.5 A:.5 C#:2 | D A F# | D:2 -'
    )
    frost, breath = 'Bm G D A Bm G Em A', 'B4 D F# | G:3 | F#:1.5 E:.5 D | E:2 -, | B4 D F# | B:2 G | G:1.5 F#:.5 E | C#:2 -'
    waltz, thin = broken(harp, '0.2.3. 0.3.4.'), broken(harp, '0...3. 0...2.')
    swing, bells = broken(lute, '0.2324 0.3423'), pulse(jingle, '5.2.3.')
    return (
        Piece(112, 3, 'D E F# G A B C#')
        .section('D A/C# D A', waltz)
        .section(ice, waltz, tune(celesta, glide))
        .section(shore, waltz, bells, tune(celesta, circle))
        .section(push, swing, bells, bed(strings), tune(flute, leap))
        .section(ice, swing, bells, bed(strings), tune(fiddle, glide))
        .section(shore, swing, bells, bed(strings), tune(flute, circle), second(fiddle, circle))
        .section(frost, thin, bed(strings), tune(flute, breath))
        .section(shore, waltz, tune(harp, circle))
        .section('G D/F# A D', thin, slower=0.25)
        .rest(22)
        .section('Bm G', thin)
        .section(frost, thin, tune(lute, breath))
        .section(frost, broken(harp, '012343 013432'), bed(voices), tune(celesta, breath))
        .section(push, waltz, bells, tune(celesta, leap), second(harp, leap))
        .section(ice, swing, bells, bed(strings), tune(flute, glide))
        .section(shore, swing, bells, bed(strings), tune(fiddle, circle), second(flute, circle))
        .section(push, swing, bells, bed(strings), tune(flute, leap), tune(celesta, leap, 0.2, 1))
        .section(shore, thin, tune(celesta, circle))
        .section('G D/F# A D', broken(harp, '0.234. 0.324.'), slower=0.3)
        .rest(26)
    )
