using Tessary.World.Accounts;

namespace Tessary.World.Features;

/// <summary>
/// The computer-run players and their fellowships, generated from the seed. The database contains only those that have changed.
/// </summary>
internal sealed class Locals(int seed)
{
    public const int Count = 320;
    public const int FellowshipCount = 60;

    private const int FirstId = 1_000_000;

    /// <summary>
    /// Players from this number on join the last fellowship until it is full, so that there is one large fellowship.
    /// </summary>
    private const int FirstOfMany = 270;

    private const int Day = 86_400;
    private const int LastChapter = 21;

    private static readonly string[] HumanStarts =
        "Al Ber Bran Ced Col Dor Ed Ewan Gar God Har Hil Isol Jor Ken Lam Mar Mil Os Pel Ros Sib Tob Wal Wil".Split(' ');

    private static readonly string[] HumanEnds = "aric ard wyn eth ina olf mund bert ette ford la ric ander son a".Split(' ');

    private static readonly string[] ElfStarts =
        "Ae Aer Cael Cel Dae El Eil Fae Fin Gal Ily Ith Lae Lir Mael Nim Ny Phae Quel Sae Sil Thal Tir Vae Yl".Split(' ');

    private static readonly string[] ElfEnds = "riel thas lian dir wen nor sira lith reth mira van dis nelle rion thil".Split(
        ' ');

    private static readonly (string English, string German)[] Bands =
    [
        ("Lantern", "leuchtende"), ("Willow", "grüne"), ("Copper", "kupferne"), ("Harvest", "fleißige"), ("Silver", "silberne"),
        ("Northern", "nördliche"), ("Wandering", "wandernde"), ("Early", "frühe"), ("Quiet", "stille"), ("Merry", "fröhliche"),
        ("Golden", "goldene"), ("Winter", "winterliche"),
    ];

    private static readonly (string English, string German)[] Ties =
    [
        ("Keepers", "Die {0}n Hüter"), ("Company", "Die {0} Schar"), ("Circle", "Der {0} Kreis"),
            ("Friends", "Die {0}n Freunde"),
        ("Builders", "Die {0}n Bauleute"), ("Table", "Die {0} Runde"), ("Oaks", "Die {0}n Eichen"),
        ("Travellers", "Die {0}n Pilger"),
    ];

    private static readonly string[] Mottos =
    [
        "We help each other every day, and nobody minds a late answer.", "Builders of all chapters are welcome.",
        "Tea at noon, tournaments at dusk.", "A quiet fellowship for busy people.", "Trade fairly, build gladly.",
        "We have been here since the first street was laid.",
    ];

    private static readonly (string English, string German)[] Towns =
    [
        ("Oak", "Eich"), ("Ash", "Eschen"), ("Elder", "Holder"), ("River", "Ufer"), ("Stone", "Stein"), ("Fox", "Fuchs"),
        ("Heather", "Heide"), ("Mill", "Mühl"), ("Thorn", "Dorn"), ("Swan", "Schwan"), ("Amber", "Bern"), ("Hazel", "Hasel"),
        ("Rook", "Raben"), ("Bell", "Glocken"), ("Frost", "Frost"), ("Moss", "Moos"),
    ];

    private static readonly (string English, string German)[] TownEnds =
    [
        ("ford", "furt"), ("wick", "wiek"), ("stead", "stedt"), ("mere", "see"), ("field", "feld"), ("haven", "hafen"),
        ("brook", "bach"), ("moor", "moor"),
    ];

    private readonly Lazy<(Dictionary<int, Player> Players, HashSet<string> Names, Dictionary<int, Fellowship> Fellowships)> all =
        new(() => Settle(seed));

    /// <summary>All names that the fellowships and cities of computer-run players can have.</summary>
    public static IEnumerable<(string English, string German)> Names =>
    [
        .. from band in Bands
           from tie in Ties
           select ($"The {band.English} {tie.English}", string.Format(null, tie.German, band.German)),
        .. from town in Towns
           from end in TownEnds
           select (town.English + end.English, town.German + end.German),
    ];

    public IReadOnlyCollection<int> Ids => all.Value.Players.Keys;

    public IReadOnlyCollection<int> FellowshipIds => all.Value.Fellowships.Keys;

    /// <summary>The id of the computer-run player with this number, counted from 0; 0 if there is none.</summary>
    public static int IdAt(int number) => number < Count ? FirstId + number : 0;

