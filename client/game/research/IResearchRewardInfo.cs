using Tessary.Client.Game.Rewards.Infos;

namespace Tessary.Client.Game.Research;

/// <summary>A reward or hint that the research tree shows for a technology.</summary>
public interface IResearchRewardInfo : IRewardInfo
{
    /// <summary>Whether this is a hint that explains why the technology is important, instead of a reward.</summary>
    bool IsFocusMarker { get; }
}
