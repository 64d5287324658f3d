/*
 * Carries what the window for the final league rewards needs.
 */
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Leagues;

public sealed record EventLeagueEndReward(
    int League, string Type, string SubType, IReadOnlyList<IReward> Rewards, string EventName, string LeagueName);