    public static bool IsLocal(int playerId) => playerId is >= FirstId and < FirstId + Count;

    public bool HasName(string name) => all.Value.Names.Contains(name);

    /// <summary>
    /// Returns a computer-run player or fellowship as first generated. The returned object must not be changed.
    /// </summary>
    public Player? Find(int playerId) => all.Value.Players.GetValueOrDefault(playerId);

    /// <inheritdoc cref="Find"/>
    public Fellowship? FindFellowship(int id) => all.Value.Fellowships.GetValueOrDefault(id);

    /// <summary>An account for a computer-run player, with which nobody can log in. Null for real players.</summary>
    public Account? AccountOf(int playerId) =>
        Find(playerId) is { } local
        ? new Account(local.Id, "", local.Name, PasswordHash: null, IsGuest: false, IsNamed: true) : null;

    /// <summary>Builds the city of a computer-run player who has no saved one yet. The result is the same all day long.</summary>
    public City? CityOf(int playerId, long now) => Find(playerId) is { } local
        ? LocalCity.Build(People.Find(local.Race)!, local.Chapter, unchecked(seed + playerId), now - now % Day)
        : null;

    private static (Dictionary<int, Player>, HashSet<string>, Dictionary<int, Fellowship>) Settle(int seed)
    {
        var chance = new Random(seed);
        var names = new HashSet<string>(StringComparer.OrdinalIgnoreCase);
        string Fresh(Func<string> name)
        {
            while (true)
            {
                if (name() is var made && names.Add(made))
                    return made;
            }
        }

        T Pick<T>(T[] words) => words[chance.Next(words.Length)];

        var fellowships = Enumerable.Range(1, FellowshipCount).Select(id => new Fellowship
        {
            Id = id,
            Name = Fresh(() => $"The {Pick(Bands).English} {Pick(Ties).English}"),
            Description = Pick(Mottos),
            Shape = $"guildbanner{1 + chance.Next(10):00}",
            ShapeColor = chance.Next(Fellowship.Colors.Length),
            Symbol = $"guildicon{1 + chance.Next(10):00}",
            SymbolColor = chance.Next(Fellowship.Colors.Length),
            Admission = chance.Next(5) switch { 0 => "closed", 1 or 2 => "application_only", _ => "open" },
            Trophies = TournamentTrophies.WonBefore(id),
        }).ToDictionary(fellowship => fellowship.Id);

        var players = new Dictionary<int, Player>();
        for (var number = 0; number < Count; number++)
        {
            var people = People.Both[chance.Next(2)];
            var chapter = 1 + (int)(LastChapter * Math.Pow(chance.NextDouble(), 1.6));
            var fellowship = chance.Next(8) == 0 ? 0
                : number < FirstOfMany ? 1 + number % FellowshipCount
                : fellowships[FellowshipCount].Members.Count < Fellowship.MaxMembers ? FellowshipCount
                : 1 + number % (FellowshipCount - 1);
            var fellows = fellowship == 0 ? [] : fellowships[fellowship].Members.Keys.Select(id => players[id].Portrait);
            var player = players[FirstId + number] = new Player
            {
                Id = FirstId + number,
                Name = Fresh(() => Pick(people.Pick(HumanStarts, ElfStarts)) + Pick(people.Pick(HumanEnds, ElfEnds))),
                Race = people.Id,
                Portrait = Portraits.Of(people, chapter, number, [.. fellows]),
                CityName = Pick(Towns).English + Pick(TownEnds).English,
                Chapter = chapter,
                Score = 40 * chapter * chapter + chance.Next(60 * chapter),
                Fellowship = fellowship,
                HasWonder = chapter > 4,

                // Leaves every fourth place on the map free for real players.
                Site = number + number / 3 + 1,
            };
            if (fellowship > 0)
                fellowships[fellowship].Members[player.Id] = Fellowship.Fellow;
        }

        foreach (var fellowship in fellowships.Values)
        {
            fellowship.SymbolColor = Fellowship.FindSymbolColor(fellowship.ShapeColor, fellowship.SymbolColor);
            var ranked = fellowship.Members.Keys.OrderByDescending(id => players[id].Score).ToList();
            for (var rank = 0; rank < Math.Min(3, ranked.Count); rank++)
                fellowship.Members[ranked[rank]] = Fellowship.Archmage - rank;
        }

        return (players, names, fellowships);
    }
}
