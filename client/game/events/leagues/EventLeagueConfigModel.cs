/*
 * Keeps the leagues of each event in memory, keyed by type and subtype. Server records are
 * converted on the way in, with null texts and a null league list replaced by empty ones.
 * Invalidate clears the store, after which the same event can be stored anew.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Events.Leagues;

public interface IEventLeagueConfigModelSetter
{
    /// <summary>Does nothing if the event has leagues already.</summary>
    void UpdateEventLeagueConfig(EventLeagueComponentVO vo);
}

public interface IEventLeagueConfigModelGetter
{
    LeagueConfig? GetLeagueConfig(string type, string subType);
}

public sealed class EventLeagueConfigModel(IRewardVOConverter converter)
    : InvalidatableModel, IEventLeagueConfigModelSetter, IEventLeagueConfigModelGetter
{
    private readonly Dictionary<(string Type, string SubType), LeagueConfig> leagues = [];

    /// <summary>
    /// TryAdd keeps the first entry for a key, even if a later one differs. The leagues stay in the
    /// order received, which readers take as best first.
    /// </summary>
    public void UpdateEventLeagueConfig(EventLeagueComponentVO vo) =>
        leagues.TryAdd((vo.type ?? "", vo.subtype ?? ""), new LeagueConfig(
        vo.type ?? "", vo.subtype ?? "", vo.description ?? "",
        [
            .. (vo.eventLeagueConfigs ?? []).Select(league => new EventLeagueConfig(
                league.topPercentage, league.name ?? "", converter.ConvertRewards(league.rewards))),
        ]));

    public LeagueConfig? GetLeagueConfig(string type, string subType) => leagues.GetValueOrDefault((type, subType));

    public override void Invalidate() => leagues.Clear();
}
