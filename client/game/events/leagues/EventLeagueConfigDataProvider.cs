namespace Tessary.Client.Game.Events.Leagues;

public interface IEventLeagueConfigDataProvider
{
    /// <summary>The leagues of the running event, from the best to the lowest. Empty without a running event.</summary>
    IReadOnlyList<EventLeagueConfig> GetCurrentEventLeagueConfigs();

    /// <summary>
    /// The leagues of the running event. If there is no event, or it has no leagues, reports an error and returns null.
    /// </summary>
    LeagueConfig? GetCurrentLeagueConfig();

    LeagueConfig? GetLeagueConfig(string type, string subType);
}

public sealed class EventLeagueConfigDataProvider(IEventLeagueConfigModelGetter model, ICurrencyEventDataProvider currencyEvent)
    : IEventLeagueConfigDataProvider
{
    public IReadOnlyList<EventLeagueConfig> GetCurrentEventLeagueConfigs() => GetCurrentLeagueConfig()?.EventLeagueConfigs ?? [];

    public LeagueConfig? GetCurrentLeagueConfig()
    {
        if (currencyEvent.GetActiveEvent() is not { } active)
        {
            ErrorTracking.RecordException("NoActiveEventFound", "No active event running. cannot get league config");
            return null;
        }

        var type = CurrencyEventTypeHelper.ToString(active.CurrencyEventType);
        var config = GetLeagueConfig(type, active.SubType);
        if (config is null)
        {
            ErrorTracking.RecordException(
                "NoLeagueConfigFound", $"Could not find a league for currencyEventType {type} subType {active.SubType}");
        }

        return config;
    }

    public LeagueConfig? GetLeagueConfig(string type, string subType) => model.GetLeagueConfig(type, subType);
}
