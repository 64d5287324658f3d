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
    /// Two portraits came a chapter earlier in former versions of the game. Older cities in that chapter keep them.
    /// </summary>
    public static void KeepEarlier(City city)
    {
        var chapter = Research.ChapterOf(city);
        if (!city.HasKeptPortraits && chapter is 5 or 13)
            city.Portraits.Add(Named(city.People, chapter == 5 ? "general" : "witch"));
        city.HasKeptPortraits = true;

        // The client would list a portrait twice that the next chapter has opened as well.
        city.Portraits.RemoveWhere(id => Array.Exists(All, each => each.id == id && IsOpenTo(each, city.Race, chapter)));
    }

    public static bool IsOpenTo(City city, string? id) =>
        city.Portraits.Contains(id ?? "")
        || Array.Exists(All, each => each.id == id && IsOpenTo(each, city.Race, Research.ChapterOf(city)));

    private static bool IsOpenTo(AvatarVO portrait, string race, int chapter) =>
        portrait.type != "unlock" && portrait.techSegment <= chapter && (portrait.race == race || portrait.type == "research");

    private static string Named(People people, string who) => $"portrait_id_{people.Id}_{who}";

    private static AvatarVO Record(string id, string type, string race, int chapter = 1) =>
        new() { id = id, type = type, race = race, techSegment = chapter };
}
