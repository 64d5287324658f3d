namespace Tessary.World.Features;

internal static class Portraits
{
    /// <summary>Portraits that players can get only as a reward.</summary>
    private static readonly string[] Prizes = ["bard", "storyteller", "herald", "champion"];

    private static readonly string[] Humans = ["farmer", "baker", "gardener", "smith", "sailor"];

    private static readonly string[] Elves = ["gardener", "minstrel", "weaver", "ranger"];

    private static readonly AvatarVO[] All =
    [
        .. People.Both.SelectMany(people => (AvatarVO[])
        [
            Record(Of(people), "normal", people.Id),
            Record(Named(people, "worker"), "normal", people.Id),
            Record(Named(people, "trader"), "normal", people.Id),
            .. people.Pick(Humans, Elves).Select(who => Record(Named(people, who), "normal", people.Id)),
            Record(Named(people, "general"), "race_and_research", people.Id, 6),
            Record(Named(people, "scholar"), "race_and_research", people.Id, 8),
            Record(Named(people, "witch"), "race_and_research", people.Id, 14),
        ]),
        Record("portrait_id_walter", "research", "all", 7),
        .. Prizes.Select(id => Record(id, "unlock", "all")),
    ];

    public static string Of(People people) => people.Pick("portraitIdHumans", "portraitIdQueen");

    /// <summary>
    /// Chooses a portrait that players in this chapter can have, and avoids those in <paramref name="taken"/> if possible.
    /// </summary>
    public static string Of(People people, int chapter, int number, HashSet<string> taken)
    {
        var open = All.Where(each => IsOpenTo(each, people.Id, chapter)).ToList();
        var free = open.FindAll(each => !taken.Contains(each.id));
        var choice = free.Count > 0 ? free : open;
        return choice[number % choice.Count].id;
    }

    public static IEnumerable<AvatarVO> Records() => All;

    /// <summary>
    /// The portraits that the client does not open by itself. Those are rewards, and two portraits that players can choose a
    /// chapter before the client announces them, as in former versions of the game.
    /// </summary>
    public static List<string> UnlockedIn(City city) =>
    [
        .. city.Portraits,
        .. Research.ChapterOf(city) switch
        {
            5 => [Named(city.People, "general")],
            13 => [Named(city.People, "witch")],
            _ => Array.Empty<string>(),
        },
    ];

    public static bool IsOpenTo(City city, string? id) =>
        UnlockedIn(city).Contains(id ?? "")
        || Array.Exists(All, each => each.id == id && IsOpenTo(each, city.Race, Research.ChapterOf(city)));

    private static bool IsOpenTo(AvatarVO portrait, string race, int chapter) =>
        portrait.type != "unlock" && portrait.techSegment <= chapter && (portrait.race == race || portrait.type == "research");

    private static string Named(People people, string who) => $"portrait_id_{people.Id}_{who}";

    private static AvatarVO Record(string id, string type, string race, int chapter = 1) =>
        new() { id = id, type = type, race = race, techSegment = chapter };
}
