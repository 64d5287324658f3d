namespace Tessary.World.Features;

/// <summary>A fellowship, as it is saved. The <see cref="Id"/> is 0 if the fellowship was disbanded or never existed.</summary>
[SavedAs("Fellowship")]
internal sealed class Fellowship
{
    public const int Fellow = 0, Ambassador = 1, Mage = 2, Archmage = 3;
    public const int MaxMembers = 25;

    /// <summary>The least difference in brightness between a banner and its symbol. It keeps violet off red and blue.</summary>
    private const int LeastContrast = 62;

    public static readonly uint[] Colors =
        [0xB50000, 0xDF6A1E, 0xFFC32B, 0x47A834, 0x57A8E5, 0x0D44AC, 0x8B56C7, 0xE546C9, 0xFFFFFF, 0x494949];

    public int Id { get; set; }

    public string Name { get; set; } = "";

    public string Description { get; set; } = "";

    public string Shape { get; set; } = "guildbanner01";

    /// <summary>An index in <see cref="Colors"/>.</summary>
    public int ShapeColor { get; set; }

    public string Symbol { get; set; } = "guildicon01";

    public int SymbolColor { get; set; }

    /// <summary>"open", "application_only" or "closed".</summary>
    public string Admission { get; set; } = "open";

    /// <summary>When the fellowship was founded, in Unix seconds; 0 if it is as old as the world.</summary>
    public long Founded { get; set; }

    /// <summary>A setting of the fellowship: whether its officers can invite players.</summary>
    public bool TakesInvitations { get; set; } = true;

    /// <summary>The experience points that the fellowship can spend on perks.</summary>
    public int Experience { get; set; }

    /// <summary>The levels of the fellowship's perks, by the perks' ids.</summary>
    public Dictionary<string, int> Perks { get; set; } = [];

    /// <summary>How often the fellowship has won each trophy of the tournaments and the spire, by the trophies' ids.</summary>
    public Dictionary<string, int> Trophies { get; set; } = [];

    /// <summary>Applications and invitations that nobody has answered.</summary>
    public List<MembershipRequest> Requests { get; set; } = [];

    /// <summary>When members joined, in Unix seconds. Computer-run players who have always been members are missing.</summary>
    public Dictionary<int, long> Joined { get; set; } = [];

    /// <summary>Members whose roles were chosen by a real player. Computer-run leaders do not change these roles.</summary>
    public HashSet<int> Decided { get; set; } = [];

    /// <summary>The members' roles, by player id.</summary>
    public Dictionary<int, int> Members { get; set; } = [];

    public GuildBannerVO Banner => new()
    {
        shapeId = Shape,
        shapeColor = Colors[ShapeColor],
        symbolId = Symbol,
        symbolColor = Colors[SymbolColor],
    };

    /// <summary>
    /// Finds a colour in which a symbol stands out from its banner. This is the wanted colour if it is much lighter or darker
    /// than the banner's, or else the next that is. All are indexes in <see cref="Colors"/>.
    /// </summary>
    public static int FindSymbolColor(int shapeColor, int wanted)
    {
        while (Math.Abs(BrightnessOf(Colors[wanted]) - BrightnessOf(Colors[shapeColor])) < LeastContrast)
            wanted = (wanted + 1) % Colors.Length;
        return wanted;
    }

    /// <summary>How bright a colour looks, from 0 to 255.</summary>
    private static double BrightnessOf(uint color) =>
        (0.3 * (color >> 16)) + (0.59 * ((color >> 8) & 255)) + (0.11 * (color & 255));
}
