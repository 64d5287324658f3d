/*
 * Wraps a reward info so that research rewards show it as a focus marker.
 */
using Tessary.Client.Game.Rewards.Infos;

namespace Tessary.Client.Game.Research;

public sealed record ResearchFocusMarkerInfo(IRewardInfo Info) : BasicRewardInfo(Info), IResearchRewardInfo
{
    public bool IsFocusMarker => true;
}
