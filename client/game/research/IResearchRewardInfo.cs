using Tessary.Client.Game.Rewards.Infos;

namespace Tessary.Client.Game.Research;

/// <summary>What a technology brings, ready to be drawn.</summary>
public interface IResearchRewardInfo : IRewardInfo
{
    /// <summary>Whether it points out what the technology is good for, rather than a reward.</summary>
    bool IsFocusMarker { get; }
}
