/*
 * Turns a drawn map into the land and buildings of a ready-made city. Land reads the map for the
 * cells that belong to the city, and Fill reads it once for each kind of building, using KeyAt to
 * translate a mark and Mirror to turn the result for elves. Rows is indexed by y first and x
 * second, so it needs at least Grid.Size rows of at least Grid.Size characters. All tests on the
 * map use the coordinates as drawn, and the swap for elves comes last.
 */
namespace Tessary.World.Features;

/// <summary>The ground plan of the city for <see cref="StartingWorld.Advanced"/>. Elves get the plan's mirror image.</summary>
internal static class TownPlan
{
    // Each character is one cell. A building's bottom right corner says what it is: see `Legend`. Digits are manufactories.
    private static readonly string[] Rows =
    [
        "                                                  ",
        "                                                  ",
        "                                                  ",
        "                                                  ",
        "                                                  ",
        "     .....((((..........................;;;;.     ",
        "     ..)))((((..mmm.=.mmm.mmm.mmm.zzz...;;;;.     ",
        "     ..)))((((..mmm.=Smmm.mmm.mmm.zzz...;;;;.     ",
        "     ..))<(((>..mm6.=.mm7.mm8.mm9.zzZ...;;;?.     ",
        "     ..........==============#==============.     ",
        "     ....eee.mmm....=mmmmmm..#bbbb.mmm.=.....     ",
        "     ppppeee.mmm....=mmmmmmww#bbbb.mmm.=::::.     ",
        "     ppppeeE.mm4..ww=mm1mm2wW#bbbb.mm5.=::::.     ",
        "     pppp.........wW=........#bbbB.....=::::.     ",
        "     pppP....wwrrrr.=wwww.rr.#....rrrr.=:::!.     ",
        "     ........wWrRrR.=wWwW.rR.#....rRrR.=xxxx.     ",
        "     ===============#========#==========xxxx.     ",
        "     mmm...=......S.#hhhhhh..#.mmm..mm.=xxxx.     ",
        "     mmm...=..ggg...#hhhhhhff#.mmm..m+.=xxxX.     ",
        "     mm3.ww=..ggg.rr#hhhhhhfF#.mmM.....=.....     ",
        "     ....wW=S.ggG.rR#hhhhhh..#dddd.oooo=cccc.     ",
        "     ......=........#hhhhhh..#dddd.oooo=cccc.     ",
        "     wwrrrr=rrrrrrrr#hhhhhh.S#ddddSoooo=cccc.     ",
        "     wWrRrR=rRrRrRrR#hhhhhH..#dddD.oooO=cccC.     ",
        "     ######=###########################=#####     ",
        "     aaa...=.ggg...#ttt##jjj#.mmm.aaa..=.....     ",
        "     aaa.rr=.ggg.rr#ttt##jjj#.mmm.aaa..=yyyy.     ",
        "     aaA.rR=.ggG.rR#ttT##jjJ#.mm*SaaArr=yyyy.     ",
        "     ......=.......#qq.ff.nn#........rR=yyyy.     ",
        "     rr.rr.=rrrr.rr#qQSfFSnN#rrrrrr.rr.=yyyY.     ",
        "     rRSrR.=rRrR.rR##########rRrRrR.rR.=.....     ",
        "     ===============....#...#===========iiii.     ",
        "     kkk.ww=..ww[[[%%.S.#.S...rr.......=iiii.     ",
        "     kkk.wW=..wW[[[%&.rr#.....rR.llll..=iiii.     ",
        "     kkK...=....[[{.S.rR#........llll..=iiiI.     ",
        "     wwrrrr=rrrr.rr.rr..#rrrrrrrrllllww.          ",
        "     wWrRrR=rRrRSrR.rR.S#rRrRrRrRlllLwW.          ",
        "     ------=============#=========-----.          ",
        "     .rr.rr.............-.ww...rr.rr.rr.          ",
        "     .rR.rR..uuuuvvv..rr-.wW...rR.rRSrR.          ",
        "          ...uuuuvvv..rR-..........               ",
        "          ...uuuuvvV....-..........               ",
        "          ...uuuU.....ww-..........               ",
        "          ............wW-..........               ",
        "          .........................               ",
        "                                                  ",
        "                                                  ",
        "                                                  ",
        "                                                  ",
        "                                                  ",
    ];

