using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.City.Views.Blimps;

/// <param name="Position">In pixels, or in the canvas's units from its middle if it is an anchored position.</param>
/// <param name="ResourceInfos">The rows.</param>
/// <param name="UIOrder">The sorting order of its canvas.</param>
/// <param name="IsUsingAnchoredPosition">How the position is meant.</param>
public sealed record ScreenSpaceResourcesBlimp(
    Vector2 Position, IReadOnlyList<IResourceInfo> ResourceInfos, int UIOrder, bool IsUsingAnchoredPosition = false)
    : IResourcesBlimpData
{
    public BlimpType BlimpType => BlimpType.ScreenSpace;
}
