using Tessary.Client.Core.Frame.GameStates.Startup;

namespace Tessary.Client.Game.Rewards;

public sealed class FirstRewardsRequest(RequestEpisodicRewardsCommand requestEpisodicRewards) : IFirstRequest
{
    public void Send() => requestEpisodicRewards.Execute();
}