    /// <summary>
    /// Marks are case-sensitive. A lowercase letter, a dot or a sign such as ';' that is missing
    /// here only shows the reader which cells are taken or free, and places nothing. A new mark
    /// must not be a digit, because KeyAt tests for digits first, nor a space, because Land would
    /// not count its cell.
    /// </summary>
    private static readonly Dictionary<char, string> Legend = new()
    {
        ['#'] = "Ornate",
        ['='] = "Cobbled",
        ['-'] = "Trail",
        ['H'] = "Townhall",
        ['Z'] = "WorkerHut",
        ['R'] = "Residential",
        ['W'] = "Workshop",
        ['T'] = "Trader",
        ['D'] = "MagicAcademy",
        ['B'] = "Barracks",
        ['!'] = "MercenaryCamp",
        ['?'] = "TrainingGrounds",
        ['A'] = "Armory",
        ['S'] = "Culture1",
        ['F'] = "Culture2",
        ['G'] = "Culture3",
        ['O'] = "Culture4",
        ['+'] = "Monument1",
        ['M'] = "Monument2",
        ['*'] = "ManaGarden",
        ['L'] = "College",
        ['J'] = "Fair",
        ['N'] = "Festival",
        ['K'] = "Caravan",
        ['Q'] = "WishingWell",
        ['P'] = "DwarfPortal",
        ['E'] = "DwarfMine",
        ['U'] = "FairyPortal",
        ['V'] = "FairyGarden",
        ['>'] = "Gr9_Portal",
        ['<'] = "Gr9_Production1",
        ['{'] = "AmuniPortal",
        ['&'] = "AmuniOasis",
        ['X'] = "Wonder1",
        ['Y'] = "Wonder2",
        ['C'] = "Wonder3",
        ['I'] = "Wonder4",
    };

    /// <summary>
    /// Only the character at a corner decides, and anything but a space is land, be it a road, a
    /// building or a dot. The corner (40, 5) carries ';', so it is land: elves get it as (5, 40).
    /// </summary>
    public static List<Cell> Land(People people) =>
        Expansions.Rectangle(0, 0, Grid.Size, Grid.Size).FindAll(corner => Rows[corner.Y][corner.X] != ' ').ConvertAll(
            corner => Mirror(people, corner));

    /// <summary>Puts a building on every plot that is meant for this kind of building.</summary>
    public static List<Building> Fill(City city, string key, int level = 1)
    {
        // A mark sits on a building's last cell, but city.Add is given its first, hence the + 1
        // and the subtraction. The 'G' at (16, 20) with a blueprint of 3 by 3 starts at (14, 18);
        // for elves the mark moves to (20, 16) and the start to (18, 14). The town hall is drawn 6
        // wide and 7 long, so its mirrored plot fits an elven blueprint 7 wide and 6 long.
        var blueprint = Blueprints.Get(city.People, key, level);
        return
        [
            .. from y in Enumerable.Range(0, Grid.Size)
               from x in Enumerable.Range(0, Grid.Size)
               where KeyAt(x, y) == key
               let front = Mirror(city.People, new Cell(x, y))
               select city.Add(blueprint, front.X + 1 - blueprint.Width, front.Y + 1 - blueprint.Length),
        ];
    }

    /// <summary>
    /// Swapping x and y mirrors the plan along its diagonal, so rows become columns.
    /// </summary>
    private static Cell Mirror(People people, Cell cell) => people.Pick(cell, new Cell(cell.Y, cell.X));

    /// <summary>
    /// Digits count from 1 and the list of goods from 0: '4' gives the label of Good.All[3]. The
    /// plan uses 1 to 9, so nine goods must exist. Unlisted marks give null, which equals no key
    /// that Fill looks for.
    /// </summary>
    private static string? KeyAt(int x, int y) =>
        Rows[y][x] is var mark && char.IsDigit(mark) ? Good.All[mark - '1'].Label : Legend.GetValueOrDefault(mark);
}
