using Tessary.Client.Game.Research;

namespace Tessary.Client.Game.Rewards.Infos;

public interface IResearchRewardInfoFactory
{
    /// <summary>
    /// The feature that the technology unlocks, if any, then its focus marker, then its rewards. Portraits stay a surprise.
    /// </summary>
    IReadOnlyList<IResearchRewardInfo> ConvertToResearchRewardInfos(IReadOnlyList<IReward> rewards, ITechTreeTechnology technology);

    /// <summary>None without a marker's id.</summary>
    IResearchRewardInfo? CreateFocusMarkerInfo(string? focusMarker);
}
