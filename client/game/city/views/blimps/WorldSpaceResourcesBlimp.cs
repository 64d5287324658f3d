using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.City.Views.Blimps;

public sealed record WorldSpaceResourcesBlimp(Vector2 Position, IReadOnlyList<IResourceInfo> ResourceInfos) : IResourcesBlimpData
{
    public BlimpType BlimpType => BlimpType.WorldSpace;
}
