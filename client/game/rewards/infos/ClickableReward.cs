using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>A reward on a button. A click passes the reward and the clicked node to <see cref="OnRewardClick"/>.</summary>
public readonly record struct ClickableReward(IResourceInfo Info, IReward Reward, Action<IReward, Node> OnRewardClick)
{
    public Sprite? Icon => Info.Sprite;

    public string? Amount => Info.InfoText;

    public void Click(Node clicked) => OnRewardClick(Reward, clicked);
}
