using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Leagues;

/// <param name="TopPercentage">How many of all players it has room for; 100 for the last league.</param>
public sealed record EventLeagueConfig(int TopPercentage, string Name, IReadOnlyList<IReward> Rewards);

/// <summary>The leagues of one event, best first.</summary>
public sealed record LeagueConfig(
    string Type, string SubType, string Description, IReadOnlyList<EventLeagueConfig> EventLeagueConfigs);
