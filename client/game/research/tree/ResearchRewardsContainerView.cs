namespace Tessary.Client.Game.Research.Tree;

public sealed class ResearchRewardsContainerView : Component
{
    [Wired] private readonly ResearchRewardView[] rewards = [];

    /// <summary>Shows the rewards. Reports an error if there are more rewards than views, and leaves out the rest.</summary>
    public void SetRewards(IReadOnlyList<IResearchRewardInfo> infos)
    {
        if (infos.Count > rewards.Length)
            ErrorTracking.RecordException(
                "TooManyResearchRewards", $"{infos.Count} to be placed but view only supports {rewards.Length}");
        foreach (var (index, view) in rewards.Index())
        {
            if (index < infos.Count)
                view.SetRewardInfo(infos[index]);
            view.Node.SetActive(index < infos.Count);
        }
    }
}
