/*
 * Declares commands without data; their type alone identifies the request.
 */
namespace Tessary.Client.Game.Rewards;

public sealed class GetPendingRewardsCommand : Command;

public sealed class RequestEpisodicRewardsCommand : Command;
