using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.City.Views.Blimps;

public interface IResourcesBlimpData : IBlimp
{
    /// <summary>The resources that the blimp shows, from top to bottom. Each resource has a row of its own.</summary>
    IReadOnlyList<IResourceInfo> ResourceInfos { get; }
}
