namespace Tessary.World.Features;

/// <summary>
/// The ground plan of the advanced city: the Main Hall on its square, a park before it, learning and the arts behind it, the
/// trades at the back and homes at the front. A building hides what lies above and left of it in this drawing, so each stands
/// behind its own street and keeps a lawn towards the one before.
/// </summary>
internal static class TownPlan
{
    public const int Side = 40;

    // A capital marks the front corner of a plot, which a smaller building keeps to; small letters only show the rest of it.
    private static readonly string[] Rows =
    [
        ".mmm.mmm.mmm...............mmm.mmm.mmm..",
        ".mmm.mmm.mmmff.oooo..oooo..mmm.mmm.mmm..",
        ".mmM.mmM.mmMfF#oooo..oooo#.mmM.mmM.mmM..",
        ".=============#ooooffoooo#=============.",
        "..............#oooOfFoooO#zzz...........",
        "..............############zzz.S.ff.S....",
        ".mmm.mmm.mmm..#....#.....#zzZ...fF......",
        ".mmm.mmm.mmmff#ggg.#.....#..............",
        ".mmM.mmM.mmMfF#ggg.#.dddd#.bbbb.........",
        ".=============#ggG.#.dddd#.bbbb.aaa.aaa.",
        "..............#....#.dddd#.bbbb.aaa.aaa.",
        "S............S#....#.dddD#.bbbB.aaA.aaAS",
        "########################################",
        "S............S#..hhhhhh..#S............S",
        "..............#..hhhhhh..#..............",
        "ww.ww.ww.ww.ww#..hhhhhh..#ttt..mmm.mmm..",
        "wW.wW.wW.wW.wW#..hhhhhh..#ttt..mmm.mmm..",
        "==============#..hhhhhh..#ttT..mmM.mmM..",
        "......ff......#S.hhhhhh.S#==============",
        "....S.fF.S....#..hhhhhH..#..............",
        "..............#ff..#..ff.#.ff...........",
        "ww.ww.ww.ww.ww#fF..#..fF.#.fF.rr.rr.rr..",
        "wW.wW.wW.wW.wW#...S#S....#....rR.rR.rR..",
        "########################################",
        "..............#ggg.#.ggg.#..............",
        "rr.rr.rr.rr.rr#ggg.#.ggg.#rr.rr.rr.rr.rr",
        "rR.rR.rR.rR.rR#ggG.#.ggG.#rR.rR.rR.rR.rR",
        "==============#..#####...#==============",
        "..............#S.#ggg#.S.#..............",
        "..............####ggg#####..............",
        "rr.rr.ff.rr.rr#..#ggG#...#rr.rr.ff.rr.rr",
        "rR.rR.fF.rR.rR#S.#####.S.#rR.rR.fF.rR.rR",
        "==============#....#.....#==============",
        ".....S..S.....#ggg.#.ggg.#.....S..S.....",
        "..............#ggg.#.ggg.#..............",
        "rr.rr.rr.rr.rr#ggG.#.ggG.#rr.rr.rr.rr.rr",
        "rR.rR.rR.rR.rR#....#.....#rR.rR.rR.rR.rR",
        "--------------#====#=====#--------------",
        ".rr.......rr......S.S......rr.......rr..",
        ".rR.......rR...............rR.......rR..",
    ];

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
        ['A'] = "Armory",
        ['S'] = "Culture1",
        ['F'] = "Culture2",
        ['G'] = "Culture3",
        ['O'] = "Culture4",
    };

    /// <summary>Each with its back corner. The manufactories, marked M, take the goods in turn.</summary>
    public static IEnumerable<(Design Design, Cell Corner)> Plots(People people)
    {
        var manufactories = 0;
        foreach (var (x, y) in Founding.Line(0, 0, Side - 1, Side - 1))
        {
            var mark = Rows[y][x];
            if (mark == '.' || char.IsLower(mark))
                continue;
            var key = mark == 'M' ? Good.All[manufactories++ % Good.All.Length].Label : Legend[mark];
            var design = Blueprints.Get(people, key).Design;
            yield return (design, new Cell(x + 1 - design.Width, y + 1 - design.Length));
        }
    }
}
