using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.City.Views.Blimps;

/// <summary>A short message on the screen that lists resources.</summary>
/// <param name="ResourceInfos">The resources to show, one in each row.</param>
/// <param name="UIOrder">The sorting order of the message's canvas.</param>
/// <param name="IsUsingAnchoredPosition">Whether the position is relative to the middle of the canvas.</param>
public sealed record ScreenSpaceResourcesBlimp(
    Vector2 Position, IReadOnlyList<IResourceInfo> ResourceInfos, int UIOrder, bool IsUsingAnchoredPosition = false)
    : IResourcesBlimpData
{
    public BlimpType BlimpType => BlimpType.ScreenSpace;
}
