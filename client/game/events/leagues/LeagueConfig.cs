using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Leagues;

/// <param name="TopPercentage">Players in this top percentage belong to the league, unless they reach a better one.</param>
public sealed record EventLeagueConfig(int TopPercentage, string Name, IReadOnlyList<IReward> Rewards);

/// <summary>The leagues of one event, best first.</summary>
public sealed record LeagueConfig(
    string Type, string SubType, string Description, IReadOnlyList<EventLeagueConfig> EventLeagueConfigs);
