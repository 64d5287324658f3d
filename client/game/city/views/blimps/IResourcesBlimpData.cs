using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.City.Views.Blimps;

public interface IResourcesBlimpData : IBlimp
{
    /// <summary>One row each, from the top.</summary>
    IReadOnlyList<IResourceInfo> ResourceInfos { get; }
}
