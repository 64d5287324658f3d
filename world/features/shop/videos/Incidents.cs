namespace Tessary.World.Features;

/// <summary>Small mishaps in the city. The player helps by watching a video, and gets a reward for it.</summary>
internal static class Incidents
{
    private static readonly Incident[] All =
    [
        new(
            "worker", 1, 7, "A Missing Ladder", "We were on the roof",
            "Now we still are. Somebody borrowed the ladder. Could you keep us company until it is back?",
            "Down again!", "Company makes any roof shorter. Take this for your trouble."),
        new(
            "trader", 1, 21, "Spilled Apples", "Forty barrels!",
            "My cart met a curb, and the curb won. Tell me a story while I pick up the apples, will you?",
            "All back in the barrels", "Nearly all. These are for you, and so is what I found under them."),
        new(
            "witch", 5, 14, "A Curious Bubble", "Don't touch it",
            "It came out of the small kettle and follows me about. It goes away if somebody watches it for a while.",
            "Gone!", "It liked you. It left something behind, and I am not going to touch it either."),
        new(
            "general", 12, 21, "The Sleeping Sentry", "He was guarding the gate",
            "Now the gate is guarding him. Keep watch while I think of something to shout.",
            "Awake", "He says he was resting his eyes. Here, from my own chest, and not a word to the others."),
    ];

    public static string PoolOf(int chapter) => $"daily_gift_chapter_{chapter}";

    public static IEnumerable<VideoAdCityIncidentVO> Records() =>
        from people in People.Both
        from incident in All
        select new VideoAdCityIncidentVO
        {
            incidentGiver = QuestGivers.IdOf(incident.Role, people),
            race = people.Id,
            title = incident.Title,
            headline = incident.Headline,
            description = incident.Story,
            accomplishedHeadline = incident.Relief,
            accomplishedDescription = incident.Thanks,
            minChapter = incident.FirstChapter,
            maxChapter = incident.LastChapter,
        };

    public static IEnumerable<Pool> Pools() => Enumerable.Range(1, Chapter.All.Length).Select(chapter => new Pool(
        PoolOf(chapter), (45, Reward.Of(Resources.Money, 1500 * chapter)),
        (35, Reward.Of(Resources.Supplies, 150 * chapter)), (15, Reward.Of(Resources.Knowledge, 2)),
        (5, Reward.Of(Resources.Premium, 10))));

    private sealed record Incident(
        string Role, int FirstChapter, int LastChapter, string Title, string Headline, string Story,
        string Relief, string Thanks);
}
