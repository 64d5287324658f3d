using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Core.Content.StaticData;

/// <summary>
/// A set of file hashes, the controllers that load from it in their order, and their rows until those are applied.
/// </summary>
public interface IStaticDataManifest : IEnumerable<StaticDataController>
{
    Market Market { get; }

    /// <summary>Whether every controller has delivered its rows.</summary>
    bool IsStaticDataDownloaded { get; }

    string? GetHashFor(StaticDataConfiguration configuration);

    bool IsConfigurationAvailable(StaticDataConfiguration configuration);

    string GetCdnUrl();

    /// <summary>The folder of its files on the content network, if they have one.</summary>
    string? GetNamespace();

    /// <summary>Does nothing for a controller that is there already.</summary>
    void AddStaticDataController(StaticDataController controller);

    List<T>? GetStaticDataVOs<T>(Type controllerType);

    void SetStaticDataVOs<T>(Type controllerType, List<T> rows);

    void ClearStaticDataVOs();
}
