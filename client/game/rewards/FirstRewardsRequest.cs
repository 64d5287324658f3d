/*
 * Sends the request for episodic rewards when a session begins.
 */
using Tessary.Client.Core.Frame.GameStates.Startup;

namespace Tessary.Client.Game.Rewards;

public sealed class FirstRewardsRequest(RequestEpisodicRewardsCommand requestEpisodicRewards) : ISessionStart
{
    public void Begin() => requestEpisodicRewards.Execute();
}
