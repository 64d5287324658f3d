/*
 * Works out the player's league by combining the stored points with the league configs. Both lists
 * run from best to lowest and are matched by index, so GetCurrentEventLeague rejects lists of
 * different length. GetEventLeague instead looks up a league by event and index, without the
 * player's points.
 */
namespace Tessary.Client.Game.Events.Leagues;

public interface IEventLeagueDataProvider
{
    IReadOnlyList<int> GetMinimumPointsForEventLeagues();

    int GetCurrentPoints();

    /// <summary>The player's league. If the data about the leagues are incomplete, reports an error and returns null.</summary>
    EventLeagueConfig? GetCurrentEventLeague();

    EventLeagueConfig? GetEventLeague(string type, string subType, int leagueIndex);
}

public sealed class EventLeagueDataProvider(IEventLeagueGetter model, IEventLeagueConfigDataProvider configs)
    : IEventLeagueDataProvider
{
    public IReadOnlyList<int> GetMinimumPointsForEventLeagues() => model.GetMinimumPointsForLeagues();

    public int GetCurrentPoints() => model.CurrentPoints;

    public EventLeagueConfig? GetCurrentEventLeague()
    {
        var leagues = configs.GetCurrentEventLeagueConfigs();
        var minimum = model.GetMinimumPointsForLeagues();
        if (leagues.Count == 0 || leagues.Count != minimum.Count)
            return ReportWrong();
        // Starts at the lowest league and climbs while the points reach the next better minimum.
        // With minimums 500, 200, 0 and 250 points, it moves from index 2 to 1 and stops there.
        // The lowest minimum is not checked, so a player below it still gets that league.
        var reached = leagues.Count - 1;
        while (reached > 0 && model.CurrentPoints >= minimum[reached - 1])
            reached--;
        return leagues[reached];
    }

    public EventLeagueConfig? GetEventLeague(string type, string subType, int leagueIndex)
    {
        // An index outside the list gives null without a report, unlike an unknown event or an
        // empty list.
        if (configs.GetLeagueConfig(type, subType) is { } config)
            return config.EventLeagueConfigs.Count == 0
                ? ReportWrong()
                : config.EventLeagueConfigs.ElementAtOrDefault(leagueIndex);
        ErrorTracking.RecordException(
            "LeagueConfigNotFound", $"No league config has been found for Type '{type}', SubType '{subType}'.");
        return null;
    }

    private static EventLeagueConfig? ReportWrong()
    {
        ErrorTracking.RecordException("LeagueConfigsIncorrect", "League configs are either null or 0 in size.");
        return null;
    }
}
