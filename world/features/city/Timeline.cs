namespace Tessary.World.Features;

/// <summary>Brings a city up to date whenever a request opens the city, because no timers run on the server.</summary>
internal static class Timeline
{
    public const int KnowledgeCap = 10;

    private const int KnowledgeSeconds = 3600;

    // The client sends a request as soon as its own timer ends. That may be a moment too early by the server's clock.
    private const int GraceSeconds = 2;

    public static int KnowledgeCapOf(City city) => KnowledgeCapAt(city, city.Now);

    /// <summary>How many seconds it takes until the city gains another knowledge point.</summary>
    public static int KnowledgeSecondsOf(City city) => KnowledgeSecondsAt(city, city.Now);

    public static bool HasCome(long moment, long now) => moment - now <= GraceSeconds;

    /// <summary>How many seconds are left until a building's work is due; never less than 0.</summary>
    public static int Remaining(City city, Building building, long moment) =>
        HasCome(moment, city.NowAt(building)) ? 0 : (int)(moment - city.NowAt(building));

    public static void CatchUp(City city)
    {
        Absence.End(city);
        foreach (var site in city.Buildings.FindAll(each => each is { Activity: Activity.UnderConstruction, IsConnected: true }))
        {
            if (HasCome(site.Due, city.Now))
                Production.Complete(city, site, since: Math.Min(site.Due, city.Now));
        }

        GainKnowledge(city);
        ManaFeature.Fade(city);
    }

    /// <summary>Adds the knowledge points that are due, up to the city's limit.</summary>
    public static void GainKnowledge(City city)
    {
        var wasFull = city.Stock[Resources.Knowledge] >= KnowledgeCapOf(city);
        while (city.KnowledgeDue != 0 && HasCome(city.KnowledgeDue, city.Now)
            && city.Stock[Resources.Knowledge] < KnowledgeCapAt(city, city.KnowledgeDue))
        {
            city.Stock.Add(Resources.Knowledge, 1);
            city.KnowledgeDue += KnowledgeSecondsAt(city, city.KnowledgeDue);
        }

        if (city.Stock[Resources.Knowledge] >= KnowledgeCapOf(city))
        {
            // A gift may fill the city up while the scholars work on a point. They go on with it when there is room again.
            if (wasFull && city.KnowledgeDue > city.Now)
                city.KnowledgeBegun = Math.Max(0, KnowledgeSecondsOf(city) - (int)(city.KnowledgeDue - city.Now));
            city.KnowledgeDue = 0;
        }
        else if (city.KnowledgeDue == 0)
        {
            city.KnowledgeDue = city.Now + Math.Max(0, KnowledgeSecondsOf(city) - city.KnowledgeBegun);
            city.KnowledgeBegun = 0;
        }
    }

    private static int KnowledgeCapAt(City city, long time) => HasClearMind(city, time) ? 2 * KnowledgeCap : KnowledgeCap;

    private static int KnowledgeSecondsAt(City city, long time) =>
        HasClearMind(city, time) ? KnowledgeSeconds / 2 : KnowledgeSeconds;

    private static bool HasClearMind(City city, long time) =>
        city.Enchantments.Exists(spell => spell.Spell == Spells.Knowledge && spell.Ends > time);
}
