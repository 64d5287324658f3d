namespace Tessary.World.Features;

/// <summary>
/// The spire has three levels with sixteen encounters each. A gate separates each group of four encounters from the next.
/// </summary>
internal static class SpireTower
{
    public const string Spire = "spireEvent", Small = "small", Medium = "medium", Boss = "boss";
    public const int Levels = 3, Encounters = 16, PerGate = 4;

    private const int Minute = 60;

    public static readonly string[] Names = ["The Garden Stair", "The Ember Stair", "The Starlit Stair"];

    /// <summary>How many orbs a fellowship needs in total to light one crystal, two crystals and so on.</summary>
    public static readonly int[] Crystals = [5, 12, 20, 30, 38, 46, 55, 64, 73, 82, 91, 100];

    public static string MapOf(int level) => $"spire_{level}";

    public static int PointsOf(int level) => Encounters + Encounters / PerGate - (level == Levels ? 1 : 0);

    public static bool IsGate(int point) => point % (PerGate + 1) == 0;

    /// <summary>The number of an encounter, counted from 0 over all levels.</summary>
    public static int NumberOf(int level, int point) => (level - 1) * Encounters + point - 1 - (point - 1) / (PerGate + 1);

    public static string SizeOf(int number) => (number % Encounters) switch
    {
        Encounters - 1 => Boss,
        Encounters - 2 => Medium,
        var place => place % PerGate == PerGate - 1 ? Medium : Small,
    };

    public static int OrbsOf(int number) => SizeOf(number) switch
    {
        Boss => 5,
        Medium => 2,
        _ => 1,
    };

    /// <summary>The total number of orbs for winning the first <paramref name="won"/> encounters.</summary>
    public static int OrbsFor(int won) => Enumerable.Range(0, won).Sum(OrbsOf);

    public static int WavesOf(int number) => SizeOf(number) switch
    {
        Boss => 3,
        Medium => 2,
        _ => 1,
    };

    /// <summary>The chance that a victory brings a mystery chest, in percent.</summary>
    public static int ChestChanceOf(int number) => SizeOf(number) switch
    {
        Boss => 75,
        Medium => 40,
        _ => 15,
    };

    /// <summary>
    /// The discount on what the spirits ask for in this encounter, as a negative percentage. 0 if there is none.
    /// </summary>
    public static int DiscountOf(int number) => number % 6 == 4 ? -25 : 0;

    /// <summary>How long a gate keeps the player waiting, in seconds.</summary>
    public static int WaitAt(int level, int point) => (15 + 15 * level) * Minute * (point / (PerGate + 1));

    public static string ChestOf(int number) => $"spire_chest_{SizeOf(number)}_{1 + number / Encounters}";

    /// <summary>The number of crystals that a fellowship lights with this many orbs.</summary>
    public static int CrystalsFor(int orbs) => Crystals.Count(needed => needed <= orbs);

    /// <summary>The waves of enemies in an encounter. Their strength depends on the size of the player's squads.</summary>
    public static List<List<BattleSquad>> EnemiesOf(City city, int number)
    {
        var waves = WavesOf(number);
        var size = Research.SquadSizeOf(city);

        // The squads are smaller if there are more waves, and on higher levels, where the troops are better.
        var level = 1 + number / Encounters;
        var strength = (0.3 + 0.012 * number) / Math.Sqrt(waves) * 3 / (level + 2);
        return
        [
            .. from wave in Enumerable.Range(0, waves)
               select (List<BattleSquad>)
               [
                   .. from place in Enumerable.Range(0, Math.Min(5, 2 + number / 12 + wave))
                      let unit = Outlaws.Of((number * 3 + wave * 2 + place) % 5, level)
                      select new BattleSquad(unit, Math.Max(1, (int)(size * strength / unit.Weight))),
               ],
        ];
    }

    /// <summary>The goods that the spirits of an encounter may want. Each spirit wants one of them.</summary>
    public static Amounts GoodsOf(City city, int number)
    {
        var chapter = Research.ChapterOf(city);
        var level = 1 + number / Encounters;
        var share = 1 + DiscountOf(number) / 100.0;
        var goods = new Amounts
        {
            [Resources.Money] = (int)(share * (120 + 6 * number) * chapter * chapter),
            [Resources.Supplies] = (int)(share * (14 + number / 2) * chapter * chapter),
        };
        var kinds = SizeOf(number) switch
        {
            Boss => 5,
            Medium => 4,
            _ => number % PerGate > 1 ? 3 : 2,
        };
        for (var kind = 0; kind < kinds; kind++)
        {
            var good = Good.Of(Math.Clamp(kind / 3 + Math.Min(level, (chapter + 2) / 3), 1, 3), number + kind);
            goods[good.Id] = (int)(share * (3 + number / 4) * chapter);
        }

        return goods;
    }
}
